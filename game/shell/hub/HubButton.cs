namespace UI.Hub;

/// <summary>A feature as a square button with its name.</summary>
public abstract class HubButton : HubFeature
{
    protected HubButton(Tone tone, string icon, string nameKey) : base(Skin.Button(tone) with { LipHeight = 10, Radius = 36 }, icon, 120) =>
        this.Size(150, 168).With(
            Face.Size(150).At(Top).With(Sign.At(Top, 0, 6)),
            new Text(Skin.Small with { Size = 32 }, nameKey).Wide(170).At(Bottom),
            Padlock.At(TopRight, -14, -14),
            Badge);
}

/// <summary>A feature in the bar along the bottom.</summary>
public abstract class HubTab : HubFeature
{
    protected HubTab(string icon, string nameKey) : base(default, icon, 112) =>
        this.Size(Full, 176).With(
            new Box(new(0x26357F, 0x26357F, 0, 0, 2)).Size(4, 132).At(Left, -2),
            Face.Fill().With(Sign.At(Top, 0, 14), new Text(Skin.Number, nameKey).Wide(190).At(Bottom, 0, 12)),
            Padlock.At(Center, 48, 4),
            Badge.At(Center, 62, 62));
}
