/*
 * Builds the battle screen's elements once, in the constructor, and keeps those that change during
 * play. Awake sets up the icon, the pause button and the track; after that Update drives the two
 * gauges, and UpdateProgress the track, its text and the countdown. The track and the chip share
 * progressContainer, so switching that off hides both.
 */
namespace UI.Battles;

partial class HudScreen
{
    readonly ExpProgressBar expBar;
    /// <summary>
    /// MakeRoomForBoss places progressChip again with the same 24 from the right, so change both
    /// together.
    /// </summary>
    readonly Element progressContainer, progressChip;
    readonly LevelRewardProgressBar levelRewardProgressBar;
    readonly Text progressCompletedText, resourcesCount;
    readonly Picture resIcon;
    readonly BulletTimer bulletTimer;
    /// <summary>
    /// Hidden until Update finds the mover's bar unlocked.
    /// </summary>
    readonly MoveBar moveBar;
    readonly Button settingsButton;

    public HudScreen() => this.With(
        new DamageVignette(),
        Joystick = new Joystick(),

        expBar = new ExpProgressBar(900).At(TopLeft, 24, 20),
        settingsButton = IconButton(Tone.Gold, "pause", 108).At(TopRight, 24, 20),
        progressContainer = Stack().Size(Full, 60).At(Top, 0, 146).With(
            levelRewardProgressBar = new LevelRewardProgressBar(540).At(Center, -16, 0),
            progressChip = new Box(Skin.Chip).Size(166, 60).At(Right, 24).With(
                Icon("finish_flag", 72).At(Left, -22),
                progressCompletedText = Number().Wide(104).At(Right, 14))),
        new Box(Skin.Chip).Size(176, 60).At(TopLeft, 48, 146).With(
            resIcon = Icon("coin", 72).At(Left, -22),
            resourcesCount = Number().Wide(104).At(Right, 18)),
        new BuffsUiContainer().At(TopLeft, 24, 232),

        new DroneKillCounter().At(TopRight, 24, 344),
        moveBar = new MoveBar().At(BottomLeft, 44, 110).Hidden(),
        SpecialWeaponButton = new WeaponButton(WeaponType.Special).At(BottomRight, 30, 52),
        UltimateWeaponButton = new WeaponButton(WeaponType.Ultimate).At(BottomRight, 30, 292),
        bulletTimer = new BulletTimer());

    public Joystick Joystick { get; }
    public WeaponButton SpecialWeaponButton { get; }
    public WeaponButton UltimateWeaponButton { get; }
}
