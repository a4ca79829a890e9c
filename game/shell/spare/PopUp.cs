/*
 * Moves a panel along a curve and dims the background with it, both driven by Place with t from 0,
 * hidden, to 1, shown. ShowWindow and DisableWindow run t in opposite directions, and the shown
 * flag makes repeated calls do nothing.
 */
namespace UI;

/// <summary>Slides a panel in and out along a curve, and darkens what lies behind it. The places are values of its Position.</summary>
public sealed class PopUp : Element
{
    const float EstimatedTime = 0.2f, Darkest = 0.75f;

    readonly Element panel, background;
    readonly Vector2 hidePos, betweenPos, showPos;
    Tween? slide;
    bool shown;

    public PopUp(Element panelToMove, Vector2 hidePos, Vector2 betweenPos, Vector2 showPos)
    {
        panel = panelToMove;
        this.hidePos = hidePos;
        this.betweenPos = betweenPos;
        this.showPos = showPos;
        this.Fill().With(background = new Box(Skin.Dim with { FaceAlpha = Darkest }).FillScreen(), panel);
        Place(0);
    }

    public bool DestroyAtEnd { get; set; }
    public bool DisableAtEnd { get; set; } = true;

    public void DontDestroyOrDisable() => DestroyAtEnd = DisableAtEnd = false;

    public void ShowWindow()
    {
        if (shown) return;
        shown = Active = true;
        slide?.Stop();
        slide = this.Animate(EstimatedTime, Place);
    }

    public void DisableWindow()
    {
        if (!shown) return;
        shown = false;
        // Stopping the slide in keeps two tweens from moving the panel; the way out then starts
        // from the fully shown place.
        slide?.Stop();
        slide = this.Animate(EstimatedTime, t => Place(1 - t)).Then(() =>
        {
            Active = !DisableAtEnd;
            if (DestroyAtEnd) Destroy();
        });
    }

    void Place(float t)
    {
        // A quadratic Bézier curve: betweenPos only bends the path. With x values 0, 100 and 40, t
        // = 0.5 gives 60.
        panel.Position = Vector2.Lerp(Vector2.Lerp(hidePos, betweenPos, t), Vector2.Lerp(betweenPos, showPos, t), t);
        background.Alpha = t;
    }
}
