using Data.Episodes;
using Episodes;
using Meta.EpisodePassStatisctic;
using Meta.Locks;
using Meta.Might;

namespace UI.Episodes;

/// <summary>One episode on the map: its address, how hard it is for the player as he stands, and its stages' chests.</summary>
public sealed class EpisodeCell : Element, IShows<EpisodeConfig>
{
    const uint Shade = 0x808080;

    /// <summary>By PowerMode.</summary>
    static readonly (uint Color, string Key)[] powerSettings =
        [(Skin.Gain, "episode_power_easy"), (Skin.Highlight, "episode_power_normal"), (0xFF8E7A, "episode_power_hard")];

    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly EpisodeEntry entry = null!;
    [Inject] readonly EpisodePassStatisticModule passes = null!;

    readonly Text number, title, desc, powerText, modeText;
    readonly Picture image, rays;
    readonly Element lockIcon, power, chestCard;
    readonly Rows<(EpisodeConfig, int), EpisodeProgressRewardView> chests;

    public EpisodeCell() => this.Size(820, 1200).With(
        rays = Icon("rays", 1080).At(Top, 0, -60).Tinted(0xFFC9F0).Faded(0.35f),
        image = Icon("chest", 660).At(Top, 0, 156),
        lockIcon = Icon("lock", 220).At(Top, 0, 370),
        number = Label().Colored(Skin.Highlight).At(Top, 0, 14),
        title = new Text(Skin.Title with { Size = 76 }).Wide(820).At(Top, 0, 56),
        chestCard = new Box(Skin.Panel).Size(820, 340).At(Bottom, 0, 10).With(
            desc = Body().Wide(620).At(Top, 0, 52),
            chests = new Rows<(EpisodeConfig, int), EpisodeProgressRewardView>().Row().At(Bottom, 0, 34)),
        power = new Box(Skin.Chip with { Radius = 36 }).High(72).Row(14).Pad(new(14, 0, 32, 0)).At(Bottom, 0, 314).With(
            Icon("might", 64), powerText = Number(), modeText = Number()));

    protected override void Awake() => rays.Spin(5);

    public void Show(EpisodeConfig episode)
    {
        bool unlocked = locks.IsUnlocked(episode.episodeLock);
        (image.Art, image.Tint, lockIcon.Active, rays.Active, chestCard.Grey) = (episode.episodeImage, unlocked ? Skin.White : Shade, !unlocked, unlocked, !unlocked);
        number.Say("episode_number", episode.episodeNumber);
        title.Say(episode.TitleLocalizationKey);
        bool allDelivered = episode == entry.MainSet.levelsOrderConfigs[^1] && passes.Passed(episode.id);
        desc.Say(allDelivered ? "episode_all_delivered" : unlocked ? episode.DescLocalizationKey : episode.LockDescLocalizationKey!);
        chests.Show([.. episode.levels.Select((_, index) => (episode, index))]);

        power.Active = episode.powerRequirement != null;
        if (episode.powerRequirement is not { } needed) return;
        int own = might.GetCurrentMight().defaultMight;
        var (color, key) = powerSettings[(int)needed.GetMode(own)];
        powerText.Colored(color).Value = $"{own}/{needed.requiredPower}";
        modeText.Colored(color).Say(key);
    }

    /// <summary>`distance`: from the middle, in cells. Its neighbours are half as large.</summary>
    public void Place(float distance) => Scale = new(1 - 0.5f * MathF.Min(1, MathF.Abs(distance)));
}
