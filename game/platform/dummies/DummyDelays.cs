namespace Services;

/// <summary>Lets stand-ins be as slow as what they stand for. All delays are off until a tester switches them on.</summary>
public sealed class DummyDelays(Scope application, BuildMode build)
{
    public sealed class DelayTask(Scope application, int baseDelay)
    {
        int delay;

        public void Enable() => delay = baseDelay;
        public void Disable() => delay = 0;
        public Task Delay() => application.Delay(delay);
    }

    public DelayTask NetworkDelay { get; } = new(application, 1000);
    public DelayTask UserInputDelay { get; } = new(application, 2000);
    public DelayTask ServiceInitializeDelay { get; } = new(application, 100);

    /// <summary>The answers that wait for a tester; the console shows them.</summary>
    public List<DummyTaskResult.TaskResult> Pending { get; } = [];

    internal double Now => application.Loop.GameTime;

    DelayTask[] AllDealys => [NetworkDelay, UserInputDelay, ServiceInitializeDelay];

    public Task Network() => NetworkDelay.Delay();
    public Task UserInput() => UserInputDelay.Delay();
    public Task ServiceInitialize() => ServiceInitializeDelay.Delay();

    public void Enable() => Array.ForEach(AllDealys, delay => delay.Enable());
    public void Disable() => Array.ForEach(AllDealys, delay => delay.Disable());

    public void EnableDelaysInEditor()
    {
        if (build.IsDevelopment) Enable();
    }
}
