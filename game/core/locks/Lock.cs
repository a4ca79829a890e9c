namespace Data.Locks;

/// <summary>A condition, as data only. Its LockEvaluator says whether it is met.</summary>
public interface ILock;

/// <summary>A condition in the game's data. One that the player is told about has an id of its own, and a text for it.</summary>
public abstract class Lock : Definition, ILock, ILocalizableItem
{
    public string TitleLocalizationKey => Id + "_title";

    /// <summary>Says what opens it.</summary>
    public virtual string DescLocalizationKey => Id + "_desc";

    /// <summary>The locks that it asks in turn.</summary>
    protected virtual IEnumerable<Lock> InnerLocks => [];

    /// <summary>The single locks that it is made of, whether all of them are needed or any. The lock itself, if it asks no other.</summary>
    internal IEnumerable<Lock> Parts => InnerLocks.Any() ? InnerLocks.SelectMany(inner => inner.Parts) : [this];

    protected override void Check(Action<string> fault)
    {
        if (this.LeadsToItself(static one => one.InnerLocks)) fault("this lock waits for itself");
    }
}

public enum ComparisonSign { LessThen = 0, LessOrEqualThen = 1, EqualThen = 2, MoreThen = 3, MoreOrEqualThen = 4 }

public static class ComparisonSigns
{
    public static bool Compare<T>(this ComparisonSign sign, T actual, T configured)
        where T : IComparable<T> => (sign, actual.CompareTo(configured)) switch
        {
            (ComparisonSign.LessThen, var order) => order < 0,
            (ComparisonSign.LessOrEqualThen, var order) => order <= 0,
            (ComparisonSign.EqualThen, var order) => order == 0,
            (ComparisonSign.MoreThen, var order) => order > 0,
            (ComparisonSign.MoreOrEqualThen, var order) => order >= 0,
            _ => throw new ArgumentOutOfRangeException(null, sign, null),
        };
}
