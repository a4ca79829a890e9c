/*
 * Shows the current skin as a figure made of a hero model, a weapon that follows the hero's grip
 * and, if wanted, scenery. Awake subscribes to skin and equipment changes, then builds the first
 * figure. A new skin replaces the whole figure, while new equipment only alters the weapon's shape
 * and the hero's idle motion. Start plays gestures in an endless loop.
 */
namespace Heroes;

/// <summary>The chosen hero with the equipped weapon, to be looked at between battles.</summary>
public sealed class PlayerInventory : Body
{
    const float GestureInterval = 7;
    static readonly string[] idleGestures = ["wave", "look_about", "tap_foot"];

    [Inject] readonly PlayerSkinsModule skins = null!;
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    Body? figure;
    Model hero = null!, weapon = null!;

    public PlayerBaseData? PreviewSkin { get; private set; }
    /// <summary>A hero who has scenery of her own stands in it.</summary>
    public bool CreateEnvironment { get; init; } = true;

    public void ChangeSkin(PlayerBaseData skin)
    {
        if (skin == PreviewSkin) return;
        figure?.Destroy();
        PreviewSkin = skin;
        figure = Add(new Body { Name = skin.Id });
        hero = figure.Add(new Model(skin.CharacterModel.Shape));
        hero["arms"].Turn = new(16, -38, 0);            // or else the weapon would point at the player
        var hand = figure.Add(new Body { Name = "weapon point" });
        hand.Add(new PartFollower(hero, "grip"));
        weapon = hand.Add(new Model(skin.weaponData.weaponPrefab.shape!));
        // Must come after the models are made and PreviewSkin is set, since it uses all three.
        SetupWeapon();
        if (CreateEnvironment && skin.HeroEnvironment != null) figure.Add(new Body()).Add(new Model(skin.HeroEnvironment));
    }

    protected override void Awake()
    {
        Hold(skins.SubscribeChanges((in changed) => ChangeSkin(changed.Skin)));
        Listen<EquipmentChanged>(_ => SetupWeapon());
        ChangeSkin(skins.GetCurrentSkin());
    }

    protected override async void Start()
    {
        // The gestures go round in order: turns 0, 1, 2 and 3 give wave, look_about, tap_foot and
        // wave. The hero field is read after each wait, so a skin changed meanwhile gets the
        // gesture.
        for (int turn = 0; ; turn++)
        {
            await Wait(turn == 0 ? 0.6f : GestureInterval);
            hero.Play(idleGestures[turn % idleGestures.Length]);
        }
    }

    void SetupWeapon()
    {
        // With no main weapon equipped, the skin's own weapon is shown at Common grade.
        var item = equipment[EquipType.MainWeapon]?.ItemData;
        var config = item == null ? PreviewSkin!.weaponData : definitions.Get<WeaponDataConfig>(item.DefId);
        var grade = item?.Grade ?? Grade.Common;
        weapon.Shape = config.Prefab(grade).shape!;
        hero.Motion = config.GetOverrideAnimator(grade)?.GetValueOrDefault("idle") ?? "idle";
    }
}
