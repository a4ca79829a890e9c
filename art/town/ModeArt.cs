/*
 * Supplies the battle modes with models, an effect, portraits and flat icons, all looked up by
 * name. The models come from builder methods, most of them shared prizes, and portraits refer to
 * models by their keys. Those strings tie the tables together, so a renamed key has to be changed
 * wherever it is used.
 */
using Art.Shapes;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The pictures of the battle modes' windows, and the prizes that stand and lie in their battles.</summary>
sealed class ModeArt : ArtSet
{
    /// <summary>
    /// The three entries with the luggage clips are those whose builders make the parts "body" and
    /// "lid"; the other prizes name no parts and get no clips. The soup bowl's clip moves "bowl",
    /// which has to match the part named in its builder.
    /// </summary>
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["prize_cup"] = new(Prizes.Cup, LostProperty.Clips),
        ["geode"] = new(Prizes.Geode, LostProperty.Clips),
        ["gold_luggage"] = new(Prizes.GoldLuggage, LostProperty.Clips),
        ["crystal_drop"] = new(Prizes.Crystal),
        ["key_drop"] = new(Prizes.Key),
        ["lucky_box"] = new(Prizes.LuckyBox),
        ["soup_bowl"] = new(SoupBowl, new() { ["idle"] = Joinery.Rising(1.6f, 1).Move("bowl", (0, 0, 0, 0), (0.8f, 0, 0.14f, 0)) }),
    };

    public override Dictionary<string, Effect> Effects => new()
    {
        ["soup_cold"] = new(new Spray(Dot.Puff, 0xFFF3DC, 0.34f, 0.9f)
        {
            Count = 9, Speed = 0.8f, Rise = 2.8f, Drag = 2, Within = 0.45f, Alpha = 0.85f,
        }),
    };

    /// <summary>
    /// The four icons portray shapes from the table above, by the same keys. The posters name
    /// shapes that are not in that table.
    /// </summary>
    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["mode_parcels"] = Poster("station_post_van"),
        ["mode_sports"] = Poster("station_podium"),
        ["mode_cleaning"] = Poster("station_broom"),
        ["mode_cellar"] = Poster("station_crystals"),
        ["prize_cup_icon"] = new Portrait("prize_cup"),
        ["geode_icon"] = new Portrait("geode"),
        ["gold_luggage_icon"] = new Portrait("gold_luggage"),
        ["lucky_box_icon"] = new Portrait("lucky_box", Pitch: 24),
    };

    /// <summary>
    /// In big_bin the turn is set after the bin, so that only the lid and its handle sit askew. In
    /// errand it is cleared again after the tilted loaf.
    /// </summary>
    public override Dictionary<string, Func<IconKit>> Icons => new()
    {
        ["feather_duster"] = () => new IconKit().Turn(35)
            .Part(Rect(57, 66, 14, 68, 7), Wood, 4).Part(Oval(40, 38, 16, 34, -26), Red, 5).Part(Oval(88, 38, 16, 34, 26), Red, 5)
            .Part(Oval(64, 30, 19, 40), Violet, 6).Part(Rect(48, 64, 32, 16, 6), Gold, 3),

        ["rubber_gloves"] = () => new IconKit().Turn(-8)
            .Part(Rect(34, 16, 17, 56, 8), Gold, 4).Part(Rect(52, 6, 17, 60, 8), Gold, 4).Part(Rect(70, 10, 17, 60, 8), Gold, 4)
            .Part(Rect(88, 24, 16, 50, 8), Gold, 4).Part(Oval(24, 70, 10, 24, -36), Gold, 4)
            .Part(Rect(33, 50, 71, 54, 16), Gold, 7).Part(Rect(32, 98, 74, 22, 8), Teal, 4),

        ["big_bin"] = () => new IconKit()
            .Part(Poly(8, 24, 42, 104, 42, 96, 120, 32, 120), Lime, 7)
            .Flat(Rect(42, 58, 7, 48, 3), 0x38A332).Flat(Rect(60, 58, 7, 48, 3), 0x38A332).Flat(Rect(78, 58, 7, 48, 3), 0x38A332)
            .Turn(-10).Part(Rect(50, 8, 30, 22, 8), Iron, 3).Part(Rect(16, 22, 98, 20, 9), Steel, 5),

        ["double_pay"] = () => new IconKit()
            .Part(Disc(44, 50, 38), Amber, 7).Part(Star(44, 51, 21), Gold, 3)
            .Part(Disc(82, 78, 40), Gold, 7).Part(Star(82, 79, 23), White, 3),

        ["medal_gold"] = () => Medal(Gold),
        ["medal_silver"] = () => Medal(Steel),
        ["medal_bronze"] = () => Medal(Wood),
        ["errand"] = () => new IconKit()
            .Part(Ring(64, 52, 42, 30), Wood, 4).Turn(16, 80, 50).Part(Rect(70, 22, 22, 54, 10), Amber, 5).Turn(0)
            .Part(Disc(46, 54, 19), Gold, 5).Part(Poly(8, 14, 62, 114, 62, 102, 118, 26, 118), Wood, 7)
            .Flat(Rect(28, 86, 72, 5, 2), 0x8C4820).Flat(Rect(32, 101, 64, 5, 2), 0x8C4820).Part(Rect(8, 58, 112, 18, 8), Red, 4),
        ["agenda_minutes"] = () => new IconKit()
            .Part(Rect(20, 16, 88, 104, 10), Wood, 6).Part(Rect(30, 28, 68, 82, 4), White, 2).Part(Rect(44, 8, 40, 24, 7), Steel, 3)
            .Part("M64 44 L88 52 Q88 88 64 100 Q40 88 40 52 Z", Blue, 4),
        ["agenda_biscuit"] = () => new IconKit()
            .Part(Star(64, 64, 58, 14, 0.88f, 5), Amber, 8).Part(Disc(64, 64, 22), Red, -3).Shine(Oval(58, 56, 7, 4, -30))
            .Flat(Disc(30, 62, 4), 0x8C4820).Flat(Disc(98, 66, 4), 0x8C4820)
            .Flat(Disc(66, 30, 4), 0x8C4820).Flat(Disc(62, 98, 4), 0x8C4820),
    };

    /// <summary>
    /// Keeps one angle and line width for the modes' posters, so that they look alike side by side.
    /// </summary>
    static Portrait Poster(string shape) => new(shape, Turn: 16, Pitch: 20) { Line = 0.5f };

    /// <summary>
    /// The ribbons come first, and their lower ends lie inside the disc of radius 48, which hides
    /// them. The same metal is used twice, with depths of opposite sign for rim and face.
    /// </summary>
    static IconKit Medal(Ramp metal) => new IconKit()
        .Part(Poly(3, 24, 4, 54, 4, 72, 44, 46, 52), Blue, 3).Part(Poly(3, 74, 4, 104, 4, 82, 52, 56, 44), Red, 3)
        .Part(Disc(64, 76, 48), metal, 6).Part(Disc(64, 76, 35), metal, -3);

    static void SoupBowl(ShapeKit kit)
    {
        kit.Footprint = 0.5f;
        // What follows belongs to this part, so soup, spoon and steam move along with the bowl.
        kit.Part("bowl");
        // The outline is pairs of radius and height, from the axis at the bottom out to the rim
        // and back to the axis, which closes the top. Raised by 0.2, the rim stands at 0.76.
        kit.Lathe(Joinery.Cherry, 14, (0, 0), (0.28f, 0), (0.3f, 0.1f), (0.52f, 0.3f), (0.6f, 0.56f), (0, 0.56f))
            .Fade(Joinery.CherryLight).At(0, 0.2f, 0);
        Fittings.Hoop(kit, Tints.White, 0.58f, 0.07f, 14).At(0, 0.77f, 0).Line(0.6f);
        // The soup lies at 0.78, just above the bowl's closed top at 0.76; any lower than that,
        // the top would hide it.
        Paving.Disc(kit, Joinery.Green, 0.54f, around: 14).Glow(0.3f).At(0, 0.78f, 0).Line(0);
        // The spoon starts at 0.75, a little under the soup, and leans out past the rim's radius
        // of 0.6.
        Joinery.Rod(kit, Joinery.Chrome, 0.06f, (0.15f, 0.75f, 0), (0.62f, 1.2f, -0.15f));
        Joinery.Puffs(kit, 0xF4F8E8, 0.13f, 0, 0.9f, 0, spacing: 0.22f);
    }
}
