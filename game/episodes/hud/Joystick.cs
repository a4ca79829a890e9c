namespace UI.Battles;

/// <summary>A stick that comes to wherever the player presses and steers the hero. Keys and pad win over it.</summary>
public sealed class Joystick : Element
{
    const string AnalyticsKey = "FirstTouch";
    const float TapSlack = 16;

    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly InputProvider inputProvider = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly PreferencesProvider preferences = null!;

    readonly JoystickView view;
    bool held;
    Vector2 pressedAt;

    public Joystick(Vector2? rest = null)
    {
        Solid = true;
        this.FillScreen().With(view = new JoystickView(rest ?? new(0, -808)) { NeedShowInIdle = true });
    }

    /// <summary>The last touch has steered, and was no tap.</summary>
    public bool HasMoved { get; private set; }

    /// <summary>On the canvas, while nobody holds it.</summary>
    public Vector2 RestingPlace => Canvas.Whole / 2 + view.Rest;

    /// <summary>False while something else stands in that place.</summary>
    public bool ShowsAtRest { set => view.NeedShowInIdle = value; }

    /// <summary>Lets go of the stick; the rest of this drag is ignored.</summary>
    public void Deactivate()
    {
        held = false;
        view.ResetPosition();
        inputProvider.SetInput(0, 0);
    }

    /// <summary>It lies over the whole screen, but leaves the prompts behind it their taps.</summary>
    public override bool Covers(Vector2 point) =>
        base.Covers(point) && windows.Get<PromptsContainer>()?.FindAll<Button>()
            .Any(button => button.ActiveInTree && button.Covers(point)) != true;

    protected override void Awake() => Listen<MarkToJoystickUpdateEvent>(_ => Deactivate());

    /// <summary>
    /// A finger that is down already steers at once. It may be held since the last scene, or since the dock's introduction.
    /// </summary>
    protected override void OnEnable()
    {
        if (Canvas!.Input.Down) OnPress(Canvas.PressedAt);
    }

    protected override void OnPress(Vector2 at)
    {
        if (preferences.Read(AnalyticsKey, 0) == 0)
        {
            preferences.Write(AnalyticsKey, 1);
            analytics.TrackEvent("StickTouch");
        }
        held = true;
        pressedAt = at;
        HasMoved = false;
        view.ShowInPosition(at);
    }

    // The pointer is read directly: as a drag, its first few pixels would be taken for a trembling tap.
    protected override void Update(float dt)
    {
        if (!held)
        {
            view.FadeToRest(dt);
            return;
        }
        var input = Canvas!.Input;
        if (!input.Down) { Deactivate(); return; }
        HasMoved |= Vector2.Distance(input.Pointer, pressedAt) > TapSlack;
        view.SetPointPosition(input.Pointer);
        var direction = view.GetDirection();
        inputProvider.SetInput(direction.X, direction.Y);
    }

    protected override void OnDisable() => Deactivate();
}

/// <summary>The drawn stick: ring, knob, and an arrow that points the way.</summary>
sealed class JoystickView : Element
{
    const float PointDistance = 95, IdleAlpha = 0.55f, FadeSpeed = 2;

    readonly Element point, arrow;
    Vector2 middle, direction;

    public JoystickView(Vector2 rest)
    {
        Rest = rest;
        Position = rest;
        Alpha = 0;
        this.Size(260).With(
            Icon("stick_ring", 260),
            arrow = Stack().Size(380).Hidden().With(Icon("stick_arrow", 56).At(Top)),
            point = new Box(Skin.Knob with { Radius = 58 }).Size(116));
    }

    public Vector2 Rest { get; }

    /// <summary>False: it is seen only while it is held.</summary>
    public bool NeedShowInIdle { get; set; }

    float RestingAlpha => NeedShowInIdle ? IdleAlpha : 0;

    /// <summary>At rest it comes and goes softly.</summary>
    public void FadeToRest(float dt) => Alpha += Math.Clamp(RestingAlpha - Alpha, -FadeSpeed * dt, FadeSpeed * dt);

    public void ShowInPosition(Vector2 pointer)
    {
        ResetPosition();
        CanvasPosition = pointer;
        middle = pointer;
        Alpha = 1;
    }

    public void SetPointPosition(Vector2 pointer)
    {
        direction = pointer - middle;
        point.Position = direction.Length() > PointDistance ? GetDirection() * PointDistance : direction;
        arrow.Active = direction != Vector2.Zero;
        arrow.Turn = float.RadiansToDegrees(MathF.Atan2(-direction.X, direction.Y));
    }

    public void ResetPosition()
    {
        Position = Rest;
        Alpha = RestingAlpha;
        direction = Vector2.Zero;
        point.Position = Vector2.Zero;
        arrow.Active = false;
    }

    /// <summary>There is no dead zone: any offset is a full step.</summary>
    public Vector2 GetDirection() => direction == Vector2.Zero ? direction : Vector2.Normalize(direction);
}
