namespace Art.Shapes;

/// <summary>Clips that are made to measure, so that each hero runs and greets in a way of their own.</summary>
static class CrewClips
{
    /// <summary>Two steps. Degrees of stride, of rolling sideways and of leaning forwards; the bounce in metres.</summary>
    public static Clip Run(float seconds, float stride, float bounce, float roll, float lean)
    {
        float quarter = seconds / 4;
        float half = seconds / 2;
        float threeQuarters = seconds * 3 / 4;
        return new Clip(seconds, loops: true)
            .Turn("legL", (0, -stride, 0, 0), (half, stride * 0.85f, 0, 0))
            .Turn("legR", (0, stride * 0.85f, 0, 0), (half, -stride, 0, 0))
            .Turn("shinL", (0, 8, 0, 0), (quarter, 10, 0, 0), (half, stride * 0.8f, 0, 0), (threeQuarters, stride * 1.6f, 0, 0))
            .Turn("shinR", (0, stride * 0.8f, 0, 0), (quarter, stride * 1.6f, 0, 0), (half, 8, 0, 0), (threeQuarters, 10, 0, 0))
            .Move("hips", (0, 0, bounce, 0), (quarter, 0, -bounce / 2, 0), (half, 0, bounce, 0), (threeQuarters, 0, -bounce / 2, 0))
            .Turn("hips", (quarter, 0, 0, roll), (threeQuarters, 0, 0, -roll))
            .Turn("body", (0, lean, 7, 0), (half, lean, -7, 0))
            .Turn("head", (quarter, -lean, 0, -roll), (threeQuarters, -lean, 0, roll))
            .Turn("arms", (quarter, -lean, 0, -roll * 0.7f), (threeQuarters, -lean, 0, roll * 0.7f))
            .Turn("bag", (0, -7, 0, 0), (quarter, 4, 0, 5), (half, -7, 0, 0), (threeQuarters, 4, 0, -5))
            .Turn("scarf", (0, 18, -12, 0), (quarter, 34, 0, 0), (half, 18, 12, 0), (threeQuarters, 34, 0, 0))
            .Turn("tail", (quarter * 1.5f, -8, 0, 6 + roll), (quarter * 3.5f, -8, 0, -6 - roll))
            .Event(seconds * 0.18f, "step").Event(seconds * 0.68f, "step");
    }

    public static Dictionary<string, Clip> Armed(Clip run, float breath) => new(HeroClips.Armed)
    {
        ["idle"] = HeroClips.Breathe(breath).Swing("arms", 2, phase: 0.2f),
        ["run"] = run,
        ["shoot"] = new Clip(0.22f)
            .Move("arms", (0.03f, 0, 0.01f, -0.12f, Ease.OutQuad))
            .Turn("arms", (0.03f, -8, 0, 0, Ease.OutQuad))
            .Turn("tail", (0.07f, 11, 0, 0)),
    };

    public static Dictionary<string, Clip> AtHome(Clip wave, float breath) => new()
    {
        ["idle"] = HeroClips.Stand(breath),
        ["wave"] = wave,
        ["cheer"] = HeroClips.Cheer,
    };

    /// <summary>The left arm goes up by so many degrees, and to and fro so many times.</summary>
    public static Clip Wave(float seconds, float raised, int times) => new Clip(seconds).Turn("armL",
        [.. Enumerable.Range(0, times * 2)
            .Select(beat => new Key(0.3f + (seconds - 0.6f) * beat / (times * 2), -16, 0, -raised - beat % 2 * 24))]);
}
