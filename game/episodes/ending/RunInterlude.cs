namespace UI.Battles;

/// <summary>
/// What a feature's installer adds to the last screen of a run, which itself knows no feature. It is played before the loot is shown, and
/// stays on the screen.
/// </summary>
public sealed record RunInterlude(Func<RunInterludeView> Make);

public abstract class RunInterludeView : Element
{
    public abstract Task Play();
}

/// <summary>One after the other, in the order in which they were added.</summary>
public sealed class RunInterludes(IReadOnlyList<RunInterlude> interludes)
{
    public async Task PlayOn(Element screen)
    {
        foreach (var interlude in interludes) await screen.Add(interlude.Make()).Play();
    }
}
