/*
 * Supplies icon recipes for six lucky things in three grades, under the plain name and with
 * "_shiny" or "_grand" added. Plain holds the base drawings, and Icons wraps them in further
 * recipes, with Shiny adding the first star. Nothing is drawn until a caller invokes a recipe.
 */
using static Art.Pictures.Brush;
using static Art.Pictures.Ramp;

namespace Art.Pictures;

/// <summary>The six lucky things. The better ones glitter.</summary>
sealed class LuckyThingIcons : ArtSet
{
    public override Dictionary<string, Func<IconKit>> Icons
    {
        get
        {
            // Plain builds a new dictionary on every read, so the loop below walks a second one
            // while this one grows. Looping over icons itself would fail, because adding keys
            // breaks the enumeration. Six entries become eighteen.
            var icons = Plain;
            foreach (var (name, draw) in Plain)
            {
                // Calls draw() inside the lambda, so the star goes on a newly made kit and not on
                // one shared with the plain icon.
                icons[name + "_shiny"] = () => Shiny(draw());
                // Shiny's star plus two more makes three.
                icons[name + "_grand"] = () => Shiny(draw())
                    .Part(Star(112, 104, 22, 4, 0.4f), Gold, 2).Part(Star(14, 62, 13, 4, 0.4f), White, 1);
            }
            return icons;
        }
    }

    /// <summary>
    /// Adds its star after the thing is drawn, so it lies on top.
    /// </summary>
    static IconKit Shiny(IconKit thing) => thing.Part(Star(20, 22, 22, 4, 0.4f), Gold, 2);

    /// <summary>
    /// Shapes are layered in call order: the clock's white face, radius 33, must follow its red
    /// case, radius 46, or it would be hidden.
    /// </summary>
    static Dictionary<string, Func<IconKit>> Plain => new()
    {
        ["lucky_duck"] = () => new IconKit()
            .Part("M8 62 Q26 74 50 66 L96 62 Q118 78 108 98 Q98 114 60 114 Q12 114 8 62 Z", Gold, 8)
            .Part(Oval(54, 90, 22, 12, 12), Amber, 3)
            .Part(Oval(108, 48, 17, 9, 8), Red, 3).Part(Disc(78, 40, 27), Gold, 7).Flat(Disc(87, 35, 5), IconKit.Ink),

        ["lucky_clock"] = () => new IconKit()
            .Part(Poly(4, 34, 96, 48, 106, 32, 122, 22, 116), Iron, 2).Part(Poly(4, 94, 96, 80, 106, 96, 122, 106, 116), Iron, 2)
            .Part(Oval(30, 26, 22, 15, -38), Gold, 4).Part(Oval(98, 26, 22, 15, 38), Gold, 4)
            .Part(Disc(64, 68, 46), Red, 7).Part(Disc(64, 68, 33), White, -3)
            .Flat(Rect(60, 44, 8, 28, 4), IconKit.Ink).Flat(Poly(3, 62, 64, 68, 71, 50, 86, 45, 80), IconKit.Ink),

        ["lucky_globe"] = () => new IconKit()
            .Part(Disc(64, 54, 48), Blue, 7).Flat(Oval(64, 96, 48, 20), 0xFBFDFF).Flat(Poly(3, 64, 34, 84, 80, 44, 80), 0x128A8A)
            .Flat(Disc(92, 44, 4), 0xFBFDFF).Flat(Disc(76, 24, 4), 0xFBFDFF).Flat(Disc(34, 62, 4), 0xFBFDFF).Shine(Oval(40, 32, 7, 14, 40))
            .Part(Poly(5, 30, 92, 98, 92, 108, 120, 20, 120), Wood, 5),

        ["lucky_spoon"] = () => new IconKit().Turn(38)
            .Part(Poly(6, 58, 50, 70, 50, 75, 132, 53, 132), Steel, 4)
            .Part(Oval(64, 28, 26, 34), Steel, 6).Part(Oval(64, 28, 17, 24), White, -4),

        ["lucky_sock"] = () => new IconKit().Turn(10)
            .Part("M50 18 L98 18 L98 78 Q98 94 84 101 L46 118 Q22 122 20 104 Q20 92 32 86 L50 74 Z", Violet, 7)
            .Flat(Rect(40, 40, 70, 10, 0), 0xFFDE52).Flat(Rect(40, 58, 70, 10, 0), 0xFFDE52).Flat(Disc(24, 108, 20), 0x5FF0CF)
            .Part(Rect(45, 8, 58, 22, 7), White, 4),

        ["lucky_button"] = () => new IconKit()
            .Part(Disc(64, 64, 56), Teal, 8).Part(Disc(64, 64, 39), Teal, -4)
            .Flat(Disc(50, 50, 8), 0x0A4450).Flat(Disc(78, 50, 8), 0x0A4450).Flat(Disc(50, 78, 8), 0x0A4450).Flat(Disc(78, 78, 8), 0x0A4450)
            .Part(Poly(3, 47, 52, 52, 47, 81, 76, 76, 81), Gold, 1),
    };
}
