namespace Levels;

/// <summary>Something that an exit opens.</summary>
public abstract class DecorationOpener : SceneBehaviour
{
    public abstract void Open();
}

/// <summary>Slides the leaves of a gate aside, with a rattle and some glitter.</summary>
public sealed class GateOpener : DecorationOpener
{
    /// <summary>The banner of the won stage has its turn first.</summary>
    const float Delay = 1.4f;

    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly View view = null!;

    public GateElement[] elements = [];

    public override async void Open()
    {
        await Wait(Delay);
        sounds.Play("GateOpen_Snd");
        view.Effects.Play("gate_open", Position + new Vector3(0, 0.6f, 0.6f));
        foreach (var element in elements) Slide(element);
    }

    void Slide(GateElement element)
    {
        if (Find<Body>(element.gate) is { Position: var from } leaf)
            this.Animate(element.openTime, t => leaf.Position = Vector3.Lerp(from, element.deltaPosition, t), element.openEase);
    }
}

/// <summary>One leaf of a gate.</summary>
public sealed class GateElement
{
    [InScene<Body>] public required string gate;
    /// <summary>Where it ends, relative to its parent.</summary>
    public Vector3 deltaPosition;
    public float openTime = 0.7f;
    public Ease openEase = Ease.InOutCubic;
}
