namespace Levels;

/// <summary>Each time it is switched on, it hides some objects for a while.</summary>
public sealed class EnableDelayMaker : SceneBehaviour
{
    [InScene] public string[] delayObjects = [];
    public float time;
    float remainingTime;
    bool wasShown;

    protected override void OnEnable()
    {
        remainingTime = time;
        wasShown = false;
        SetActive(delayObjects, false);
    }

    protected override void Update(float dt)
    {
        if (remainingTime >= 0) remainingTime -= dt;
        else if (!wasShown) SetActive(delayObjects, wasShown = true);
    }
}
