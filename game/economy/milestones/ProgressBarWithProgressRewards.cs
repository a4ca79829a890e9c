namespace UI;

/// <summary>A bar with marks along it, each at a share of its length.</summary>
public class MilestoneBar : Element
{
    const float FillSeconds = 0.5f;

    readonly Bar bar;
    readonly Element marks;
    Tween? filling;
    float? goal;

    /// <summary>`markSize`: the size of a mark. There is room for the last one at the right end, and for a number below each.</summary>
    public MilestoneBar(float markSize = 112) => this.Size(Full, markSize + 56).Pad(new(0, 8, markSize / 2, 48)).With(
        bar = Progress(Tone.Gold).Size(Full, 44),
        marks = Stack().Fill());

    /// <summary>Shows the first share at once. From then on, the bar runs to each new one.</summary>
    public void FillTo(float share)
    {
        if (goal == share) return;
        filling?.Stop();
        if (goal == null || !ActiveInTree) bar.Value = share;
        else filling = bar.DOFillAmount(share, FillSeconds);
        goal = share;
    }

    public T Put<T>(T mark, float share) where T : Element
    {
        mark.Anchor = new(share, 0.5f);
        return mark.Parent == marks ? mark : marks.Add(mark);
    }
}

/// <summary>The bar for any module with milestones. Setup is cheap: call it in the Refresh of the window.</summary>
public sealed class ProgressBarWithProgressRewards(float cellSize = 112, Func<ProgressRewardViewBase>? makeCell = null)
    : MilestoneBar(cellSize)
{
    /// <summary>With ShouldFlipEvenRewards, cells lie above and below the bar by turns, by this share of their size.</summary>
    const float FlipOffset = 0.1f;
    const float ScrollDuration = 0.5f;

    readonly float cellSize = cellSize;
    readonly List<ProgressRewardViewBase> cells = [];
    Scroll? scroll;
    float scrollToOffset;
    float? scrolledTo;

    /// <summary>For more milestones than fit: gives the bar that length, in a strip that scrolls along as rewards are claimed.</summary>
    public Scroll InScroll(float length, float scrollToOffset = 0)
    {
        this.scrollToOffset = scrollToOffset;
        return scroll = new Scroll().Size(Full, cellSize + 56).Row().With(this.Wide(length));
    }

    public void Setup(IWithProgressRewards module)
    {
        FillTo(module.GetProgress());
        int used = 0;
        foreach (int required in module.RequiredPoints)
        {
            if (used == cells.Count) cells.Add(makeCell?.Invoke() ?? new ProgressRewardView(cellSize));
            int index = module.GetIndexOfCurrentProgressReward(required);
            var cell = Put(cells[used++], (index + 1f) / module.GetProgressRewardsCount());
            cell.Position = new(0, module.ShouldFlipEvenRewards ? cellSize * (index % 2 == 1 ? -FlipOffset : FlipOffset) : 0);
            cell.Setup(required, module);
        }
        for (int i = used; i < cells.Count; i++) cells[i].Active = false;
        if (scroll != null && used > 0) ScrollToNext(scroll, module);
    }

    /// <summary>Scrolls only when the goal has changed, or else each refresh would move the strip under the player's finger.</summary>
    void ScrollToNext(Scroll strip, IWithProgressRewards module)
    {
        List<int> points = [.. module.RequiredPoints];
        int index = points.FindIndex(module.CanGetRewards) is >= 0 and var claimable ? claimable : points.FindLastIndex(module.IsCollected);
        float part = (index + 1f) / module.GetProgressRewardsCount() + scrollToOffset;
        if (scrolledTo == part) return;
        scrolledTo = part;
        strip.ScrollTo(part * (Size.X - strip.Size.X), ScrollDuration);
    }
}
