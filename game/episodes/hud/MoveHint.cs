using Battle;

namespace UI.Battles;

/// <summary>The first battle's one hint: a hand that shows how to steer, until the player has done it for a while.</summary>
public sealed class MoveHint : Element
{
    const float Practice = 1.2f;

    [Inject] readonly InputProvider input = null!;

    readonly Element hand;
    float walked;

    public MoveHint()
    {
        Touchable = false;
        this.Fill().With(
            new Box(Skin.Panel).Column(4).Wide(760).Pad(new(36, 20, 36, 40)).At(Top, 0, 480).With(
                Title("hint_move").Colored(Skin.Highlight),
                Body("hint_move_how").Wide(Full).Colored(Skin.White)),
            Stack().Size(170).At(Center, 40, -865).With(hand = Icon("pointing_hand", 170)));
    }

    protected override void Start() =>
        this.Animate(2.4f, t => hand.Position = new(130 * MathF.Sin(t * MathF.Tau), 30 * MathF.Sin(2 * t * MathF.Tau))).Loop();

    protected override void Update(float dt)
    {
        if (walked >= Practice || !input.IsInputPressed) return;
        walked += dt;
        if (walked >= Practice) this.FadeTo(0, 0.4f).Then(Destroy);
    }
}
