/*
 * Shows one machine's stock and passes taking and upgrading on to IdleGeneratorsModule.
 * SetParameters must come first, since Id and Refresh read data. Refresh only reads the module;
 * the count grows through its Tick, which IdleMachine calls in its Update. What is taken goes to
 * OnTake, which pours it out as pick-ups.
 */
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
        upgrade.Clicked = () => Scope.Get<UiWindowsManager>()
            .Show<IdleGeneratorUpgradeWindow>(w => w.SetParameters(new(data.Config, RefreshSoon)));
        info.Clicked = () => Describe(!description.Active);
        description.Clicked = () => Describe(false);
        timer.TimeLeft = () => generators.GetTimeToEnd(Id);
        rays.Spin(6);
    }

    protected override void OnShow() => Describe(false);
    protected override void HandleEnterKey() => Take();

    protected override void Refresh()
    {
        var config = data.Config;
        long count = generators.CurrentCount(Id);
        uint capacity = generators.GetConfig(Id).generatorCapacity;
        Caption.Say(config.TitleLocalizationKey);
        descriptionText.Say(config.DescLocalizationKey);
        level.Say("idle_level", generators.GetLvl(Id) + 1);         // players count from 1
        machine.Art = config.icon;
        barIcon.Art = config.Resource.Icon;
        takeIcon.Art = config.Resource.Icon;
        amount.Value = $"{count.Prettify()} / {((long)capacity).Prettify()}";
        // The bar also counts the running period, so it moves while the amount stands still: 10
        // held, 5 per period, half a period gone and a capacity of 50 give 12.5 / 50 = 0.25.
        fillBar.Value = generators.NormalizedProgress(Id);
        timer.Active = count < capacity;
        fullText.Active = count >= capacity;
        take.Grey = count == 0;
        upgrade.Active = !generators.IsMaxLvl(Id);
    }

    void Describe(bool shown)
    {
        description.Active = shown;
        machine.Alpha = shown ? AlphaBehindDescription : 1;
    }

    void Take()
    {
        // TakeItems first counts the periods that have passed, so OnTake may get more than the
        // amount last shown.
        data.OnTake(generators.TakeItems(Id));
        Close();
    }
}
