namespace UI.Modes;

/// <summary>A mode's line on the Timetable, added to the hub with AddAs. The texts are `name`_title and `name`_teaser.</summary>
public abstract class DailyTrialElement(int place, string name, string picture)
{
    public const string LockedLocalizedKey = "Locked";

    /// <summary>Lower ones come first among those that can be played, and then among the others: the order in which they open.</summary>
    public int Place => place;
    public string TitleKey => name + "_title";
    public string TeaserKey => name + "_teaser";
    public string Picture => picture;

    /// <summary>What it is played for; null when it pays nothing any more.</summary>
    public abstract IRewardCellData? Reward { get; }

    public virtual Lock? OpenLock => null;

    /// <summary>What stands on its cover while it is locked.</summary>
    public virtual string LockedKey => OpenLock?.DescLocalizationKey ?? LockedLocalizedKey;

    /// <summary>When it opens by itself, as far as that is known.</summary>
    public virtual DateTime? OpensAt => null;

    /// <summary>Something waits for the player. Asked a few times a second, and only while it is unlocked.</summary>
    public virtual bool ShowsPoi => false;

    public virtual bool IsUnlocked(LocksResolver locks) => locks.IsUnlocked(OpenLock);

    public abstract void Open(UiWindowsManager windows);
}
