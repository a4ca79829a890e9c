/*
 * Draws an episode poster that subclasses extend through Sheet, Desc and an override of Show. The
 * constructor builds the elements, and Show fills them from the episode, the state of its lock and
 * the player's might. Show sets each visible part for both the locked and the unlocked case, so a
 * cell can be given another episode.
 */
namespace UI.Episodes;

/// <summary>An episode as a poster: its title, what it is about, and how hard it is for the player as he stands.</summary>
public abstract class BaseEpisodeCell : Element, IShows<EpisodeConfig>
{
    /// <summary>
    /// Tint of a locked episode's picture: half brightness in each channel.
    /// </summary>
    const uint Shade = 0x808080;

    /// <summary>By PowerMode.</summary>
    static readonly (uint Color, string Key)[] powerSettings =
        [(Skin.Gain, "episode_power_easy"), (Skin.Highlight, "episode_power_normal"), (0xFF8E7A, "episode_power_hard")];

    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly MightModule might = null!;

    readonly Text title, powerText, modeText;
    readonly Picture image, rays;
    readonly Element lockIcon, power;

    protected BaseEpisodeCell() => this.Size(820, 1200).With(
        rays = Icon("rays", 1080).At(Top, 0, -60).Tinted(0xFFC9F0).Faded(0.35f),
        image = Icon("chest", 660).At(Top, 0, 156),
        lockIcon = Icon("lock", 220).At(Top, 0, 370),
        title = new Text(Skin.Title with { Size = 76 }).Wide(820).At(Top, 0, 56),
        Sheet = new Box(Skin.Panel).Size(820, 340).At(Bottom, 0, 10).With(Desc = Body().Wide(620).At(Top, 0, 52)),
        power = new Box(Skin.Chip with { Radius = 36 }).High(72).Row(14).Pad(new(14, 0, 32, 0)).At(Bottom, 0, 314).With(
            Icon("might", 64), powerText = Number(), modeText = Number()));

    /// <summary>The panel below the picture. Its lower half is free.</summary>
    protected Element Sheet { get; }
    protected Text Desc { get; }

    protected override void Awake() => rays.Spin(5);

    public virtual void Show(EpisodeConfig episode)
    {
        // One lock check drives everything: the rays turn only behind an unlocked episode, while a
        // locked one gets the lock icon, a grey sheet and a shaded picture.
        bool unlocked = rays.Active = locks.IsUnlocked(episode.episodeLock);
        lockIcon.Active = Sheet.Grey = !unlocked;
        image.Art = episode.episodeImage;
        image.Tint = unlocked ? Skin.White : Shade;
        title.Say(episode.TitleLocalizationKey);
        // The lock text is read only while the episode is locked, so an episode with a lock needs
        // that key.
        Desc.Say(unlocked ? episode.DescLocalizationKey : episode.LockDescLocalizationKey!);

        // Without a requirement the chip is hidden and the method ends here, leaving its old texts
        // unseen.
        power.Active = episode.powerRequirement != null;
        if (episode.powerRequirement is not { } needed) return;
        int own = might.GetCurrentMight().defaultMight;
        // The mode's number is the index into powerSettings, so that array needs one entry per
        // mode, in the same order; 2 gives the hard one. With might 120 against 150 the chip reads
        // "120/150".
        var (color, key) = powerSettings[(int)needed.GetMode(own)];
        powerText.Colored(color).Value = $"{own}/{needed.requiredPower}";
        modeText.Colored(color).Say(key);
    }
}
