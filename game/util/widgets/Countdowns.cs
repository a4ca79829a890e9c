namespace Util;

/// <summary>Counts whole seconds of game time down on its text, from the moment it is switched on.</summary>
public sealed class VellumTimer(int time) : Component
{
    float remainingTime;

    protected override void OnEnable() => remainingTime = time;

    protected override void Update(float dt)
    {
        ((Text)Node).Value = IntToStringCache.GetString(Math.Max(0, (int)MathF.Ceiling(remainingTime)));
        remainingTime -= Loop.Delta;
    }
}

/// <summary>Counts down behind what its text says, and then says that the bunker is open.</summary>
public sealed class TimerForBunker(int timeToOpen) : Component
{
    protected override async void Start()
    {
        var text = (Text)Node;
        var startText = text.Value;
        for (int left = timeToOpen - 2; left >= 0; left--)
        {
            text.Value = startText + left.Colorize(0xFFE200);
            await WaitGame(1);
        }
        text.Value = "BUNKER 7 \n OPEN".Colorize(0x008000);
    }
}
