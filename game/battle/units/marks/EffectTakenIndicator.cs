/*
 * Keeps one caption on the marks sheet and restarts it for each booster taken, so a newer text
 * replaces one that still shows.
 */
namespace Battle;

/// <summary>Says above the hero what a booster does that was just taken.</summary>
public sealed class EffectTakenIndicator : Component
{
    const float FadeInTime = 0.2f, ShowTime = 1, FadeOutTime = 0.5f;

    sealed class Caption : UnitMark
    {
        public readonly Text Text = new(Skin.Label.Colored(Skin.Highlight));

        public float Age = float.PositiveInfinity;

        public Caption() => this.With(Text);

        public required Unit Over { get; init; }

        protected override void LateUpdate(float dt)
        {
            // The infinite starting age gives faded 1 and so alpha 0, which hides the caption
            // until Show resets the age. At age 1.45, faded is (1.45 - 0.2 - 1) / 0.5 = 0.5 and
            // alpha 0.75.
            float faded = Math.Clamp(((Age += Loop.Delta) - FadeInTime - ShowTime) / FadeOutTime, 0, 1);
            Alpha = MathF.Min(Age / FadeInTime, 1 - Ease.InQuad.At(faded));
            if (Alpha > 0) PutOver(Over.ShownPosition + Vector3.UnitY * (Over.Height + 2.2f), keepOnScreen: true);
        }
    }

    [Inject] readonly UnitMarks marks = null!;
    Caption caption = null!;

    protected override void Awake()
    {
        caption = marks.Add(new Caption { Over = (Unit)Node, Alpha = 0 });
        Listen<EffectTakenEvent>(e => Show(e.BoosterEffect.Data));
    }

    void Show(BoosterEffectData booster)
    {
        // A booster without a key leaves the current caption as it is.
        if (booster.AnnouncedKey is not { } key) return;
        caption.Age = 0;
        caption.Text.Say(key);
    }
}
