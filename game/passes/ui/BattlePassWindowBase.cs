namespace UI.BattlePass;

/// <summary>The three lanes of a pass, level by level, each below its ticket. It keeps up with the pass by itself.</summary>
public abstract class BattlePassWindowBase<TTemplate> : PanelWindow where TTemplate : BattlePassLevelTemplateBase, new()
{
    const float ScrollSeconds = 0.5f;

    [Inject] protected readonly UiWindowsManager windows = null!;

    readonly BattlePassShopElement[] tickets = [.. BattlePassStep.Lanes.Select(lane => new BattlePassShopElement(lane))];
    readonly ListView<BattlePassRow, TTemplate> list = new();
    int lastOpenShown = int.MaxValue;

    protected BattlePassWindowBase(string titleKey, TabRow? pages = null) =>
        Frame(titleKey, width: 1020).High(1740).Column(gap: 16).With(
            Head,
            Row(gap: BattlePassLevelTemplateBase.LaneGap).Wide(Full).Pad((16, 0))
                .With(Corner.Size(BattlePassLevelTemplateBase.StopWidth, Full)).With(tickets),
            Well().Fill().Pad(4).With(list.Fill().Pad(12)),
            pages);

    protected abstract IBattlePassModule Pass { get; }

    /// <summary>Above the lanes.</summary>
    protected Element Head { get; } = Column(gap: 16).Wide(Full);

    /// <summary>Left of the tickets, above the line: room for one button.</summary>
    protected Element Corner { get; } = Stack();

    /// <summary>True: a ticket's button asks the store at once, not ShowConfirmWindow.</summary>
    protected virtual bool BuysAtOnce => false;

    /// <summary>
    /// The first open level with something to claim in a lane that is owned; or else the last open one, or the very first.
    /// </summary>
    public static int IndexOfFirstUnclaimedRewardOrLastOpenedLevel(IBattlePassModule pass)
    {
        int last = pass.GetIndexOfLastOpenedLevel();
        for (int i = 0; i < last; i++)
            foreach (var lane in BattlePassStep.Lanes)
                if (pass.IsPurchased(lane) && !pass.GetActiveSteps()[i].Record.IsClaimed(lane)) return i;
        return Math.Max(0, last);
    }

    protected virtual void ShowConfirmWindow(BattlePassType lane) =>
        windows.Show<BuyBattlePassConfirmWindow>(w => w.SetParameters(Pass, lane));

    protected override void Awake() => Listen<BattlePassUpdatedEvent>(e => { if (e.Pass == Pass) RefreshSoon(); });

    /// <summary>It scrolls when the window comes up and when a new season begins, never under the player's finger.</summary>
    protected override void Refresh()
    {
        foreach (var ticket in tickets) ticket.Setup(Pass, BuysAtOnce ? null : ShowConfirmWindow);
        list.Show([.. Pass.GetActiveSteps().Select((_, index) => new BattlePassRow(Pass, index))]);
        int lastOpen = Pass.GetIndexOfLastOpenedLevel();
        if (lastOpen < lastOpenShown) list.ScrollToItem(IndexOfFirstUnclaimedRewardOrLastOpenedLevel(Pass), ScrollSeconds);
        lastOpenShown = lastOpen;
    }
}
