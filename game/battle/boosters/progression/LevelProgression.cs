namespace Battle;

/// <summary>The experience it takes to get from the level before to this one, within a run.</summary>
[GooglePageRef("LevelProgression")]
public sealed class LevelProgression(int level, float cost)
{
    public int Level { get; } = level;
    public int Cost { get; } = (int)cost;
}

/// <summary>The levels of a run.</summary>
public sealed class LevelProgressionTable : Definition, IDefinitionSingle
{
    public required LevelProgression[] Rows { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (Rows.Length == 0) fault("a run needs at least one level");
        if (Rows.Any(row => row.Cost < 1)) fault("every level must cost something");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault) => Rows.Select(row => row.Level).CheckLevels(fault);
}
