namespace Cheats;

public enum ReplayAction { None, Record, Replay }

/// <summary>How long a frame took, and the player's input in it. Replayed, that input also chooses his cards and weapons.</summary>
public readonly record struct ReplayFrame(
    float Seconds, Vector2 Pointer, bool Down, Vector2 Move, bool Pressed, string Typed, bool Enter, bool Back, Hotkey Hotkey)
{
    public static ReplayFrame Of(Input input, float seconds) =>
        new(seconds, input.Pointer, input.Down, input.Move, input.Pressed, input.Typed, input.Enter, input.Back, input.Hotkey);

    public void WriteInto(Input input)
    {
        input.Pointer = Pointer;
        input.Down = Down;
        input.Move = Move;
        input.Pressed = Pressed;
        input.Typed = Typed;
        input.Enter = Enter;
        input.Back = Back;
        input.Hotkey = Hotkey;
    }
}

/// <summary>One recorded stage.</summary>
public sealed class ReplayState
{
    /// <summary>By the frame's number within the stage.</summary>
    public Dictionary<int, ReplayFrame> input { get; } = [];

    public int Seed { get; set; }

    /// <summary>The scene of the stage, and the battle run that it belongs to.</summary>
    public (string SceneName, BattleRunData Run)? Stage { get; set; }
}

/// <summary>
/// Keeps a recording from one battle to the next. A replay is exact as long as the hero's gear is the same
/// and the same windows open.
/// </summary>
public sealed class ReplayManager(Scenes scenes, SceneLoader loader) : ICheats
{
    public ReplayAction ReplayAction { get; set; }
    public ReplayState ReplayState { get; } = new();

    /// <summary>What the next battle begins with.</summary>
    ReplayAction next;

    public void Register(CheatSheet sheet) => sheet.Section("Replay")
        .Action("Record This Stage", RecordStage)
        .Action("Stop", () => ReplayAction = ReplayAction.None)
        .Action("Replay", Replay)
        .Note($"Now: {ReplayAction}. Recorded: {ReplayState.input.Count} frames of {ReplayState.Stage?.SceneName ?? "nothing"}.\n" +
            "Recording begins the stage anew, and ends with it.");

    /// <summary>Called when a battle is built, with the seed that it would take. A replay gets the recorded one instead.</summary>
    public int BeginBattle(int seed)
    {
        ReplayAction = next;
        next = ReplayAction.None;
        if (ReplayAction == ReplayAction.Record) ReplayState.Seed = seed;
        return ReplayAction == ReplayAction.Replay ? ReplayState.Seed : seed;
    }

    void RecordStage()
    {
        if (scenes.Scene is not BattleScene battle) return;
        ReplayState.Stage = (battle.SceneName, scenes.Scope.Get<BattleRunData>());
        Begin(ReplayAction.Record);
    }

    void Replay() => Begin(ReplayAction.Replay);

    void Begin(ReplayAction action)
    {
        if (ReplayState.Stage is not var (sceneName, run)) return;
        ReplayAction = ReplayAction.None;
        next = action;
        loader.RestartStage(sceneName, run);
    }
}
