namespace Moments;

/// <summary>
/// Which doors have opened, which were entered, and which were used: something was given or paid behind them, or a battle began.
/// </summary>
public sealed class DoorLog
{
    /// <summary>They are introduced like doors, and only looked at.</summary>
    static readonly string[] sights = ["IronBell", "WholeBell"];

    readonly HashSet<string> opened = [], openedToday = [], tried = [], entered = [], used = [], seenMarked = [], seenPlain = [];
    string? current;

    /// <summary>The open doors that he has never entered, but for those that opened today.</summary>
    public IEnumerable<string> NeverEntered => opened.Except(entered).Except(sights).Except(openedToday);

    public void NewDay() => openedToday.Clear();

    /// <summary>Listens to that game until disposed.</summary>
    public IDisposable ListenTo(GameHost game) => new Listeners(
        game.Loop.Events.Listen<GameModeUnlockedEvent>(door =>
        {
            opened.Add(door.Id);
            openedToday.Add(door.Id);
        }),
        game.Loop.Events.Listen<DoorEntered>(door => Enter(door.Id)),
        game.Loop.Events.Listen<GameResourceCountChanged>(change =>
        {
            if (change is not { Resource: RestorableGameResource, Diff: > 0 }) NoteUse();
        }));

    public bool IsUntried(string door) => !entered.Contains(door) && !tried.Contains(door);

    public void NoteTry(string? door)
    {
        if (door != null) tried.Add(door);
    }

    public void Enter(string door) => entered.Add(current = door);
    public void Leave() => current = null;

    public void NoteUse()
    {
        if (current != null) used.Add(current);
    }

    public void NoteMark(string place, bool isMarked) => (isMarked ? seenMarked : seenPlain).Add(place);

    public void Print()
    {
        Console.WriteLine(
            $"\n{opened.Except(sights).Count()} doors opened; entered, but never used: {string.Join(", ", entered.Except(used))}");
        Console.WriteLine($"marks that never went off: {string.Join(", ", seenMarked.Except(seenPlain))}");
    }
}
