namespace Util;

/// <summary>Which clip is played in place of which. Only the clips that it was made with can be given another.</summary>
public sealed class AnimationClipOverrides(int capacity) : List<(string Clip, string Override)>(capacity)
{
    public string? this[string name]
    {
        get => IndexOf(name) is var at and >= 0 ? this[at].Override : null;
        set
        {
            if (IndexOf(name) is var at and >= 0) this[at] = (name, value ?? name);
        }
    }

    // No FindIndex: weapons are changed in the middle of a fight, and its closure would be garbage.
    int IndexOf(string name)
    {
        for (int i = 0; i < Count; i++)
            if (this[i].Clip == name) return i;
        return -1;
    }
}

/// <summary>Swaps the clips of a model by name. `controller` says what it plays for each name until then.</summary>
public class AnimatorOverrider
{
    readonly Model anim;
    readonly AnimationClipOverrides clipOverrides;
    readonly Dictionary<string, string> applied;

    public AnimatorOverrider(Model anim, IReadOnlyDictionary<string, string> controller)
    {
        this.anim = anim;
        applied = new(controller);
        clipOverrides = new(controller.Count);
        foreach (var (name, clip) in controller) clipOverrides.Add((name, clip));
    }

    public Model GetAnimator() => anim;
    public void Rebind() => anim.Rebind();

    /// <summary>The clip that is played for this name now.</summary>
    public string Get(string overrideName) => applied.GetValueOrDefault(overrideName, overrideName);

    /// <summary>Counts from the next ApplyOverrides on.</summary>
    public void Override(string overrideName, string clip) => clipOverrides[overrideName] = clip;

    public void ApplyOverrides()
    {
        foreach (var (name, clip) in clipOverrides) applied[name] = clip;
    }
}
