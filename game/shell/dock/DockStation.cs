namespace UI.Hub;

/// <summary>A feature's interaction point with all that is seen of it. The body itself lies on the doormat.</summary>
public sealed class DockStation : Body
{
    const float UnpackTime = 0.6f, CheckInterval = 0.5f;

    /// <summary>How far outside a station's ring the hero opens it. Less than the berth that a walk gives to other doormats.</summary>
    public const float Reach = 0.25f;

    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly HubAttention attention = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly View view = null!;

    readonly HubStation entry;
    readonly VisualTutorialGameObject? tutorial;
    readonly Body building, crate, doormat;
    readonly Node poi, newText;
    Ref<StationSign> sign;
    bool awaitsUnpacking, isFresh, wasInside;
    float secondsToCheck;

    public DockStation(DockSpot spot, HubStation entry)
    {
        Spot = spot;
        this.entry = entry;
        Name = spot.Id;
        Position = new(spot.mat.X, 0, spot.mat.Y);
        var offset = new Vector3(spot.at.X, 0, spot.at.Y) - Position;
        building = Add(new Body { Position = offset, Heading = spot.turn });
        Model = building.Add(new Body { Position = new(0, spot.y, 0), Scale = new(spot.size) }).Add(new Model(spot.shape));
        if (spot.box is { } box) building.Add(new Collider(Solid.Box(box.X, 2, box.Y).Standing(), Layers.Default));
        crate = Add(new Body { Position = offset, Heading = spot.turn, Active = false });
        crate.Add(new Model(spot.crate));
        crate.Add(new Collider(Solid.Box(1.8f, 2, 1.4f).Standing(), Layers.Default));
        doormat = Add(
            new Body { Scale = new(spot.radius, 1, spot.radius), Heading = float.RadiansToDegrees(MathF.Atan2(offset.X, offset.Z)) });
        doormat.Add(new Model("dock_mat"));

        poi = Add(new Body { Name = nameof(poi) });
        newText = Add(new Body { Name = nameof(newText) });
        Add(new NewNotify { poiImage = nameof(poi), newText = nameof(newText) });
        Point = Fit(entry.Make());
        if (entry.MakeSecond != null) Second = Fit(entry.MakeSecond());
        if (entry.TutorialId != null)
            tutorial = Add(new VisualTutorialGameObject(entry.TutorialId, building, spot.Icon, spot.TitleLocalizationKey));

        InteractionPointBase Fit(InteractionPointBase point)
        {
            bool hasPrompt = point is InteractionPointWithActivationOnApproach or BuyLockEnter;
            if (point is not EpisodeEnter) point.reach = Reach;         // that one draws a ring of its own
            point.countsHead = false;
            point.activateRadius = hasPrompt ? spot.promptRadius ?? spot.radius : spot.radius;
            point.promptDisplayPoint = offset + spot.sign;
            if (point is InteractionPointWithActivationOnApproach approached) approached.interactableRadius = spot.radius;
            return Add(point);
        }
    }

    public DockSpot Spot { get; }
    public InteractionPointBase Point { get; }
    public Model Model { get; }
    public string? DoorId => entry.TutorialId;

    /// <summary>Where the station itself stands, not its doormat.</summary>
    public Vector3 Place => building.WorldPosition;

    public bool IsOpen => tutorial?.IsShown != false;
    public bool IsInSight => IsOpen || crate.Active;
    public bool HasPoi => IsOpen && poi.Active;
    public bool IsNew => IsOpen ? newText.Active : awaitsUnpacking;

    /// <summary>Its mark stands for nothing but an advertisement.</summary>
    public bool HasOnlyAds => Point is OpenFullScreenInteractionPointBase { HasOnlyAds: true };
    public bool IsWorthAWalk => isFresh || IsNew || HasPoi && !HasOnlyAds || HasSomethingReady;

