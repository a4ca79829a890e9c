/*
 * Plays an arena fight once, then takes several pictures of what it leaves on the screen, changing
 * one thing between them: the graphic quality, or a post-processing effect on the camera. In both
 * classes base.Play has to come first, as the settings and the camera are looked up in the game
 * after it.
 */
namespace Moments;

/// <summary>The same fight in each quality.</summary>
public sealed class QualitiesMoment() : ArenaMoment("WardGarden_Scene")
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        foreach (var quality in Enum.GetValues<GraphicQuality>())
        {
            tester.Get<IGameSettingsProvider>().Quality = quality;
            tester.Snap($"{quality}");
        }
    }
}

/// <summary>Full-screen effects for special occasions, one picture each.</summary>
public sealed class LensMoment() : ArenaMoment("WardGarden_Scene")
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        var camera = tester.Get<View>().Camera!;
        var usual = camera.settings;
        PostProcessBase[] effects =
        [
            new BlackWhitePostProcess { contrast = 1.2f },
            new ChromaticAbberationPostProcess { lateralShift = 1 },
            new DepthOfFieldPostProcess { focusDistance = 33, aperture = 0.25f, focalLength = 100, bladeCurvature = 0 },
            new MotionBlurPostProcess { iterations = 6, maxVelocity = 0.04f, intensity = 0.6f },
        ];
        foreach (var effect in effects)
        {
            // Built from the usual settings each time, not from the last ones, so that effects
            // don't pile up and each picture shows just one.
            camera.settings = usual with { postProcessing = [.. usual.postProcessing, effect] };
            // BlackWhitePostProcess gives a picture named BlackWhite.
            tester.Snap(effect.GetType().Name.Replace("PostProcess", ""));
        }
    }
}
