namespace UI.DonateQuest;

/// <summary>There while the Tip Jar runs, with the time that is left in place of its name.</summary>
public sealed class DonateQuestButton() : HubButton(Tone.Blue, "hub_jar", "hub_tip_jar", "TipJar_Door")
{
    [Inject] readonly DonateQuestModule module = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    public override bool Available => module.IsRunning;
    protected override string? Mark => module.FirstClaimable != null ? "!" : null;

    protected override void Open() => windows.Show<DonateQuestWindow>();

    protected override void Awake()
    {
        base.Awake();
        ShowCountdown(() => module.TryGetTimeLeft(out var left) ? left : default);
    }
}

sealed class DonateQuestStarter(DonateQuestModule module) : IStart
{
    public void Start() => module.TryStartDonateQuest();
}