    /// <summary>Something is ready there, though no mark says so from afar.</summary>
    public bool HasSomethingReady => IsOpen && Point is OpenFullScreenInteractionPointBase { HasSomethingReady: true };
    public bool IsUnderfoot => HeroDistance < Spot.radius + Reach;

    /// <summary>She has stood on its doormat since she came to the dock.</summary>
    public bool WasVisited { get; private set; }

    /// <summary>Its doormat can be seen.</summary>
    public bool IsOnScreen => DockScreen.Shows(view, Position);

    /// <summary>Its crate says what it waits for.</summary>
    public bool IsLocked => !IsOpen && !awaitsUnpacking;
    public string LockKey => tutorial!.Lock.DescLocalizationKey;
    public Vector3 TextPlace => IsLocked ? Place + new Vector3(0, 2.4f, 0) : Position + new Vector3(0, 0, Spot.radius + 0.3f);
    public float HeroDistance => Point.DistanceTo(Point.Player.Position);

    InteractionPointBase? Second { get; }

    /// <summary>`hasGround`: its pier is built.</summary>
    public void Arrange(bool hasGround)
    {
        bool isOpen = IsOpen, isUnpacked = isOpen && !building.Active;
        Point.Enabled = isOpen;
        building.Active = isOpen;
        Second?.Enabled = isOpen;
        crate.Active = !isOpen && hasGround && Spot.box != null && tutorial!.ShowPreviewText;
        CheckUnlock();
        if (isUnpacked) Unpack();

        // what is approached has its own prompt
        bool hasSign = isOpen ? Point is not InteractionPointWithActivationOnApproach : crate.Active;
        var signParameters = hasSign
            ? new StationSignParameters(Position + Point.promptDisplayPoint, this, isOpen ? entry.MakeSign : null) : null;
        if (sign.Get?.Parameters == signParameters) return;       // another door has opened: this sign stays
        sign.Get?.Hide();
        sign = default;
        if (signParameters == null) return;
        sign = windows.Show<PromptsContainer>().Get<StationSign>();
        sign.Get!.Show(signParameters);
    }

    /// <summary>The doormat swells for a moment, to be noticed.</summary>
    public void Beckon() => this.Animate(0.9f, t =>
    {
        float size = Spot.radius * (1 + 0.3f * MathF.Abs(MathF.Sin(t * MathF.Tau)));
        doormat.Scale = new(size, 1, size);
    }, Ease.Linear);

    protected override void Update(float dt)
    {
        if ((secondsToCheck -= dt) <= 0) CheckUnlock();
        bool isInside = IsUnderfoot && !Point.isPassed;
        WasVisited |= isInside;
        if (isInside && !wasInside && tutorial != null) StepOn(tutorial);
        wasInside = isInside && (!awaitsUnpacking || attention.SeesDock);       // a window in front delays the unpacking
    }

    void CheckUnlock()
    {
        secondsToCheck = CheckInterval;
        bool isNew = crate.Active && tutorial!.IsNewUnlock;
        wasInside &= isNew == awaitsUnpacking;          // a doormat that appears under her feet counts as entered
        awaitsUnpacking = isNew;
        doormat.Active = (IsOpen || awaitsUnpacking) && Spot.at != Spot.mat;
    }

    void StepOn(VisualTutorialGameObject door)
    {
        if (IsOpen) Publish(new DoorEntered(door.Id));
        // The station was waiting to be introduced.
        else if (awaitsUnpacking && attention.SeesDock) _ = door.ShowTutorialWindow();
    }

    void Unpack()
    {
        isFresh = true;
        var modelBody = Model.Body;
        Grow(0);            // small already in its first frame
        this.Animate(UnpackTime, Grow, Ease.OutBack);
        view.Effects.Play("dock_chest_burst", Place + Vector3.UnitY);
        sounds.Play("Chest_Snd", Place);

        void Grow(float t) => modelBody.Scale = new(Spot.size * float.Lerp(0.3f, 1, t));
    }
}
