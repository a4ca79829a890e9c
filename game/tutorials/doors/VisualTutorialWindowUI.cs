namespace UI.VisualTutorials;

/// <summary>Presents a feature that has opened, and then flies its icon to where the player will find it.</summary>
public partial class VisualTutorialWindowUI : Window
{
    const float ModalFadeDuration = 0.5f, IconAppearDuration = 0.5f,
        HeaderAppearDuration = 0.5f, FeatureNameAppearDuration = 0.5f, CloseButtonAppearDuration = 0.5f;
    const float IconPunchPower = 0.3f, TextPunchPower = 0.14f;
    const float IconPathPullbackPower = 110, IconPullbackDuration = 0.25f,
        IconPullbackScale = 1.2f, IconMoveToTargetDuration = 0.3f, IconMoveToTargetScale = 0.4f;

    [Inject] readonly View world = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    ShowData data = null!;
    Sequence? sequence;
    bool flying;

    /// <summary>`TargetTransform`: an element, or a body of the world.</summary>
    public sealed record ShowData(string FeatureNameText, string? Icon, Node TargetTransform, Action SaveCallback, string DescriptionKey);

    public Task ShowingTutorialTask => DisplayTask;

    protected virtual float LandingScale => IconMoveToTargetScale;
    protected virtual bool RaysTurn => true;

    Vector2 Target => data.TargetTransform is Body body
        ? world.ToCanvas(body.WorldPosition) : ((Element)data.TargetTransform).CanvasPosition;

    public void SetParameters(ShowData showData) => data = showData;

    protected override void Awake()
    {
        closeButton.Clicked = screenButton.Clicked = HandleBackButton;
        if (RaysTurn) rays.Spin(8);
    }

    protected override void OnShow()
    {
        Setup();
        // Each part begins while the one before still swings, so that the player doesn't wait long for the name.
        sequence = this.Sequence()
            .Append(this.FadeTo(1, ModalFadeDuration))
            .CallAt(0.25f, () => sounds.Play("Unlock_Snd"))
            .Insert(0.25f, iconGroup.FadeTo(1, IconAppearDuration / 2)).Join(iconGroup.Punch(IconPunchPower, IconAppearDuration))
            .Insert(0.5f, header.FadeTo(1, HeaderAppearDuration)).Join(header.Punch(TextPunchPower, HeaderAppearDuration))
            .Insert(0.75f, featureName.FadeTo(1, FeatureNameAppearDuration))
            .Join(featureName.Punch(TextPunchPower, FeatureNameAppearDuration))
            .Insert(1, lowerPart.FadeTo(1, CloseButtonAppearDuration));
    }

    /// <summary>A tap that comes early shows the rest, so that nobody closes it unread.</summary>
    protected override void HandleBackButton()
    {
        if (flying) return;
        bool wasReadable = lowerPart.Alpha > 0;
        sequence?.Complete();
        if (wasReadable) AnimateAndClose();
    }

    protected override void HandleEnterKey() => HandleBackButton();
    protected override void OnClose() => data.SaveCallback();

    /// <summary>It stays for the glitter at the target, and takes no touches meanwhile.</summary>
    protected override Tween? Vanish()
    {
        iconGroup.Active = false;
        placementEffect.CanvasPosition = Target;
        sounds.Play("Equip_Snd");
        return this.Sequence().Call(() => placementEffect.Burst()).Wait(0.7f);
    }

    /// <summary>Also undoes a flight: the next door may come while the glitter of the last still falls.</summary>
    void Setup()
    {
        sequence?.Stop();
        icon.Active = data.Icon != null;
        icon.Art = data.Icon ?? icon.Art;
        featureName.Value = data.FeatureNameText;
        description.Say(data.DescriptionKey);
        iconGroup.Active = header.Active = featureName.Active = lowerPart.Active = shine.Active = true;
        flying = false;
        background.Alpha = 1;
        iconGroup.Position = default;
        iconGroup.Scale = Vector2.One;
        Alpha = iconGroup.Alpha = header.Alpha = featureName.Alpha = lowerPart.Alpha = 0;
    }

    void AnimateAndClose()
    {
        flying = true;
        header.Active = featureName.Active = lowerPart.Active = shine.Active = false;
        var start = iconGroup.CanvasPosition;
        var target = Target;
        var away = Vector2.Distance(start, target) < 0.00001f ? default : Vector2.Normalize(start - target);
        sequence = this.Sequence()
            .Append(background.FadeTo(0, ModalFadeDuration))
            .Insert(0, iconGroup.FlyTo(start + away * IconPathPullbackPower, IconPullbackDuration, Ease.OutCubic))
            .Join(iconGroup.ScaleTo(IconPullbackScale, IconPullbackDuration))
            .Insert(IconPullbackDuration, iconGroup.FlyTo(target, IconMoveToTargetDuration))
            .Join(iconGroup.ScaleTo(LandingScale, IconMoveToTargetDuration, Ease.InCubic));
        sequence.Then(Close);
    }
}
