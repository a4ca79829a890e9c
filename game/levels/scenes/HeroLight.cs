namespace Levels;

/// <summary>In the dark: a warm light above the hero, and a cone where she looks.</summary>
sealed class HeroLight(Body hero) : BodyPart
{
    protected override void Awake()
    {
        Body.Add(new Body { Position = new(0, 3.4f, 0.6f) }).Add(new PointLight(0xFFE2B0, 7, 0.75f));
        Body.Add(new Body { Position = new(0, 2.2f, 0.3f), Forward = new(0, -0.38f, 1) })
            .Add(new SpotLight(0xFFE8B8, 14, 1.1f) { Inner = 36, Outer = 62 });
    }

    protected override void LateUpdate(float dt)
    {
        Body.Position = hero.ShownPosition;
        Body.Face(hero.Forward, 420 * dt);
    }
}
