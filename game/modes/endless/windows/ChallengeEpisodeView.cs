/*
 * Holds the card that stays face down until the challenge has something for it, and the episode's
 * version of it. Setup reads the drawn challenge from the module and opens or closes the face,
 * while Flip plays the turn and calls Setup half way. The episode card also owns the reroll
 * button: its callback spends a reroll, draws another episode and flips the card to show it.
 */
namespace UI.Modes;

/// <summary>A card of the endless challenge, which lies face down until something is drawn for it.</summary>
public abstract class ChallengeCard : Box
{
    public const float FlipDuration = 0.36f;

    static readonly BoxStyle back = Skin.Card with { Top = 0xB946F5, Bottom = 0x7B25CC, Lip = 0x4A1488, Stripes = 60 };

    [Inject] protected readonly EndlessChallengeModule challenge = null!;

    readonly FlipAnimation flip = new(FlipDuration);
    readonly Text closedIcon = new(Skin.Hero with { Size = 170 }) { Value = "?" };

    protected ChallengeCard() : base(back) => this.With(closedIcon, Face).Add(flip);

    protected Element Face { get; } = new Element().Fill();

    /// <summary>Shows what is drawn now.</summary>
    public abstract void Setup();

    /// <summary>Turns the card over. Half way, when only its edge is seen, it shows what is drawn now.</summary>
    public void Flip() => flip.AnimateFlip(Setup);

    protected void ShowFace(bool open)
    {
        // The face and the question mark exclude each other, and the back's style goes with the
        // mark.
        Face.Active = open;
        closedIcon.Active = !open;
        Style = open ? Skin.Card : back;
    }
}

/// <summary>The card of the episode, which can be drawn again for an advertisement.</summary>
public sealed class ChallengeEpisodeView : ChallengeCard
{
    readonly Picture image;
    readonly Text number, nameText, unnamed;
    readonly TooltipButton info;
    readonly AdvertisementContainer reroll;

    public ChallengeEpisodeView()
    {
        this.Size(Full, 320).With(unnamed = Label("dares_unnamed").At(Bottom, 0, 28));
        Face.With(
            Icon("glow", 400).At(Left, -20).Faded(0.5f),
            info = new TooltipButton().At(Left, 30, 6).With(image = Icon("chest", 300)),
            Column(gap: 8).Wide(560).At(Right, 30, 4).With(
                number = Small().Colored(Skin.Highlight),
                nameText = Heading().Wide(Full),
                Space(8),
                reroll = new AdvertisementContainer("dares_reroll").Wide(520)));
    }

    public override void Setup()
    {
        var episode = challenge.GetCurrentChallengeData().Episode;
        ShowFace(episode != null);
        unnamed.Active = episode == null;
        if (episode == null) return;
        var (used, allowed) = challenge.GetRerollData();
        image.Art = episode.episodeImage;
        number.Say("episode_number", episode.episodeNumber);
        nameText.Say(episode.TitleLocalizationKey);
        info.TooltipDataList = new TooltipDataList(new TooltipTextData(episode.TitleLocalizationKey, episode.DescLocalizationKey));
        // With 3 allowed and 1 used this reads 2/3; when used exceeds allowed it stops at 0.
        reroll.SetCounter($"{Math.Max(0, allowed - used)}/{allowed}");
        reroll.SetInteractable(challenge.CanReroll);
    }

    protected override void Awake() => reroll.Setup(nameof(EndlessChallengeWindow), _ => TryRerollEpisode());

    void TryRerollEpisode()
    {
        // The check for a drawn challenge comes first, so TryReroll is not even called without
        // one.
        if (!challenge.WasChallengeFilled || !challenge.TryReroll()) return;
        // The event is held back because the window answers it with a refresh, which could show
        // the new episode before the card has turned.
        challenge.PickRandomEpisode(raiseEvent: false);
        // The new episode stands even when the card is gone; only the flip is skipped.
        if (Alive) Flip();
    }
}
