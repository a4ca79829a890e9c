/*
 * Lays one pane over each reel, tinted by whether that reel matched, and holds the caller until
 * the player dismisses it. SlotMachine awaits Show after a roll with a match. Show sets Active,
 * and both the full-size button at the back and the claim button end the wait by clearing it.
 */
namespace UI.Roulettes;

/// <summary>Lights the reels that match and dims the other, until the player takes his win.</summary>
public sealed class HeroRouletteWinPanel : Element
{
    static readonly BoxStyle
        fade = Skin.Dim with { FaceAlpha = 0.6f, Radius = 28 },
        winGlow = new(0x74D4FF, Skin.White, 0, 0, 32) { FaceAlpha = 0.2f },
        bigWinGlow = winGlow with { Top = Skin.Highlight, Bottom = Skin.Highlight, FaceAlpha = 0.3f };

    [Inject] readonly AudioPlayer sounds = null!;

    readonly Box[] panes = [.. Enumerable.Range(0, HeroRouletteReward.Reels).Select(_ => new Box(fade).Size(268, 448))];
    readonly Text winText = new(Skin.Hero);
    readonly Sparkles sparkles = new(24, 460);

    public HeroRouletteWinPanel() => this.Fill().Hidden().With(
        new Button(default) { Clicked = Close }.Fill(),
        Row(gap: 12).At(Center, 0, -10).With(panes),
        winText.At(Top, 0, 10),
        sparkles,
        Button(Tone.Gold, "claim", letters: Skin.Heading).Size(380, 112).At(Bottom, 0, 4).Do(button => button.Clicked = Close));

    /// <summary>Done when it is closed.</summary>
    public async Task Show(bool[] matched)
    {
        bool isBig = Array.TrueForAll(matched, match => match);
        // Matches of true, true, false give two panes winGlow and the last one fade; three times
        // true gives all of them bigWinGlow.
        foreach (var (pane, match) in panes.Zip(matched)) pane.Style = !match ? fade : isBig ? bigWinGlow : winGlow;
        Active = true;
        winText.Say(isBig ? "reels_big_win" : "reels_win");
        _ = winText.Pop();
        sparkles.Burst(isBig ? 1.2f : 0.6f);
        sounds.Play(isBig ? "GoldCard_Snd" : "CardTake_Snd");
        await Until(() => !Active);
    }

    void Close() => Active = false;
}
