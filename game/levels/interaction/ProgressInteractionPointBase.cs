namespace Levels;

/// <summary>A point that fills while the hero stands in it, drains while she does not, and acts once each time it gets full.</summary>
public abstract class ProgressInteractionPointBase : InteractionPointBase
{
    public float activationTime = 1;
    /// <summary>How much faster it drains than it fills.</summary>
    public float regressionSpeed = 2;
    public bool hideOnlyWhenProgressIsZero = true;

    ProgressPrompt? prompt;
    float activeTime;
    bool armed;

    public virtual bool IsExit => false;

    /// <summary>The point must wait: it stays full, and acts when this is over.</summary>
    protected virtual bool MustWait => false;

    /// <summary>From 0 to 1.</summary>
    public float Progress => activeTime / activationTime;

    protected abstract void Activate();

    protected override void Update(float dt)
    {
        base.Update(dt);
        activeTime = Math.Clamp(activeTime + (IsActive ? 1 : -regressionSpeed) * dt, 0, activationTime);
        if (!armed) return;
        if (activeTime >= activationTime && !MustWait)
        {
            Disarm();
            Activate();
        }
        else if (activeTime <= 0 && !IsActive) Disarm();
        else prompt?.UpdateProgressBar(Progress);
    }

    protected override void OnDisable() => ResetProgress();

    protected override void Show()
    {
        armed = true;
        prompt ??= ui.Show<PromptsContainer>().Get<ProgressPrompt>();
        prompt.Show(new(PromptPosition, IsExit, this));
    }

    protected override void Hide()
    {
        if (!hideOnlyWhenProgressIsZero) Disarm();
    }

    protected void ResetProgress()
    {
        activeTime = 0;
        Disarm();
    }

    void Disarm()
    {
        if (prompt.IsAlive()) prompt.Hide();
        prompt = null;
        armed = false;
    }
}
