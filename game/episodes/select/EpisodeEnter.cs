namespace Episodes;

/// <summary>A point that starts its episode when the hero has stood on it for a moment, at the hardest difficulty that is open.</summary>
public sealed class EpisodeEnter : OpenFullScreenInteractionPointBase
{
    const float ViewPointSizeUp = 1.18f, ViewPointPulseTime = 0.7f;

    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly BattleEntry battles = null!;

    public required EpisodeConfig levelsOrderConfig;
    public EpisodeType episodeType;
    public MightType mightType;
    /// <summary>The seconds for which she has to stand there.</summary>
    public float exitTime = 1.2f;
    /// <summary>The name of the DecorationOpener that opens when this point appears.</summary>
    [InScene<DecorationOpener>] public string? decorationOpener;

    LocationProgressBar progressBar = null!;
    float time;

    protected override void Start()
    {
        progressBar = Node.Add(new Body { Position = new(0, 0.06f, 0) }).Add(new LocationProgressBar { radius = activateRadius });
        progressBar.Hide();
        var viewPoint = Node.Add(new Body { Position = new(0, 0.05f, 0) }).Add(new GroundMark(0x5CF29A, activateRadius));
        this.Animate(ViewPointPulseTime, t => viewPoint.Radius = activateRadius * float.Lerp(1, ViewPointSizeUp, t), Ease.InOutSine)
            .Loop(Repeat.Yoyo);
        Find<DecorationOpener>(decorationOpener)?.Open();
    }

    protected override void Show() => progressBar.Show();

    protected override void Hide()
    {
        time = 0;
        progressBar.Hide();
    }

    protected override void Update(float dt)
    {
        base.Update(dt);
        if (!IsActive || time >= exitTime || !ui.IsHudOnTop) return;
        progressBar.SetBar(time += dt, exitTime);
        if (time >= exitTime) DoExitAction();
    }

    void DoExitAction()
    {
        var episode = levelsOrderConfig;
        int hardestOpen = episode.leveling.ToList().FindIndex(entry => locks.IsUnlocked(entry.condition));
        StopPlayerMove();
        var entry = new RunEntry(episodeType, episode) { mightType = mightType };
        battles.TryStart(new(hardestOpen < 0 ? entry : entry.At(episode.leveling[hardestOpen]) with { starsCount = 3 - hardestOpen })
        {
            Fee = battles.Fee(episode.enterCost, "EpisodeEnter"),
            MayShowInterstitial = false,
        });
    }
}
