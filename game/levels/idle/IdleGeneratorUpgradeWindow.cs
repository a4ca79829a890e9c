namespace UI.IdleGenerators;

/// <summary>Compares a machine's level with the next one, and sells that. It closes after the last.</summary>
public sealed class IdleGeneratorUpgradeWindow : PanelWindow
{
    /// <summary>The second tap of a double tap comes within so many seconds. A tap for the next level comes later.</summary>
    const float DoubleClickTime = 0.18f;

    [Inject] readonly IdleGeneratorsModule generators = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly Picture machine, res;
    readonly Text currLvl, nextLvl, count, timer;
    readonly PriceButton upgrade;
    ShowData shown = null!;
    double upgradedAt;

    public IdleGeneratorUpgradeWindow()
    {
        Frame("idle_upgrade", width: 800).With(
            machine = Icon("coin", 300),
            Row(gap: 28).With(currLvl = Title(), Icon("prompt_arrow", 64).Do(arrow => arrow.Turn = -90), nextLvl = Title()),
            Card().Wide(Full).Row(gap: 16).With(res = Icon("coin", 72), Label("idle_holds"), Space(), count = Label()),
            Card().Wide(Full).Row(gap: 16).With(Icon("stopwatch", 72), Label("idle_fills_in"), Space(), timer = Label()),
            upgrade = new PriceButton(Tone.Gold, "idle_upgrade").Wide(460));
        CloseOnTapBeside();
    }

    public sealed record ShowData(IdleGeneratorConfig data, Action successCallBack);

    string Id => shown.data.Id;

    public void SetParameters(ShowData showData) => shown = showData;

    protected override void Awake()
    {
        upgrade.Clicked = Upgrade;
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        if (generators.GetUpgradePrice(Id) is not { } price) return;
        var now = generators.GetConfig(Id);
        var next = generators.GetNextConfig(Id);
        machine.Art = shown.data.icon;
        res.Art = shown.data.Resource.Icon;
        currLvl.Say("idle_level", generators.GetLvl(Id) + 1);         // players count from 1
        nextLvl.Say("idle_next_level", generators.GetLvl(Id) + 2);
        var (holds, willHold) = ((int)now.generatorCapacity, (int)next.generatorCapacity).Prettify();
        count.Value = $"{holds} => <color=#FCC535>{willHold}</color>";
        timer.Value = Canvas!.Texts.Write(now.FillTime);
        upgrade.Setup(price);
        upgrade.Interactable = resources.Has(price);
    }

    /// <summary>Does nothing within DoubleClickTime of the last purchase, so that a double tap does not buy two levels.</summary>
    void Upgrade()
    {
        if (Loop.RealTime - upgradedAt < DoubleClickTime || !generators.TryUpgrade(Id)) return;
        upgradedAt = Loop.RealTime;
        sounds.Play("Upgrade_Snd");
        machine.Punch(0.25f);
        shown.successCallBack();
        if (generators.IsMaxLvl(Id)) Close();
        else RefreshSoon();
    }
}
