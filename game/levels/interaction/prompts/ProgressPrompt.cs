namespace UI.Prompts;

/// <summary>`point`: whose progress it shows.</summary>
public sealed record ProgressPromptParameters(Vector3 worldPosition, bool isExit = false, Owner? point = null)
    : PromptParametersBase(worldPosition);

/// <summary>A bar that fills while the hero stands by something. Unless that is an exit, two gears turn as it grows.</summary>
public sealed class ProgressPrompt : PromptBase<ProgressPromptParameters>
{
    const float BigGearSpeed = 180, SmallGearSpeed = -270;

    readonly Bar defaultBar, exitBar;
    readonly Element gears, bigGear, smallGear;
    Owner? point;
    float percent;
    bool growing;

    public ProgressPrompt() => this.Size(240, 44).With(
        defaultBar = Progress(Tone.Gold).Fill(),
        exitBar = Progress(Tone.Green).Fill(),
        gears = Stack().Size(96, 84).At(Left, -64, 6)
            .With(smallGear = Icon("gear", 48).At(TopRight), bigGear = Icon("gear", 72).At(BottomLeft)));

    /// <summary>It shows the progress of another point from now on.</summary>
    public event Action<Owner?>? OnPointChanged;

    public void UpdateProgressBar(float part)
    {
        growing = part > percent;
        defaultBar.Value = exitBar.Value = percent = part;
    }

    protected override void SetParameters(ProgressPromptParameters parameters)
    {
        exitBar.Active = parameters.isExit;
        defaultBar.Active = gears.Active = !parameters.isExit;
        bool isOther = point != parameters.point;
        point = parameters.point;
        if (isOther || !Active) UpdateProgressBar(0);
        if (isOther) OnPointChanged?.Invoke(point);
    }

    protected override void OnEnable() => bigGear.Turn = smallGear.Turn = 0;

    protected override void Update(float dt)
    {
        if (!growing) return;
        bigGear.Turn += BigGearSpeed * dt;
        smallGear.Turn += SmallGearSpeed * dt;
    }
}
