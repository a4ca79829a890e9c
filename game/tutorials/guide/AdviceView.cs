namespace UI.Guide;

/// <summary>After a defeat: an upgrade that the player can pay. At the dock the hand leads to it, unless it is a habit.</summary>
public sealed class AdviceView : Element
{
    [Inject] readonly Coach coach = null!;

    readonly Picture icon;
    readonly Text text;

    public AdviceView() => this.Wide(Full).With(
        Well().Wide(Full).Row(gap: 20)
            .With(icon = Icon("item_up", 96), text = new Text(Skin.Label with { Wrap = true, Align = Align.Left }).Wide(Full)));

    public void Setup()
    {
        var advice = coach.Advice;
        Active = advice != null;
        if (advice is not var (picture, key)) return;
        icon.Art = picture;
        text.Say(key);
    }
}
