namespace Meta.AccountProgression;

/// <summary>The experience it takes the account to get from the level before to this one.</summary>
[GooglePageRef("AccountLevelProgression")]
public sealed class AccountLevelProgression(int level, float cost)
{
    public int Level { get; } = level;
    public int Cost { get; } = (int)cost;
}

public sealed class AccountLevelProgressionTable : Definition, IDefinitionSingle
{
    public required AccountLevelProgression[] Rows { get; init; }

    protected override void Audit(DefinitionsProvider all, Action<string> fault) => Rows.Select(row => row.Level).CheckLevels(fault);
}
