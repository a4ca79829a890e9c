/*
 * Models the held main weapons and pairs each with the clip that plays when it is used. The table
 * hands a builder method and a clip to Held; the builder then draws into the ShapeKit it is given.
 * Each builder calls Stock first, adds the fixed solids, and then opens a named part with
 * kit.Part, which takes the solids added after it. The clips find these parts by name, so a part
 * and its track must be renamed together.
 */
using Art.Shapes;
using static Art.Shapes.Tints;
using static Art.Weapons.WeaponParts;

namespace Art.Weapons;

/// <summary>
/// The main weapons as they are held. The grip lies at (0, 0, 0); each has its own outline from above, which is how a player sees it.
/// </summary>
sealed class MainWeaponArt : ArtSet
{
    /// <summary>
    /// Size keys are offsets from full size: the plate's -0.99 leaves a hundredth of it, held from
    /// 0.01 to 0.82 s of a 0.88 s clip. The leaf blower's body keys fall at 0.04, 0.15 and so on to
    /// 0.59 s; odd ones push it back 0.12 and even ones return it, so the shaking ends at rest. Its
    /// fan makes 1080 degrees, three whole turns, and a second key at the same moment sets it back
    /// to 0, a jump that can't be seen.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["riveter"] = Held(Riveter, Recoil(0.22f, back: 0.11f, up: 5).Move("nose", (0.03f, 0, 0, -0.12f, Ease.OutQuad))),
        ["door_knocker"] = Held(DoorKnocker, Recoil(0.55f, back: 0.26f, up: 24)
            .Turn("ring", (0.05f, -80, 0, 0), (0.25f, 12, 0, 0), (0.4f, -20, 0, 0))),
        ["twin_stapler"] = Held(TwinStapler, Recoil(0.11f, back: 0.06f, up: 2)
            .Turn("left", (0.025f, 13, 0, 0)).Turn("right", (0.03f, 0, 0, 0), (0.06f, 13, 0, 0))),
        ["hot_sauce"] = Held(HotSauce, new Clip(0.45f)
            .Size("bottle", (0.08f, -0.16f, 0.12f, 0.08f), (0.22f, -0.04f, 0.02f, 0), (0.33f, -0.16f, 0.12f, 0.08f))),
        ["pocket_lighthouse"] = Held(PocketLighthouse, Recoil(0.4f, back: 0.04f, up: 0).Size("lamp", (0.08f, 0.35f, 0.35f, 0.15f))),
        ["jam_lobber"] = Held(JamLobber, Recoil(0.6f, back: 0.14f, up: 16)
            .Size("jar", (0.05f, -0.2f, 0.3f, 0.2f), (0.2f, 0.2f, -0.15f, -0.1f), (0.36f, -0.06f, 0.06f, 0))),
        ["leaf_blower"] = Held(LeafBlower, new Clip(0.7f)
            .Move("body", [.. Enumerable.Range(1, 6).Select(i => new Key(i * 0.11f - 0.07f, 0, 0, i % 2 * -0.12f))])
            .Turn("fan", (0.699f, 0, 1080, 0, Ease.Linear), (0.699f, 0, 0, 0))),
        ["plate_rack"] = Held(PlateRack, new Clip(0.88f).Turn("body", (0.07f, 0, -32, 0, Ease.OutQuad), (0.35f, 0, 0, 0))
            .Size("plate", (0.01f, -0.99f, -0.99f, -0.99f), (0.82f, -0.99f, -0.99f, -0.99f))),
    };

    static void Riveter(ShapeKit kit)
    {
        Stock(kit);
        kit.Box(0.20f, 0.27f, 0.58f, 0.06f, Navy).Fade(Blue).At(0, 0, 0.04f);
        kit.Box(0.25f, 0.13f, 0.48f, 0.05f, White).Fade(0xFFFFFF).Gloss(0.6f).At(0, 0.15f, 0.06f);
        kit.Box(0.08f, 0.06f, 0.36f, 0.02f, Cyan).Glow().At(0, 0.22f, 0.06f).Line(0);
        kit.Cylinder(0.12f, 0.12f, 0.17f, 0.035f, 16, Yellow).Gloss(0.6f).Turn(0, 0, 90).At(0.085f, -0.17f, 0.07f);
        // The housing above stays out of this part, so the clip pushes only the barrel and its
        // yellow muzzle back by 0.12.
        kit.Part("nose", 0, 0.04f, 0.3f);
        kit.Cylinder(0.095f, 0.095f, 0.40f, 0.02f, 16, Dark).Ahead(0.30f);
        // The profile runs up the outside to 0.24, then back down inside at radius 0.07 to 0.16
        // and in to the axis. That leaves a muzzle hole 0.08 deep instead of a flat end.
        kit.Lathe(Yellow, 18, (0, 0), (0.12f, 0), (0.15f, 0.04f),
            (0.15f, 0.12f), (0.115f, 0.24f), (0.07f, 0.24f), (0.07f, 0.16f), (0, 0.16f))
            .Gloss(0.7f).Ahead(0.60f);
    }

    /// <summary>A piece of front door with its brass ring.</summary>
    static void DoorKnocker(ShapeKit kit)
    {
        Stock(kit);
        kit.Box(0.24f, 0.26f, 0.62f, 0.06f, Wood).Fade(WoodLight).At(0, 0.02f, 0.08f);
        kit.Box(0.28f, 0.30f, 0.08f, 0.03f, Yellow).Gloss().At(0, 0.02f, 0.16f);
        kit.Box(0.62f, 0.46f, 0.20f, 0.06f, Blue).Fade(0x66B0FF).At(0, 0.06f, 0.48f);
        kit.Box(0.68f, 0.09f, 0.26f, 0.035f, White).At(0, 0.30f, 0.48f);
        // The offset also sets the yaw: x * 80 gives -16, 0 and 16 degrees, so the three barrels
        // fan outwards.
        foreach (float x in new[] { -0.2f, 0, 0.2f })
            kit.Cylinder(0.07f, 0.095f, 0.2f, 0.02f, 10, Brass).Gloss().Turn(90, x * 80, 0).At(x, -0.06f, 0.56f);
        kit.Ball(0.12f, 12, Yellow).Gloss().At(0, 0.24f, 0.62f);
        // The pivot lies above and behind the middle of the hoop, so the ring swings like a
        // hanging knocker and does not spin about its own centre.
        kit.Part("ring", 0, 0.24f, 0.66f);
        kit.Hoop(0.17f, 0.05f, Yellow).Gloss().Turn(38, 0, 0).At(0, 0.14f, 0.80f);
    }

    static void TwinStapler(ShapeKit kit)
    {
        Stock(kit);
        kit.Box(0.46f, 0.16f, 0.26f, 0.05f, Navy).At(0, -0.02f, -0.08f);
        // Both lower rails are made before a part is opened. Joined with the loop below, the
        // second rail would land in the part of the first arm and move with it.
        foreach (int side in Sides)
        {
            kit.Box(0.21f, 0.09f, 0.84f, 0.035f, Dark).At(side * 0.15f, -0.07f, 0.3f);
            kit.Box(0.14f, 0.09f, 0.72f, 0.02f, 0xD4E0F2).Gloss().At(side * 0.15f, 0.04f, 0.34f);
        }
        foreach (int side in Sides)
        {
            kit.Part(side < 0 ? "left" : "right", side * 0.15f, 0.06f, -0.1f);
            // The arm is modelled 10 degrees open, and the clip turns it by 13, so it closes to 3
            // degrees past level. The u suffixes are needed: without them the choice between two
            // literals is an int, which does not convert to uint by itself.
            kit.Box(0.23f, 0.16f, 0.84f, 0.07f, side < 0 ? Blue : Yellow).Fade(side < 0 ? 0x66B0FFu : 0xFFE27Au).Gloss(0.7f)
                .Turn(-10, 0, 0).At(side * 0.15f, 0.2f, 0.28f);
            kit.Box(0.13f, 0.05f, 0.2f, 0.02f, White).Turn(-10, 0, 0).At(side * 0.15f, 0.32f, 0.52f).Line(0);
        }
    }

    static void HotSauce(ShapeKit kit)
    {
        Stock(kit);
        kit.Box(0.16f, 0.14f, 0.5f, 0.04f, Navy).At(0, -0.14f, 0.05f);
        kit.Part("bottle", 0, 0.04f, 0.2f);
        kit.Lathe(0xE8541A, 16, (0, 0), (0.17f, 0), (0.21f, 0.05f), (0.21f, 0.5f), (0.15f, 0.62f), (0.09f, 0.7f), (0.09f, 0.8f), (0, 0.8f))
            .Fade(0xFF9A1F).Gloss().Ahead(-0.16f);
        // The label's radius is 0.012 more than the bottle's 0.21, so it shows. It covers 0 to
        // 0.27, within the straight wall, which runs from -0.11 to 0.34 once the bottle is moved
        // back by 0.16.
        kit.Cylinder(0.222f, 0.222f, 0.27f, 0.01f, 16, White).Ahead(0);
        kit.Ball(0.085f, 10, 0xE8341A).Scale(0.9f, 0.5f, 1.35f).At(0, 0.255f, 0.13f).Line(0);
        kit.Lathe(0x3FB84A, 12, (0, 0), (0.125f, 0), (0.125f, 0.11f), (0.07f, 0.14f), (0.04f, 0.28f), (0, 0.28f)).Gloss().Ahead(0.58f);
    }

    static void PocketLighthouse(ShapeKit kit)
    {
        Stock(kit);
        kit.Cylinder(0.24f, 0.23f, 0.09f, 0.03f, 16, Steel).Ahead(-0.22f);
        // Each ring starts at the radius and place where the last one ended: 0.2 to 0.184, then
        // 0.184 to 0.168, in steps of 0.16 from -0.14 to 0.5. Change the length, the step and the
        // taper together, or gaps and ledges appear.
        for (int i = 0; i < 4; i++)
            kit.Cylinder(0.2f - i * 0.016f, 0.184f - i * 0.016f, 0.16f, 0.005f, 16, i % 2 == 0 ? White : Blue)
                .Gloss(0.4f).Ahead(-0.14f + i * 0.16f);
        kit.Cylinder(0.21f, 0.23f, 0.06f, 0.02f, 16, Navy).Ahead(0.48f);
        kit.Part("lamp", 0, 0.04f, 0.62f);
        kit.Cylinder(0.14f, 0.14f, 0.18f, 0.02f, 8, 0xFFF2A8).Glow().Ahead(0.53f);
        kit.Lathe(Blue, 16, (0, 0), (0.2f, 0), (0.19f, 0.04f), (0.07f, 0.14f), (0, 0.15f)).Gloss().Ahead(0.7f);
        kit.Ball(0.06f, 8, Yellow).Glow().At(0, 0.04f, 0.87f);
    }

    /// <summary>An open jar that points at the sky, with its cloth tied round.</summary>
    static void JamLobber(ShapeKit kit)
    {
        Stock(kit);
        kit.Box(0.2f, 0.2f, 0.6f, 0.05f, Wood).Fade(WoodLight).At(0, -0.08f, 0.08f);
        kit.Cylinder(0.11f, 0.11f, 0.56f, 0.03f, 12, Yellow).Gloss().Turn(0, 0, 90).At(0.28f, -0.02f, 0.24f);
        kit.Part("jar", 0, 0, 0.24f);
        // Pieces are first set along the upright jar and then tilted as one. Moves apply in the
        // order of the calls, so the label's 0.13 runs along the jar's axis and not straight up.
        Tilted(kit.Cylinder(0.24f, 0.25f, 0.44f, 0.07f, 16, Jam).Fade(JamLight).Gloss());
        Tilted(kit.Cylinder(0.256f, 0.26f, 0.15f, 0.01f, 16, White).At(0, 0.13f, 0));
        Tilted(kit.Lathe(Blue, 10, (0.2f, 0.36f), (0.32f, 0.35f), (0.24f, 0.46f), (0.25f, 0.54f), (0.18f, 0.54f), (0.18f, 0.44f)).Facets());
        Tilted(kit.Ball(0.18f, 12, JamLight).Scale(1, 0.45f, 1).Gloss().At(0, 0.5f, 0));

        static void Tilted(Solid solid) => solid.Turn(48, 0, 0).At(0, 0.02f, 0.2f);
    }

    /// <summary>The plate on top is hidden for as long as one flies.</summary>
    static void PlateRack(ShapeKit kit)
    {
        Stock(kit);
        kit.Box(0.18f, 0.16f, 0.7f, 0.05f, Wood).Fade(WoodLight).At(0, -0.06f, 0.14f);
        // Only the arm on the positive x side is described, as x, y, z and radius for each point;
        // Mirror supplies the other.
        kit.Tube(Yellow, 8, (0, -0.02f, 0.1f, 0.055f), (0.24f, 0, 0.26f, 0.055f),
            (0.3f, 0.02f, 0.56f, 0.055f), (0.27f, 0.14f, 0.7f, 0.045f)).Gloss().Mirror();
        // Opened after the arms, so that hiding the plate leaves the rack in view.
        kit.Part("plate", 0, 0.08f, 0.48f);
        foreach (var piece in kit.BestPlate(0.37f)) piece.At(0, 0.06f, 0.48f);
    }

    /// <summary>A snail's shell with a long nose.</summary>
    static void LeafBlower(ShapeKit kit)
    {
        Stock(kit);
        kit.Cylinder(0.3f, 0.3f, 0.26f, 0.07f, 18, Yellow).Fade(0xFFDD70).Gloss().At(0.08f, -0.1f, 0.06f);
        kit.Cylinder(0.21f, 0.21f, 0.03f, 0.01f, 16, Navy).At(0.08f, 0.15f, 0.06f).Line(0.5f);
        kit.Cylinder(0.12f, 0.1f, 0.62f, 0.02f, 12, Blue).Ahead(0.24f).Fade(0x66B0FF);
        foreach (float z in new[] { 0.38f, 0.48f }) kit.Hoop(0.12f, 0.03f, Navy).Ahead(z);
        kit.Cylinder(0.11f, 0.17f, 0.22f, 0.02f, 12, White).Scale(1.3f, 1, 0.75f).Ahead(0.82f);
        kit.Ball(0.11f, 8, 0x7FE02B).Scale(0.7f, 0.2f, 1.3f).Turn(-30, 30, 0).At(0.1f, 0.18f, 1.04f).Line(0.6f);
        kit.Part("fan", 0.08f, 0.19f, 0.06f);
        // Each bar passes through the hub, so three bars at 0, 60 and 120 degrees show as six
        // blades. The turn comes before the move, which keeps them centred on the part's pivot.
        for (int i = 0; i < 3; i++) kit.Box(0.36f, 0.03f, 0.07f, 0.01f, White).Turn(0, i * 60, 0).At(0.08f, 0.19f, 0.06f).Line(0);
    }
}
