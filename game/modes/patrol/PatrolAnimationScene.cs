/*
 * Plays an endless little scene in a preview: a foe runs in, the drone fires, the foe vanishes,
 * and a coin pops up and flies to the drone. The constructor builds the street and hands the drop
 * and the drone to the collectibles controller. Start is the only clock: it starts each movement
 * and then waits at least as long as that movement takes. A longer animation therefore needs a
 * longer wait, or two of them would write the same position at once.
 */
namespace UI.Patrol;

/// <summary>Tram 9 on its round: a Grumble comes running, the conductor's drone cheers it up and fetches what it leaves.</summary>
public sealed class PatrolAnimationScene : Box
{
    const float FoeFrom = 7.5f, FoeTo = 3.3f;

    readonly Preview preview = new(Looks.Day, height: 5.4f, pitch: 12) { Solid = false, Touchable = false, Line = 0 };
    readonly Body foe = new() { Heading = -70 };
    readonly DroneGunActivate gun = new();
    readonly PatrolCollectibleItemsController collectibles;

    public PatrolAnimationScene() : base(Skin.Well with { Top = 0x6FB8FF, Bottom = 0xFFE2B8, Line = Skin.Ink, LineWidth = 6, Radius = 12 })
    {
        this.With(preview.Fill(6));
        var street = preview.Stage.Add(new Body { Position = new(0, 0.55f, 0) });
        street.Add(new Model("tram_street"));
        street.Add(new Body { Position = new(-1.6f, 0, 0) }).Add(new Model("tram"));
        var drone = street.Add(new Body { Position = new(1.5f, 2.7f, 0.4f) });
        drone.Add(new Model("tram_drone"));
        drone.Add(gun);
        street.Add(foe).Add(new Model("snapper") { Motion = "run" });
        // The outer body stands where the foe's run ends, and the inner one is what moves. The
        // controller can thus throw the drop around its own zero point.
        var drop = street.Add(new Body { Position = new(FoeTo, 0, 0) }).Add(new Body { Scale = new(1.8f) });
        drop.Add(new Model("coin_drop"));
        collectibles = street.Add(new PatrolCollectibleItemsController(drop, drone, preview));
        street.Add(new RenderManagerController(street, preview.Rig));
    }

    protected override async void Start()
    {
        while (true)
        {
            foe.Active = true;
            // Not awaited, because the shot has to fall into the run. The waits of 1.2 and 0.8
            // seconds add up to its 2 seconds, so the foe disappears just as it arrives.
            _ = this.Animate(2, t => foe.Position = new(float.Lerp(FoeFrom, FoeTo, t), 0, 0));
            await Wait(1.2f);
            gun.GunFire();
            await Wait(0.8f);
            gun.GunIdle();
            foe.Active = false;
            preview.View.Effects.Play("farewell", foe.WorldPosition + Vector3.UnitY * 0.6f);
            collectibles.Drop();
            // Throw and bounce take 0.3 + 0.5 = 0.8 seconds, which leaves the coin lying for 0.3
            // before it is fetched.
            await Wait(1.1f);
            collectibles.CollectMove();
            await Wait(0.6f);
        }
    }
}

public sealed class DroneGunActivate : Component
{
    /// <summary>
    /// Needs a Model on the same node as this component. The motion stays until GunIdle sets the
    /// other one.
    /// </summary>
    public void GunFire() => Node.Get<Model>()!.Motion = "fire";
    public void GunIdle() => Node.Get<Model>()!.Motion = "idle";
}

/// <summary>Throws the one drop of the scene up, and has the drone fetch it.</summary>
public sealed class PatrolCollectibleItemsController(Body drop, Body drone, Preview preview) : Component
{
    const float ThrowHeight = 1.8f, RestHeight = 0.5f;

    readonly Vector3 dropPosition = drop.Position;

    public void Drop()
    {
        drop.Active = true;
        this.Sequence()
            .Append(this.Animate(0.3f, t => drop.Position = new(0, ThrowHeight * t, 0), Ease.OutCubic))
            .Append(this.Animate(0.5f, t => drop.Position = new(0, float.Lerp(ThrowHeight, RestHeight, t), 0), Ease.OutBounce));
    }

    public void CollectMove()
    {
        // Taken once, before the animation writes to the same property. Reading the position anew
        // in each step would add the way again and again.
        var from = drop.Position;
        // A distance in world space is added to a local position here. That fits only while the
        // parents of the drop are neither turned nor scaled; the drop's own scale doesn't matter.
        var way = drone.WorldPosition - drop.WorldPosition;
        this.Animate(0.3f, t => drop.Position = from + way * t, Ease.InSine).Then(Collect);
    }

    protected override void Awake() => drop.Active = false;

    void Collect()
    {
        drop.Active = false;
        drop.Position = dropPosition;
        preview.View.Effects.Play("coin_taken", drone.WorldPosition);
    }
}

/// <summary>Moves a scene to where its camera is, less `difference`. The height of the scene stays as it is.</summary>
public sealed class RenderManagerController(Body scene, Body camera, Vector2 difference = default) : Component
{
    /// <summary>
    /// Runs when the component is enabled, not in each frame, so a later move of the camera isn't
    /// followed. The Y of `difference` is taken off Z.
    /// </summary>
    protected override void OnEnable() =>
        scene.Position = new(camera.Position.X - difference.X, scene.Position.Y, camera.Position.Z - difference.Y);
}
