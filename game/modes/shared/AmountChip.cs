namespace UI.Modes;

/// <summary>An icon with a few letters beside it: "2/4".</summary>
public sealed class AmountChip : Box
{
    public AmountChip(string icon) : base(Skin.Chip) =>
        this.Pad(new(14, 5, 26, 5)).Row(gap: 10).With(Sign = Icon(icon, 52), Text = Number());

    public Picture Sign { get; }
    public Text Text { get; }
}
