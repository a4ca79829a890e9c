/*
 * Builds the dock's decoration once, in the constructor: the pieces around the origin first, then
 * a backdrop far down negative Z. Put turns each shape into a child body with a model, which the
 * caller may scale or extend. Drift then moves the ferry, clouds and gulls in each frame. No
 * collider is added here, so nothing in this code blocks the hero.
 */
using Engine.World;

namespace UI.Hub;

/// <summary>All of the dock that is only there to be looked at, from the planks to the sunset.</summary>
sealed class DockScenery : Body
{
    public DockScenery()
    {
        Put("deck", 0, 0, 0);
        Put("podium", 0, 0, 0).Scale = new(0.78f, 1, 0.78f);
        Put("mooring", 0, 0, -6);
        Put("garland", 0, 3.72f, -5.6f);
        Put("parcels", -1.75f, 0, -2.7f, 24).Scale = new(0.8f);
        Put("gull", -1.7f, 0.87f, -2.7f, 40).Scale = new(1.2f);

        var lantern = Put("lantern", 2.4f, 0, -3.6f, 180);
        var light = lantern.Add(new Body());
        light.Add(new Held(lantern.Get<Model>()!, "light"));
        light.Add(new PointLight(0xFFB04C, 5, 0.6f));
        light.Add(new Halo(0xFFA040, 1.2f, 0.45f));

        Put("sea", 0, 0, 0);
        Put("town", 0, -0.3f, -72).Scale = new(0.66f);
        var sun = Add(new Body { Position = new(-1, 4, -84) });
        sun.Add(new Halo(0xFFC88A, 22, 0.6f));
        sun.Add(new Halo(0xFFB890, 56, 0.2f, Dot.Rays) { Spin = 0.01f });

        // A negative speed moves it toward negative X: from 7 to -14 takes about 58 seconds, then
        // it reappears at 14.
        Put("ferry", 7, -1, -56, 4).Add(new Drift(speed: -0.36f, reach: 14));
        Put("cloud", -9, 11, -78).Add(new Drift(speed: 0.16f, reach: 22));
        Put("cloud", 9, 14.5f, -80).Add(new Drift(speed: 0.1f, reach: 22));
        Put("flying_gull", -3.4f, 3.2f, -30).Add(new Drift(speed: 0.8f, reach: 11, bob: 0.4f));
        Put("flying_gull", -6, 4.2f, -38).Add(new Drift(speed: 0.85f, reach: 12, bob: 0.5f));
        Put("flying_gull", 6, 7, -46).Add(new Drift(speed: -0.7f, reach: 13, bob: 0.6f));
    }

    /// <summary>
    /// The shape names both the body and its model; the turn is in degrees.
    /// </summary>
    Body Put(string shape, float x, float y, float z, float turn = 0)
    {
        var body = Add(new Body { Name = shape, Position = new(x, y, z), Heading = turn });
        body.Add(new Model(shape));
        return body;
    }

    /// <summary>Crosses the picture again and again. `reach`: how far from the middle it is out of sight; `bob`: how far it rises and sinks.</summary>
    sealed class Drift(float speed, float reach, float bob = 0) : BodyPart
    {
        /// <summary>
        /// Kept apart because Update overwrites Y; adding the bob to the current height would pile
        /// up.
        /// </summary>
        float height;

        protected override void Awake() => height = Body.Position.Y;

        protected override void Update(float dt)
        {
            // The remainder stays within plus or minus reach, so with a reach of 22, 22.1 becomes
            // -21.9 and the crossing starts over.
            float x = MathF.IEEERemainder(Body.Position.X + speed * dt, 2 * reach);
            // The bob follows X rather than time, one wave in about 9 metres, so the height jumps
            // at the wrap, which must therefore lie out of sight.
            Body.Position = new(x, height + bob * MathF.Sin(x * 0.7f), Body.Position.Z);
        }
    }
}
