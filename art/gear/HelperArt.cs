/*
 * Builds the models, animations and icons of five helpers, and the models of the shots. The
 * helpers table pairs a build method with a clip table: three drones share droneClips and two
 * turrets share turretClips. Shapes adds the shots to a copy of that table, while Pictures makes
 * icons from its keys alone. Clips reach a model only through part names, so a drone calls
 * BeginFlying first, to open "body", and Rotor last, to open "rotor".
 */
using Art.Shapes;
using static Art.Shapes.Tints;

namespace Art.Pictures;

/// <summary>Those who fight beside the hero: kitchen machines that fly, and two from the front garden. All look along z.</summary>
sealed class HelperArt : ArtSet
{
    /// <summary>
    /// The height of the drones' body pivot. Their pieces are placed relative to it, so changing it
    /// lifts all three drones together; the turrets stand on the ground and ignore it.
    /// </summary>
    const float Hover = 1.5f;
    const uint Chrome = 0xDDE7F6, Batter = 0xFFE9A8, Tea = 0xE59B57, Cheek = 0xFFC9A8, Leaf = 0x3FB84A;

    /// <summary>
    /// The rotor goes through 1080 degrees, three whole turns, so its last pose looks like its
    /// first and the loop shows no jump. Linear easing keeps the speed even. In "fire" the event
    /// comes at 0.1, just as the tilt peaks.
    /// </summary>
    static readonly Dictionary<string, Clip> droneClips = new()
    {
        ["idle"] = new Clip(1, loops: true)
            .Move("body", (0, 0, -0.06f, 0), (0.5f, 0, 0.08f, 0))
            .Turn("rotor", (0, 0, 0, 0, Ease.Linear), (0.999f, 0, 1080, 0, Ease.Linear)),
        ["fire"] = new Clip(0.35f).Turn("body", (0.1f, 24, 0, 0, Ease.OutQuad)).Event(0.1f, "fire"),
    };

    /// <summary>
    /// These clips move nothing but "body", so recoil is a squash: at 0.06 it is 0.08 wider and 0.1
    /// lower, and the "fire" event comes at that moment.
    /// </summary>
    static readonly Dictionary<string, Clip> turretClips = new()
    {
        ["idle"] = new Clip(1.6f, loops: true).Size("body", (0, 0.01f, -0.02f, 0.01f), (0.8f, -0.01f, 0.02f, -0.01f)),
        ["fire"] = new Clip(0.22f).Size("body", (0.06f, 0.08f, -0.1f, 0.08f, Ease.OutQuad)).Event(0.06f, "fire"),
    };

    /// <summary>
    /// Must stay below both clip tables: static fields are initialised in textual order, so higher
    /// up it would store null clips.
    /// </summary>
    static readonly Dictionary<string, Sculpture> helpers = new()
    {
        ["kettle_drone"] = new(Kettle, droneClips),
        ["whisk_drone"] = new(Whisk, droneClips),
        ["teapot_drone"] = new(Teapot, droneClips),
        ["gnome_turret"] = new(Gnome, turretClips),
        ["letterbox_turret"] = new(Letterbox, turretClips),
    };

    /// <summary>
    /// Each read builds a new dictionary, so the shots never get into helpers, and Pictures gives
    /// them no icons.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new(helpers)
    {
        ["steam_shot"] = new(kit => kit.Blob(0.2f, 10, White, 0.1f, 2).Fade(Cyan).Glow(0.6f)),
        ["batter_shot"] = new(kit => kit.Blob(0.17f, 10, Batter, 0.1f, 4).Glow(0.5f)),
        ["tea_shot"] = new(kit => kit.Ball(0.15f, 8, Tea).Scale(1, 1, 1.6f).Fade(Amber).Glow(0.5f)),
        ["cherry_stone_shot"] = new(kit => kit.Ball(0.11f, 8, Amber).Glow(0.6f)),
        ["letter_shot"] = new(kit =>
        {
            kit.Box(0.46f, 0.05f, 0.32f, 0.02f, White).Glow(0.4f);
            kit.Ball(0.07f, 6, Blue).At(0, 0.03f, 0).Line(0);
        }),
    };

    /// <summary>
    /// The lambda names Drawing as its return type so that the values are typed as Drawing; a
    /// Dictionary of Portrait would not convert. "whisk_drone" becomes "whisk_drone_icon".
    /// </summary>
    public override Dictionary<string, Drawing> Pictures =>
        helpers.Keys.ToDictionary(name => name + "_icon", Drawing (name) => new Portrait(name, Turn: 38));

    static void Kettle(ShapeKit kit)
    {
        BeginFlying(kit);
        kit.Lathe(Blue, 14, (0, 0), (0.38f, 0), (0.41f, 0.1f), (0.34f, 0.42f), (0.18f, 0.56f), (0, 0.58f))
            .Fade(0x66D0FF).Gloss().At(0, Hover - 0.28f, 0);
        kit.Cylinder(0.42f, 0.42f, 0.08f, 0.02f, 14, Chrome).At(0, Hover - 0.3f, 0);
        kit.Tube(Chrome, 8, (0, Hover - 0.14f, 0.3f, 0.12f), (0, Hover - 0.04f, 0.54f, 0.08f), (0, Hover + 0.08f, 0.64f, 0.07f));
        Handle(kit, Navy);
        Eyes(kit, Hover + 0.14f, 0.26f);
        Rotor(kit, Hover + 0.3f);
    }

