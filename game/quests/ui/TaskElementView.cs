namespace UI.Quests;

/// <summary>The row of every list of tasks: what to do, how far it is, what it pays, and the button that claims it.</summary>
public partial class TaskElementView : IShows<IProgressableData>
{
    [Inject] protected readonly UiWindowsManager windows = null!;
    [Inject] readonly VipCardModule club = null!;

    public IProgressableData? Data { get; private set; }

    /// <summary>The icon beside a task's points, unless the task has one of its own.</summary>
    public string PointsIcon { get; set; } = "quest_points";

    /// <summary>What stands on the button in place of the claim, while something must be bought first.</summary>
    protected virtual string? LockKey => Data!.ShouldBeLockedByMonthlyCard && !club.IsCardActive ? "task_club_only" : null;

    public void Show(IProgressableData data)
    {
        Data = data;
        var (current, needed) = data.Progress;
        title.Say(data.TitleLocalizationKey, needed.Prettify());
        taskIcon.Art = data.TaskIcon ?? "hub_notes";
        progressImg.Value = needed > 0 ? (float)current / needed : 1;
        ShowProgress(data, progressText);
        ShowRewards(data);
        ShowState(data);
    }

    protected virtual void ShowProgress(IProgressableData data, Text text)
    {
        var (current, needed) = data.Progress.Prettify();
        text.Value = $"{current}/{needed}";
    }

    protected virtual void OfferUnlock() => windows.Show<MonthlyCardsWindow>();

    void ShowRewards(IProgressableData data)
    {
        points.Active = data.RewardCount > 0 || data.RewardIcon != null;
        pointsIcon.Art = data.RewardIcon ?? PointsIcon;
        pointsText.Active = data.RewardCount != IProgressableData.NoCount;
        pointsText.Value = data.RewardCount.Prettify();
        for (int i = 0; i < rewards.Length; i++)
        {
            if (i < data.Rewards.Count) rewards[i].Setup(data.Rewards[i]);
            else rewards[i].Active = false;
        }
        for (int i = 0; i < stars.Length; i++)
        {
            stars[i].Active = i < data.Steps.All;
            stars[i].Grey = i >= data.Steps.Claimed;
        }
    }

    void ShowState(IProgressableData data)
    {
        string? lockKey = data.IsClaimed ? null : LockKey;
        bool canClaim = data is { IsCompleted: true, IsClaimed: false } && lockKey == null;
        Style = canClaim ? readyBg : data.ShouldBeLockedByMonthlyCard ? monthlyCardBg : Skin.Card;
        progressImg.Fill = Skin.Fill(data.IsCompleted && lockKey == null ? Tone.Green : Tone.Gold);
        claimButton.Active = !data.IsClaimed && lockKey == null;
        claimButton.Interactable = canClaim;
        claimButton.Alpha = canClaim ? 1 : 0.4f;
        content.Alpha = data.IsClaimed ? 0.55f : 1;
        completedPoi.Active = data.IsClaimed;
        unlockButton.Active = lockKey != null;
        if (lockKey != null) unlockText.Say(lockKey);
    }
}

/// <summary>The row of an event's list. A task that is done says so in place of its count.</summary>
public class EventTaskElementView : TaskElementView
{
    public EventTaskElementView() => PointsIcon = "week_points";

    protected override void ShowProgress(IProgressableData data, Text text)
    {
        if (data.IsCompleted) text.Say("task_completed");
        else base.ShowProgress(data, text);
    }
}
