namespace UI.IdleGenerators;

/// <summary>What a machine holds and when it will be full, with the ways to take that and to make it better.</summary>
public sealed partial class IdleGeneratorWindow : PanelWindow
{
    const float AlphaBehindDescription = 0.55f;

    [Inject] readonly IdleGeneratorsModule generators = null!;

    ShowData data = null!;

    public sealed record ShowData(IdleGeneratorConfig Config, Action<long> OnTake);

    string Id => data.Config.Id;

    public void SetParameters(ShowData showData) => data = showData;

    protected override void Awake()
    {
        RefreshEvery = 0.25f;
        take.Clicked = Take;
        upgrade.Clicked = () => Scope.Get<UiWindowsManager>().Show<IdleGeneratorUpgradeWindow>(w => w.SetParameters(new(data.Config, RefreshSoon)));
        info.Clicked = () => Describe(!description.Active);
        description.Clicked = () => Describe(false);
        timer.TimeLeft = () => generators.GetTimeToEnd(Id);
        rays.Spin(6);
    }

    protected override void OnShow() => Describe(false);
    protected override void HandleEnterKey() => Take();

    protected override void Refresh()
    {
        var (config, count, capacity) = (data.Config, generators.CurrentCount(Id), generators.GetConfig(Id).generatorCapacity);
        Caption.Say(config.TitleLocalizationKey);
        descriptionText.Say(config.DescLocalizationKey);
        level.Say("idle_level", generators.GetLvl(Id));
        (machine.Art, barIcon.Art, takeIcon.Art) = (config.icon, config.Resource.Icon, config.Resource.Icon);
        amount.Value = $"{count.Prettify()} / {((long)capacity).Prettify()}";
        fill.Value = generators.NormalizedProgress(Id);
        (timer.Active, full.Active) = (count < capacity, count >= capacity);
        (take.Grey, upgrade.Active) = (count == 0, !generators.IsMaxLvl(Id));
    }

    void Describe(bool shown) => (description.Active, machine.Alpha) = (shown, shown ? AlphaBehindDescription : 1);

    void Take()
    {
        data.OnTake(generators.TakeItems(Id));
        Close();
    }
}
