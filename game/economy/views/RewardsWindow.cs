namespace UI.GameResources;

/// <summary>
/// Shows what the player was given, page by page: all amounts on the first, and eight items on each. What is given while it is open waits
/// for its turn. A tap shows the rest of a page at once, the next one turns it.
/// </summary>
public partial class RewardsWindow : Window
{
    public const int MAX_REWARDS_COUNT = 8;

    [Inject] readonly AudioPlayer sounds = null!;

    /// <summary>The last page of each SetParameters call has its callback. A page without cells has nothing but a callback.</summary>
    readonly Queue<(IRewardCellData[] Cells, Action? OnSeen)> pages = [];
    Sequence? arrival;
    int pagesSeen;
    bool hasAppeared;

    public void SetParameters(IRewardCellData reward, Action? closeCallback = null) => SetParameters([reward], closeCallback);

    /// <summary>`closeCallback` runs once in any case, also when there is nothing to show.</summary>
    public void SetParameters(IEnumerable<IRewardCellData> rewards, Action? closeCallback = null)
    {
        var byKind = rewards.Where(reward => reward.Count > 0).ToLookup(reward => reward.Resource is IUnStackableItem);
        var items = byKind[true].Chunk(MAX_REWARDS_COUNT).DefaultIfEmpty([]).ToArray();
        items[0] = [.. items[0], .. byKind[false]];
        foreach (var page in items) pages.Enqueue((page, page == items[^1] ? closeCallback : null));
    }

    /// <summary>The text on the last page's button: thanks, because the player has claimed or bought these rewards already.</summary>
    protected virtual string LastButtonKey => "rewards_thanks";

    protected override void Awake()
    {
        claim.Clicked = screenButton.Clicked = Next;
        // Not in OnClose: a callback may want to show this window again.
        Listen<WindowClosed>(e => { if (e.Window == this) CallBackAll(); });
    }

    protected override void OnShow()
    {
        if (arrival == null) ShowPage();
    }

    protected override void HandleBackButton() => Next();
    protected override void HandleEnterKey() => Next();

    protected override void Refresh()
    {
        int pageCount = pagesSeen + pages.Count(page => page.Cells.Length > 0);
        if (!Open) return;
        pageNumber.Active = pageCount > 1;
        pageNumber.Value = $"{pagesSeen + 1} / {pageCount}";
        claimText.Say(pagesSeen + 1 < pageCount ? "rewards_next" : LastButtonKey);
    }

    void Next()
    {
        if (arrival is { Running: true }) arrival.Complete();
        else if (pages.Count <= 1) Close();
        else
        {
            pagesSeen++;
            pages.Dequeue().OnSeen?.Invoke();
            ShowPage();
        }
    }

    void ShowPage()
    {
        while (pages.Count > 1 && pages.Peek().Cells.Length == 0) pages.Dequeue().OnSeen?.Invoke();
        if (!pages.TryPeek(out var page) || page.Cells.Length == 0)
        {
            Close();
            return;
        }
        sounds.Play("Reward_Snd");
        claim.Alpha = 0;
        arrival = this.PopInTurn(grid.LayOut(page.Cells)).Call(() => claim.Faded(1).Pop(0.25f));
        arrival.Delay(0.2f);
        RefreshSoon();
    }

    void CallBackAll()
    {
        var unseen = pages.ToArray();
        pages.Clear();
        arrival?.Stop();
        arrival = null;
        pagesSeen = 0;
        foreach (var page in unseen) page.OnSeen?.Invoke();
    }

    protected override void Appear()
    {
        if (!hasAppeared) Alpha = 0;        // shown again while it fades out, it must not start from 0: the screen behind it would flash up
        hasAppeared = true;
        this.FadeTo(1, 0.12f);
        Frame.Arrive();
    }

    protected override Tween? Vanish() => this.FadeTo(0, 0.15f);
}
