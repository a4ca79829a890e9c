namespace UI.Guide;

/// <summary>
/// A hand that points to the next step of a lesson. It takes no touches and forces nothing: whoever turns back is left alone about that
/// lesson until the next visit to the hub.
/// </summary>
public sealed partial class GuideWindow : Window
{
    /// <summary>Seconds without a change before it points: windows have arrived by then, and whoever knows the way never sees it.</summary>
    const float PointDelay = 0.55f;

    [Inject] readonly Coach coach = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly InputProvider input = null!;
    [Inject] readonly DockGuide arrow = null!;

    readonly HashSet<ILesson> declined = [];
    (ILesson Lesson, Window Window)? current;

    /// <summary>The lesson whose target the player tapped last. The window that it opened may hold no further step.</summary>
    ILesson? followed;
    float delayLeft = PointDelay;

    /// <summary>The list around the target, and how far it was scrolled. After scrolling, the same cell shows another thing.</summary>
    Scroll? list;
    float listOffset;
    bool wasAway;

    /// <summary>What the hand points to; null while it is away.</summary>
    public Element? Target { get; private set; }

    /// <summary>What it says, in a bubble of its own.</summary>
    public Element Words => bubble;

    /// <summary>Its words lie within `radius` of that point of the screen.</summary>
    public bool HasWordsNear(Vector2 point, float radius)
    {
        if (Alpha == 0 || bubble.Alpha == 0 || !bubble.ActiveInTree) return false;
        var gap = Vector2.Abs(bubble.CanvasPosition - point) - bubble.Size / 2;
        return MathF.Max(gap.X, gap.Y) < radius;
    }

    protected override Layer Layer => Layer.Tooltip;

    protected override void Awake()
    {
        Listen<Tapped>(e =>
        {
            if (e.Element.FindUp<Window>() is not { } window || window != windows.Top) return;
            if (Target?.FindAll<Element>().Contains(e.Element) == true) followed = current?.Lesson;
            StopPointing();
        });
        Listen<GameResourceCountChanged>(_ => delayLeft = PointDelay);
        Listen<WindowOpened>(_ => StopPointing());
        Listen<WindowClosed>(e =>
        {
            // The player has closed the window without taking its step, so the lesson is declined. Had he taken it, the lesson would be
            // over, or the next window open.
            if (windows.IsHudOnTop)
            {
                var shown = current?.Window == e.Window ? current?.Lesson : null;
                declined.UnionWith(coach.Due.Where(lesson => lesson == shown || lesson == followed));
                followed = null;
            }
            StopPointing();
        });
    }

    protected override void LateUpdate(float dt)
    {
        if (Target is { ActiveInTree: false }) StopPointing();
        if (list != null && list.Offset != listOffset)      // also while it is away: it comes back when the list has come to rest
        {
            listOffset = list.Offset;
            StopPointing();
        }
        if (input.IsInputPressed) delayLeft = PointDelay;       // waits until she stands still, as other prompts are in sight by then
        if (delayLeft > 0 && !windows.IsBlocked && (delayLeft -= dt) <= 0) PointToNextStep();
        if (Target == null) return;
        Follow(Target, dt);
        LeadThere(Target);
    }

    /// <summary>Where the hero has walked out of sight of the target, her arrow takes over from the hand.</summary>
    void LeadThere(Element target)
    {
        var prompt = target.FindUp<PromptBase>();
        var at = target.CanvasPosition;
        var margin = PromptsContainer.IndicatorBounds;
        bool isAway = prompt != null && (at.X < 0 || at.X > Canvas.Whole.X || at.Y < margin.Bottom || at.Y > Canvas.Whole.Y - margin.Top);
        if (isAway ? arrow.Goal == null : wasAway) arrow.PointTo(isAway ? prompt!.WorldPosition : null);
        wasAway = isAway;
        Alpha = isAway || windows.IsBlocked || windows.Top is ResourcesHud { HasPanelOpen: true } ? 0 : 1;
    }

    void StopPointing()
    {
        Target = null;
        pointer.Active = false;
        bubble.Active = false;
        delayLeft = PointDelay;
    }

    void PointToNextStep()
    {
        if (windows.Top is not { } top) return;
        foreach (var lesson in coach.Due.Except(declined))
        {
            if (lesson.StepIn(top) is not { } step) continue;
            current = (lesson, top);
            if (step.Target != Target) Point(step);
            else if (bubble.Active) KeepWordsClear();
            return;
        }
        current = null;
        Target = null;
        pointer.Active = false;
        bubble.Active = false;
    }
}
