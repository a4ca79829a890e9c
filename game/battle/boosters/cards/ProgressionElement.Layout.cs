/*
 * Builds the card's elements once, colours them and keeps them moving. The constructor leaves
 * texts, pictures and colours open; SetData fills them for each deal and calls Paint. LateUpdate
 * reads currentLevel and isOffered, which SetData and ShowTaken set, to know which star to pulse.
 */
namespace UI.Battles;

partial class ProgressionElement
{
    const int MostStars = 5;

    readonly Box iconField, descField, tag;
    readonly Picture icon, paramIcon, shine;
    readonly Picture[] stars = [.. Enumerable.Range(0, MostStars).Select(_ => Icon("star", 56))];
    readonly Text titleText, descText, tagText;
    readonly float phase;
    bool isOffered;

    /// <summary>`key`: the digit that takes it.</summary>
    public ProgressionElement(int key) : base(Skin.Card)
    {
        // Gives the cards 1 to 3 the phases 0.9, 1.8 and 2.7, so that their icons do not bob in
        // step.
        phase = key * 0.9f;
        this.Size(332, 720).With(
            titleText = new Text(Skin.Label with { Wrap = true, LineHeight = 1 }).Size(270, 104).At(Top, 0, 20),
            iconField = new Box(default) { Clips = true }.Size(292, 262).At(Top, 0, 128).With(
                shine = Icon("rays", 440).At(Center).Faded(0.8f),
                Icon("glow", 300).At(Center).Faded(0.5f),
                icon = Icon("star", 212).At(Center, 0, 8),
                paramIcon = Icon("star", 92).At(BottomRight, 8, 8)),
            descField = new Box(default).Size(292, 280).At(Bottom, 0, 32).With(
                descText = new Text(Skin.Body with { Size = 32 }).Wide(264).At(Center, 0, -10)),
            Row(-2).At(Top, 0, 370)
                .With(stars.Select(star => Stack().With(Icon("star", 56).Tinted(0x7480B8).Do(slot => slot.Grey = true), star)).ToArray()),
            tag = new Box(Skin.Badge).Pad((18, 7)).At(TopRight, -6, -30).Turned(-7).With(tagText = Small()),
            KeyCap(key).At(Bottom, 0, -86));
    }

    protected override void LateUpdate(float dt)
    {
        // Real time, because game time stands still while the cards are open.
        float time = (float)Loop.RealTime;
        shine.Turn = time * 24 % 360;
        icon.Position = new(0, 8 + 5 * MathF.Sin(time * 2.4f + phase));
        // The stars below currentLevel are lit already, so at level 2 the third one, stars[2],
        // pulses between 0.05 and 0.65. From level 5 on there is no star left to index.
        if (isOffered && currentLevel < MostStars) stars[currentLevel].Alpha = 0.35f + 0.3f * MathF.Sin(time * 6);
    }

    /// <summary>
    /// Derives border, lip, fields and title outline from the buff's two colours, so a card's
    /// definition needs no others.
    /// </summary>
    void Paint(uint color, uint dark)
    {
        uint light = Skin.Mix(color, Skin.White, 0.4f), shade = Skin.Mix(color, Skin.Ink, 0.42f);
        Style = new(light, color, Skin.Ink, 7, 34)
        {
            Lip = shade, LipHeight = 13, Rim = 0.6f, Shadow = 0.55f, ShadowBlur = 26, ShadowDrop = 14,
        };
        iconField.Style = new(Skin.Mix(color, Skin.Ink, 0.18f), light, shade, 4, 22) { Stripes = 60 };
        descField.Style = new(dark, Skin.Mix(dark, color, 0.16f), shade, 4, 22);
        titleText.Style = titleText.Style with { Line = Skin.Mix(color, Skin.Ink, 0.72f) };
    }
}
