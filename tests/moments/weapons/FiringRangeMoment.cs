namespace Moments;

/// <summary>The yard with dummies that mend themselves, and the range's own window in place of the HUD.</summary>
sealed class FiringRangeScene : BattleScene
{
    protected override async void Build(Node root)
    {
        base.Build(root);
        await root.NextFrame();
        var windows = root.Scope.Get<UiWindowsManager>();
        windows.Hide<UI.Battles.HudScreen>();
        windows.Show<FiringRangeWindow>();
        var dummies = new FiringRange(root.Scope).SpawnDummies(FiringRange.DummyOf(health: 20_000, canBeThrown: true));
        while (true)
        {
            await root.Wait(0.5f);
            foreach (var dummy in dummies)
                if (dummy is { IsAlive: true, Health: { } health } && health.CurrentValue < health.MaxValue / 2) health.ResetToMax();
        }
    }
}

/// <summary>Any weapon at any grade with any cards, on dummies that show what they take. Keys steer.</summary>
public sealed class FiringRangeMoment : YardMoment
{
    public override Scene FirstScene => new FiringRangeScene();

    public override void Play(Tester tester)
    {
        tester.Wait(1.5f);
        tester.Tap(tester.Find<Cell>(cell => cell.Name == "TwinStapler_Wpn"));
        tester.Tap("Cards");
        foreach (var card in new[] { "3_TwoForOne_QB", "6_Bouncy_QB" }) tester.Tap(tester.Find<Cell>(cell => cell.Name == card));
        tester.Snap("cards");
        tester.Tap("Cards");
        tester.Wait(2.2f);
    }
}
