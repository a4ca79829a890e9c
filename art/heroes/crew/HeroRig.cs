using System.Numerics;

namespace Art.Shapes;

/// <summary>The way of one arm, from the shoulder to the hand.</summary>
readonly record struct ArmPose(Vector3 Shoulder, Vector3 Elbow, Vector3 Hand)
{
    /// <summary>A sleeve along it, with its radius at the three joints.</summary>
    public Solid Sleeve(ShapeKit kit, uint color, float shoulder, float elbow, float wrist) => kit.Limb(color, 12,
        (Shoulder.X, Shoulder.Y, Shoulder.Z, shoulder), (Elbow.X, Elbow.Y, Elbow.Z, elbow), (Hand.X, Hand.Y, Hand.Z, wrist));
}

/// <summary>The joints that the heroes' clips move, for a figure that brings its own trunk, sleeves and shoes.</summary>
sealed record HeroRig(Action<ShapeKit> Figure, Action<ShapeKit, ArmPose> Arm, float Shoulders, float Height = 1.13f)
{
    /// <summary>Ready for a fight; the weapon hangs on "grip".</summary>
    public void Armed(ShapeKit kit)
    {
        Figure(kit);
        kit.Part("arms", 0, Height - 0.05f, 0.04f, on: "body");
        Arm(kit, Pose(1, new(Shoulders + 0.09f, -0.17f, 0.22f), new(0.24f, -0.15f, 0.48f)));
        kit.Part("grip", 0.13f, Height - 0.09f, 0.5f, on: "arms");
        kit.Part("armL", -Shoulders, Height, 0, on: "arms");
        Arm(kit, Pose(-1, new(-Shoulders - 0.01f, -0.17f, 0.36f), new(-0.03f, -0.17f, 0.72f)));
    }

    /// <summary>
    /// At home, with the left hand free to wave. `addHeldThing` builds what is in the right one, at the place that it is given.
    /// </summary>
    public Action<ShapeKit> AtHome(Action<ShapeKit, Vector3> addHeldThing) => kit =>
    {
        Figure(kit);
        var right = Pose(1, new(Shoulders + 0.19f, -0.22f, 0.08f), new(Shoulders + 0.25f, -0.16f, 0.33f));
        kit.Part("armR", Shoulders, Height, 0, on: "body");
        Arm(kit, right);
        addHeldThing(kit, right.Hand);
        kit.Part("armL", -Shoulders, Height, 0, on: "body");
        Arm(kit, Pose(-1, new(-Shoulders - 0.16f, -0.22f, 0.02f), new(-Shoulders - 0.2f, -0.43f, 0.1f)));
    };

    /// <summary>Hips and two legs. `addShoe` builds one foot at the x that it is given.</summary>
    public static void Legs(ShapeKit kit, float halfSpacing, float radius, uint color, Action<float> addShoe)
    {
        kit.Part("hips", 0, 0.56f, 0);
        kit.Ball(halfSpacing + radius, 12, color).Scale(1, 0.45f, 0.7f).At(0, 0.58f, 0);
        foreach (int s in Tints.Sides)
        {
            float x = halfSpacing * s;
            var side = s < 0 ? "L" : "R";
            kit.Part("leg" + side, x, 0.56f, 0);
            kit.Tube(color, 12, (x, 0.58f, 0, radius), (x, 0.32f, 0, radius));
            kit.Part("shin" + side, x, 0.34f, 0, on: "leg" + side);
            kit.Tube(color, 12, (x, 0.36f, 0, radius * 0.95f), (x, 0.08f, 0, radius * 0.85f));
            addShoe(x);
        }
    }

    /// <summary>The part "eyes": two dark ones with a glint.</summary>
    public static void Eyes(ShapeKit kit, float halfSpacing, float y, float z, float radius)
    {
        kit.Part("eyes", 0, y, z, on: "head");
        foreach (int s in Tints.Sides)
        {
            kit.Ball(radius, 14, 0x2A1B33).Scale(0.85f, 1.25f, 0.45f).At(halfSpacing * s, y, z).Line(0);
            kit.Ball(radius * 0.38f, 8, 0xFFFFFF).Glow().At(halfSpacing * s - radius * 0.25f, y + radius * 0.5f, z + radius * 0.4f).Line(0);
        }
    }

    /// <summary>A smile and two cheeks on a face whose front is at z.</summary>
    public static void Smile(ShapeKit kit, float y, float z, uint cheeks)
    {
        kit.Limb(0x7A2A33, 6, (-0.08f, y + 0.025f, z - 0.005f, 0.012f),
            (0, y - 0.005f, z, 0.022f), (0.08f, y + 0.025f, z - 0.005f, 0.012f)).Line(0);
        kit.Ball(0.055f, 10, cheeks).Glow(0.4f).Scale(1, 0.65f, 0.25f).Turn(0, 38, 0).At(0.2f, y + 0.06f, z - 0.055f).Line(0).Mirror();
    }

    ArmPose Pose(int side, Vector3 elbow, Vector3 hand) =>
        new(new(Shoulders * side, Height, 0), elbow + Vector3.UnitY * Height, hand + Vector3.UnitY * Height);
}
