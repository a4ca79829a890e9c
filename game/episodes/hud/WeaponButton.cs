/*
 * Shows one weapon slot and fires it. Update looks up the controller for weaponType in each frame,
 * binds the look when another controller turns up, then refreshes charges and reload. Taps and the
 * key both end in OnUse. Without an active controller only the inner button is switched off, not
 * this element, whose Update has to switch it on again.
 */
namespace UI.Battles;

/// <summary>
/// The special or the ultimate weapon with its charges and its reload. A key does the same as a tap, as the mouse may be busy steering.
/// </summary>
public sealed class WeaponButton : Element
{
    /// <summary>
    /// At 4 a second, the fade from 1 to 0.35 takes about 0.16 seconds.
    /// </summary>
    const float Diameter = 200, AlphaOverHero = 0.35f, FadeSpeed = 4;

    [Inject] readonly SpecialWeapons weapons = null!;
    [Inject] readonly PauseManager pauses = null!;
    [Inject] readonly InputKeyData keys = null!;
    [Inject] readonly Player hero = null!;
    [Inject] readonly View view = null!;

    readonly WeaponType weaponType;
    readonly Button button;
    readonly Picture icon, fill, useGlow;
    readonly Text charges;
    SpecialWeaponController? shown;
    int shownCharges;

    public WeaponButton(WeaponType weaponType)
    {
        this.weaponType = weaponType;
        this.Size(Diameter).With(
            useGlow = Icon("glow", Diameter * 2).Tinted(Skin.Highlight).Hidden(),
            button = new Button(default) { Pressed = OnUse }.Fill().Hidden().With(
                icon = Icon("star", Diameter * 0.74f).At(Center, 0, 6),
                fill = Icon("charge_disc", Diameter - 12).Tinted(Skin.Ink).Do(p => p.FillFrom = Side.Around),
                new Box(Skin.Chip).Size(62).At(TopRight, -4, -4).With(charges = Number()),
                Small(weaponType == WeaponType.Special ? "key_special" : "key_ultimate").Colored(Skin.Pale).At(Bottom, 0, -24)));
        Add(new LeftRightHandController());
    }

    /// <summary>
    /// HudScreen.WeaponsCorner reads this to find the highest button in view.
    /// </summary>
    public bool IsShown => button.Active;

    /// <summary>The button covers the hero. In a corner of the ground the camera stops, and she can walk on under it.</summary>
    bool HidesHero => Vector2.Distance(CanvasPosition, view.ToCanvas(hero.Position + Vector3.UnitY)) < Diameter * 0.9f;

    async void OnUse()
    {
        // The key gets here without passing the button, so Interactable alone would not hold it
        // back.
        if (pauses.IsPause || !weapons.CanUse(weaponType)) return;
        var controller = weapons.Get(weaponType)!;
        weapons.Use(weaponType);
        // Only a booster glows, for as long as its effect lasts.
        if (controller.Config is not BoosterSpecialWeaponConfig booster) return;
        useGlow.Active = true;
        await WaitGame(booster.GetVFXTime(controller.G));
        useGlow.Active = false;
    }

    protected override void Update(float dt)
    {
        var controller = weapons.Get(weaponType);
        button.Active = controller is { Active: true };
        if (controller is not { Active: true }) return;
        if (controller != shown) Bind(controller);
        if (IsKeyDown(Canvas!.Input)) OnUse();
        // Softly, or it would flicker while the hero walks along its edge.
        Alpha += Math.Clamp((HidesHero ? AlphaOverHero : 1) - Alpha, -FadeSpeed * dt, FadeSpeed * dt);

        // The disc covers what is still to reload: progress 0.25 gives 0.75, and full charges give
        // 0.
        fill.Fill = controller.IsMaxCharges ? 0 : 1 - controller.NormalizedProgressToNextCharge;
        // Pale while a charge is left to use, dark when there is none.
        fill.Alpha = controller.CurrentCharges > 0 ? 0.3f : 0.8f;
        button.Interactable = weapons.CanUse(weaponType);
        // Compared before the next line overwrites shownCharges: going from 1 to 2 punches, from 2
        // to 1 does not.
        if (controller.CurrentCharges > shownCharges) button.Punch();
        charges.Value = IntToStringCache.GetString(shownCharges = controller.CurrentCharges);
    }

    bool IsKeyDown(Input input) =>
        weaponType == WeaponType.Special ? keys.ActivateWeaponSkillKeyDown(input) : keys.ActivateCharacterSkillKeyDown(input);

    void Bind(SpecialWeaponController controller)
    {
        shown = controller;
        icon.Art = controller.Config.Icon;
        // Taken over here, or a newly bound weapon that already has charges would punch as if it
        // had just gained them.
        shownCharges = controller.CurrentCharges;
        button.Style = Skin.Cell((int)controller.G.MainGrade()).Frame with { Radius = Diameter / 2 };
    }
}