    static void Teapot(ShapeKit kit)
    {
        BeginFlying(kit);
        kit.Ball(0.4f, 14, White).Scale(1, 0.82f, 1).Gloss().At(0, Hover, 0);
        kit.Cylinder(0.39f, 0.41f, 0.1f, 0.02f, 14, Blue).At(0, Hover - 0.12f, 0).Line(0);
        kit.Ball(0.2f, 10, Blue).Scale(1, 0.5f, 1).At(0, Hover + 0.31f, 0);
        kit.Tube(White, 8, (0, Hover - 0.16f, 0.3f, 0.12f), (0, Hover - 0.1f, 0.56f, 0.08f),
            (0, Hover + 0.12f, 0.66f, 0.06f), (0, Hover + 0.16f, 0.76f, 0.05f));
        Handle(kit, Yellow);
        Eyes(kit, Hover + 0.13f, 0.29f);
        Rotor(kit, Hover + 0.38f);
    }

    static void Whisk(ShapeKit kit)
    {
        BeginFlying(kit);
        kit.Box(0.5f, 0.42f, 0.7f, 0.16f, Yellow).Fade(0xFFE45C).Gloss().At(0, Hover + 0.1f, 0);
        Eyes(kit, Hover + 0.2f, 0.32f);
        // Six wires, 60 degrees apart, complete the circle. They are turned about their own axis
        // before At moves them; turned afterwards, they would swing around the model's centre
        // instead.
        for (int i = 0; i < 6; i++)
            kit.Tube(Chrome, 5, (0, -0.1f, 0, 0.035f), (0.1f, -0.3f, 0, 0.03f),
                (0.22f, -0.52f, 0, 0.03f), (0.14f, -0.68f, 0, 0.03f), (0, -0.72f, 0, 0.03f))
                .Turn(0, i * 60, 0).At(0, Hover, 0.1f).Line(0.5f);
        kit.Blob(0.13f, 8, Batter, 0.1f, 1).At(0, Hover - 0.56f, 0.1f).Line(0.4f);
        // The default Yellow would match this body, hence Blue.
        Rotor(kit, Hover + 0.3f, Blue);
    }

    static void Gnome(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Part("body");
        kit.Cylinder(0.52f, 0.48f, 0.14f, 0.04f, 12, Leaf).At(0, 0.02f, 0);
        kit.Ball(0.36f, 12, Blue).Scale(1, 1.05f, 0.9f).At(0, 0.46f, 0);
        kit.Ball(0.28f, 12, Cheek).At(0, 0.96f, 0.04f);
        kit.Tube(White, 8, (0, 0.86f, 0.16f, 0.22f), (0, 0.66f, 0.28f, 0.17f), (0, 0.4f, 0.36f, 0));
        kit.Ball(0.09f, 8, 0xFF9A80).At(0, 0.96f, 0.33f);
        kit.Ball(0.04f, 6, Dark).At(0.12f, 1.05f, 0.28f).Line(0).Mirror();
        kit.Tube(Yellow, 10, (0, 1.1f, -0.02f, 0.3f), (0, 1.42f, -0.1f, 0.17f), (0, 1.78f, -0.26f, 0));
        kit.Tube(Chrome, 8, (0, 0.84f, 0.3f, 0.05f), (0, 0.84f, 0.8f, 0.07f));
        kit.Limb(Blue, 6, (0.3f, 0.62f, 0.05f, 0.1f), (0.26f, 0.66f, 0.36f, 0.09f), (0.06f, 0.8f, 0.54f, 0.08f)).Mirror();
    }

    static void Letterbox(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        kit.Part("body");
        kit.Cylinder(0.46f, 0.42f, 0.16f, 0.04f, 12, Navy).At(0, 0.02f, 0);
        kit.Lathe(Yellow, 14, (0, 0), (0.36f, 0), (0.36f, 1.05f), (0, 1.05f)).Fade(0xFFE45C).Gloss().At(0, 0.1f, 0);
        kit.Ball(0.44f, 14, Blue).Scale(1, 0.45f, 1).Gloss().At(0, 1.2f, 0);
        kit.Box(0.44f, 0.13f, 0.16f, 0.04f, Dark).At(0, 0.72f, 0.3f);
        // Reaches from z 0.31 to 0.57, while the dark slot ends at 0.38, so the letter sticks out
        // by 0.19.
        kit.Box(0.3f, 0.04f, 0.26f, 0.01f, White).At(0, 0.73f, 0.44f).Line(0.5f);
        Eyes(kit, 0.96f, 0.31f);
    }

    static void BeginFlying(ShapeKit kit)
    {
        kit.Footprint = 0.3f;
        kit.Part("body", 0, Hover, 0);
    }

    static void Handle(ShapeKit kit, uint color) => kit.Tube(color, 6,
        (0, Hover + 0.18f, -0.26f, 0.05f), (0, Hover + 0.2f, -0.54f, 0.06f),
        (0, Hover - 0.06f, -0.6f, 0.06f), (0, Hover - 0.18f, -0.32f, 0.05f));

    static void Eyes(ShapeKit kit, float height, float ahead)
    {
        kit.Ball(0.1f, 8, 0xFFFFFF).At(0.15f, height, ahead).Line(0.6f).Mirror();
        // The pupil's centre lies 0.07 further forward, so with its radius of 0.05 it shows
        // through the white ball of radius 0.1.
        kit.Ball(0.05f, 6, Dark).At(0.15f, height + 0.02f, ahead + 0.07f).Line(0).Mirror();
    }

    static void Rotor(ShapeKit kit, float height, uint color = Yellow)
    {
        // Hung on "body", so the spinning blade also follows the bobbing and the firing tilt.
        kit.Part("rotor", 0, height, 0, on: "body");
        kit.Tube(Navy, 6, (0, height - 0.04f, 0, 0.05f), (0, height + 0.2f, 0, 0.05f));
        kit.Box(0.95f, 0.05f, 0.16f, 0.02f, color).At(0, height + 0.17f, 0);
    }
}
