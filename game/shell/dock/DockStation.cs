using Engine.Physics;
using Engine.World;
using Levels;
using Meta.VisualTutorials;
using UI.Prompts;

namespace UI.Hub;

/// <summary>A feature's interaction point with all that is seen of it. The body itself lies on the doormat.</summary>
public sealed class DockStation : Body
{
    [Inject] readonly UiWindowsManager windows = null!;

    readonly HubStation entry;
    readonly InteractionPointBase point;
    readonly VisualTutorialGameObject? tutorial;
    readonly Body building, crate, doormat;
    readonly Node poi, newText;
    Ref<StationSign> sign;

    public DockStation(DockSpot spot, HubStation entry)
    {
        (Spot, this.entry, Name, Position) = (spot, entry, spot.Id, new(spot.mat.X, 0, spot.mat.Y));
        var offset = new Vector3(spot.at.X, 0, spot.at.Y) - Position;
        building = Add(new Body { Position = offset, Heading = spot.turn });
        Model = building.Add(new Body { Position = new(0, spot.y, 0), Scale = new(spot.size) }).Add(new Model(spot.shape));
        if (spot.box is { } box) building.Add(new Collider(Solid.Box(box.X, 2, box.Y).Standing(), Layers.Default));
        crate = Add(new Body { Position = offset, Heading = spot.turn });
        crate.Add(new Model("dock_crated"));
        crate.Add(new Collider(Solid.Box(1.8f, 2, 1.4f).Standing(), Layers.Default));
        doormat = Add(new Body { Scale = new(spot.radius, 1, spot.radius), Heading = float.RadiansToDegrees(MathF.Atan2(offset.X, offset.Z)) });
        doormat.Add(new Model("dock_mat"));

        (poi, newText) = (Add(new Body { Name = nameof(poi) }), Add(new Body { Name = nameof(newText) }));
        Add(new NewNotify { poiImage = nameof(poi), newText = nameof(newText) });
        point = Add(entry.Make());
        (point.activateRadius, point.promptDisplayPoint) = (spot.promptRadius ?? spot.radius, offset + spot.sign);
        if (point is InteractionPointWithActivationOnApproach approached) approached.interactableRadius = spot.radius;
        if (entry.TutorialId != null) tutorial = Add(new VisualTutorialGameObject(entry.TutorialId, building, spot.shape + "_icon", spot.TitleLocalizationKey));
    }

    public DockSpot Spot { get; }
    public Model Model { get; }

    public bool IsOpen => tutorial?.IsShown != false;
    public bool HasPoi => IsOpen && poi.Active;
    public bool IsNew => IsOpen && newText.Active;

    /// <summary>Its name, or what it waits for.</summary>
    public string TextKey => IsOpen ? Spot.TitleLocalizationKey : tutorial!.Lock.DescLocalizationKey;
    public Vector3 TextPlace => IsOpen ? Position + new Vector3(0, 0, Spot.radius + 0.3f) : crate.WorldPosition + new Vector3(0, 2.8f, 0);
    public float HeroDistance => point.DistanceTo(point.Player.Position);

    /// <summary>`hasGround`: its pier is built.</summary>
    public void Arrange(bool hasGround)
    {
        bool isOpen = IsOpen;
        (point.Enabled, building.Active, doormat.Active) = (isOpen, isOpen, isOpen && Spot.at != Spot.mat);
        crate.Active = !isOpen && hasGround && Spot.box != null;

        sign.Get?.Hide();
        sign = default;
        if (isOpen ? Spot.promptRadius != null : !crate.Active) return;        // what is approached has a prompt of its own
        sign = windows.Show<PromptsContainer>().Get<StationSign>();
        sign.Get!.Show(new(Position + point.promptDisplayPoint, this, entry.MakeSign));
    }
}
