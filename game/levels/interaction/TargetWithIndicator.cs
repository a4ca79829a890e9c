using Battle;
using Engine.World;
using UI.Prompts;

namespace Levels;

/// <summary>While its object is off the screen, an arrow at the edge points to it.</summary>
public sealed class TargetWithIndicator : SceneBehaviour
{
    [Inject] readonly UiWindowsManager ui = null!;
    [Inject] readonly View view = null!;

    [Names(Asset.Picture)] public string? overrideIcon;
    public float indicatorScale = 1, iconScale = 1;
    public bool enableOnSpawn = true;

    IndicatorPrompt? prompt;

    protected override void Awake()
    {
        if (!enableOnSpawn) Enabled = false;
        if (Node is not Enemy enemy) return;
        if (enableOnSpawn) enemy.OnSpawn += _ => Enabled = true;
        enemy.OnDead += _ => Enabled = false;
    }

    protected override void Update(float dt)
    {
        if (CameraUtils.IsVisibleByCamera(Body, view, 1)) HidePrompt();
        else if (prompt == null) (prompt = ui.Show<PromptsContainer>().Get<IndicatorPrompt>()).Show(new(Position, indicatorScale, iconScale, overrideIcon, Node is Enemy ? Tone.Grey : Tone.Green));
        else prompt.WorldPosition = Position;
    }

    protected override void OnDisable() => HidePrompt();

    void HidePrompt()
    {
        if (prompt.IsAlive()) prompt.Hide();
        prompt = null;
    }
}
