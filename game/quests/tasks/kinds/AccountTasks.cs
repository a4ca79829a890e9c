namespace Data.Tasks;

/// <summary>Counts the days on which the player plays. The day on which its list begins is the first.</summary>
public sealed class LoginTask : TaskBase;

sealed class LoginTaskWrapper(LoginTask data, TaskLink link, Core.ResettableModule resets)
    : BaseWithSubscriptionTaskWrapper<LoginTask, DayResetEvent>(data, link)
{
    public override void Start()
    {
        base.Start();
        if (Progress == 0 && !resets.IsNewDayDue) Add(1);       // a new day that is due counts when it is announced, not twice
    }
}

public sealed class AccountLevelUpTask : TaskBase
{
    public int RequiredLevel { get; init; }
}

sealed class AccountLevelUpTaskWrapper(AccountLevelUpTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<AccountLevelUpTask, AccountLvlUpEvent>(data, link)
{
    protected override bool Counts(AccountLvlUpEvent e) => e.afterLvl >= Data.RequiredLevel;
}

public sealed class UpgradeAccountTreeTask : TaskBase
{
    public enum Column { Any = 0, Left = 1, Right = 2 }

    public Column column { get; init; }
}

sealed class UpgradeAccountTreeTaskWrapper(UpgradeAccountTreeTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<UpgradeAccountTreeTask, AccountProgressionTreeUpdatedEvent>(data, link)
{
    protected override bool Counts(AccountProgressionTreeUpdatedEvent e) => Data.column switch
    {
        UpgradeAccountTreeTask.Column.Left => e.column == TreeType.First,
        UpgradeAccountTreeTask.Column.Right => e.column == TreeType.Second,
        _ => true,
    };
}

/// <summary>A hero gains a level.</summary>
public sealed class UpgradeSkinTask : TaskBase;

sealed class UpgradeSkinTaskWrapper(UpgradeSkinTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<UpgradeSkinTask, UpgradeSkinLevelMessage>(data, link);
