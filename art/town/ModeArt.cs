using Art.Shapes;
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The pictures of the battle modes' windows, and the prizes that stand and lie in their battles.</summary>
sealed class ModeArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["prize_cup"] = new(Prizes.Cup, LostProperty.Clips),
        ["geode"] = new(Prizes.Geode, LostProperty.Clips),
        ["gold_luggage"] = new(Prizes.GoldLuggage, LostProperty.Clips),
        ["crystal_drop"] = new(Prizes.Crystal),
        ["key_drop"] = new(Prizes.Key),
        ["lucky_box"] = new(Prizes.LuckyBox),
    };

    public override Dictionary<string, Drawing> Pictures => new()
    {
        ["mode_parcels"] = Poster("station_post_van"),
        ["mode_sports"] = Poster("station_podium"),
        ["mode_cleaning"] = Poster("station_broom"),
        ["mode_cellar"] = Poster("station_crystals"),
        ["mode_dares"] = Poster("station_dares"),
        ["prize_cup_icon"] = new Portrait("prize_cup"),
        ["geode_icon"] = new Portrait("geode"),
        ["gold_luggage_icon"] = new Portrait("gold_luggage"),
        ["lucky_box_icon"] = new Portrait("lucky_box", Pitch: 24),
    };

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
    };

    static Portrait Poster(string shape) => new(shape, Turn: 16, Pitch: 20) { Line = 0.5f };
}
