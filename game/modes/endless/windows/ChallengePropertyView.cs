/*
 * Shows one drawn property, found by the card's fixed index in the current challenge. Setup fills
 * the face from the module each time it is called, so the card keeps no copy of the property. The
 * Remove and Recover buttons only tell the module to switch it; the new look comes with a later
 * Setup.
 */
namespace UI.Modes;

/// <summary>The card of one property, with what it pays. One that is switched off loses its colour.</summary>
public sealed class ChallengePropertyView : ChallengeCard
{
    const int MostMarks = 3;

    readonly int index;
    readonly Element content;
    readonly Picture icon, doublingMark;
    readonly Picture[] difficultyMarks = [.. Enumerable.Range(0, MostMarks).Select(_ => Icon("skull", 44))];
    readonly Text title, description;
    readonly ResourceItemView reward;

    public ChallengePropertyView(int index)
    {
        this.index = index;
        this.Size(304, 540);
        Face.With(
            content = new Element().Fill().With(
                Row().At(TopLeft, 16, 14).With(difficultyMarks),
                icon = Icon("star", 140).At(Top, 0, 58),
                title = Number().Wide(272).At(Top, 0, 200),
                description = new Text(Skin.Body with { Size = 28 }).Wide(272).At(Top, 0, 248),
                reward = new ResourceItemView(124).At(Bottom, 0, 24),
                doublingMark = Icon("double_pay", 60).At(Bottom, 76, 100)),
            Remove = IconButton(Tone.Red, "close", 80).At(TopRight, -8, -10),
            Recover = IconButton(Tone.Green, "plus", 80).At(TopRight, -8, -10));
    }

    public Button Remove { get; }
    public Button Recover { get; }

    public override void Setup()
    {
        // With fewer properties than cards this gives null, and the card stays closed.
        var data = challenge.GetCurrentChallengeData().Properties.ElementAtOrDefault(index);
        ShowFace(data != null);
        if (data == null) return;
        var property = challenge.GetChallengeProperty(data.propertyId)!;
        icon.Art = property.Icon;
        title.Say(property.TitleLocalizationKey);
        description.Say(property.DescLocalizationKey);
        // Difficulty 2 lights places 0 and 1; anything from 3 up lights all three.
        foreach (var (place, mark) in difficultyMarks.Index()) mark.Active = place < property.Difficulty;
        reward.Active = false;
        // Only the first reward is shown, times the pass multiplier; with an empty list the view
        // stays hidden.
        if (challenge.GetRewards(property) is [var first, ..]) reward.Setup(first.Scaled(challenge.GetChallengePassMultiplier()));
        doublingMark.Active = challenge.WasChallengePassBought;

        Remove.Active = data.isActive;
        // Both buttons sit at the same spot, so one replaces the other. They lie outside the
        // content, which alone turns grey and faint.
        Recover.Active = content.Grey = !data.isActive;
        content.Alpha = data.isActive ? 1 : 0.5f;
    }

    protected override void Awake()
    {
        Remove.Clicked = () => challenge.RemoveProperty(index);
        Recover.Clicked = () => challenge.RecoverProperty(index);
    }
}
