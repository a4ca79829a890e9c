namespace Levels;

/// <summary>While its object is off the screen, an arrow at the edge points to it.</summary>
public sealed class TargetWithIndicator : SceneBehaviour
{
    /// <summary>It must be off the screen for so long, or the arrow would blink while it moves along the edge.</summary>
    const float OffScreenDelay = 0.25f;

    [Inject] readonly UiWindowsManager ui = null!;
    [Inject] readonly View view = null!;

    [Names(Asset.Picture)] public string? overrideIcon;
    /// <summary>Without one: grey for an enemy, green for anything else.</summary>
    public Tone? overrideBackground;
    public float indicatorScale = 1, iconScale = 1;
    public bool enableOnSpawn = true;

    IndicatorPrompt? prompt;
    float timeOutOfSight;

    /// <summary>The two reasons for pointing at an enemy: the hero aims at it, or few are left.</summary>
    public bool IsMarked { get; set => Enabled = (field = value) || IsAmongTheLast; }
    public bool IsAmongTheLast { get; set => Enabled = (field = value) || IsMarked; }

    protected override void Awake()
    {
        if (!enableOnSpawn) Enabled = false;
        if (Node is not Enemy enemy) return;
        if (enableOnSpawn) enemy.OnSpawn += _ => Enabled = true;
        enemy.OnDead += _ => IsMarked = IsAmongTheLast = false;
    }

    protected override void Update(float dt)
    {
        if (CameraUtils.IsVisibleByCamera(Body, view, 1)) HidePrompt();
        else if (prompt != null) prompt.WorldPosition = Position;
        else if ((timeOutOfSight += dt) >= OffScreenDelay) ShowPrompt();
    }

    void ShowPrompt()
    {
        prompt = ui.Show<PromptsContainer>().Get<IndicatorPrompt>();
        prompt.Show(new(Position, indicatorScale, iconScale, overrideIcon, overrideBackground ?? (Node is Enemy ? Tone.Grey : Tone.Green)));
    }

    protected override void OnDisable() => HidePrompt();

    void HidePrompt()
    {
        if (prompt.IsAlive()) prompt.Hide();
        prompt = null;
        timeOutOfSight = 0;
    }
}
