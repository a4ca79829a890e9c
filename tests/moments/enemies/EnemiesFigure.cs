namespace Moments;

/// <summary>A whole frame of the yard with a crowd that chases, leaps, spits and bites; and the dearest search for a jump's arc.</summary>
sealed class EnemiesFigure : Figure
{
    public override void Measure(string content)
    {
        foreach (int count in new[] { 0, 60, 150 })
            new YardMoment().Start(content, game =>
            {
                var tester = new Tester(game);
                tester.Wait();
                tester.Truce();
                tester.SpawnCrowd(count);
                var input = tester.Get<InputProvider>();
                var enemies = tester.Get<EnemiesContainer>().GetAvailableEnemies;
                int frame = 0;
                // Enemies that queue out of sight would be taken for stuck, and removed.
                foreach (var enemy in enemies) enemy.EnemyCharacteristics.AutoKillSettings.timeUntilKill = float.MaxValue;
                var (seconds, bytes) = FrameCost(game, () =>
                {
                    var (x, y) = MathF.SinCos(frame++ / 80f);
                    input.SetInput(x, y);
                    game.Frame(1 / 60f);
                    // Drawing would ask where the parts of each model are. Without a screen, this does.
                    for (int i = 0; i < enemies.Count; i++) enemies[i].Model.Point("body");
                });
                Print($"{enemies.Count} enemies with minds and animation", $"{seconds * 1000:0.00} ms and {bytes:0.#} bytes a frame");
                if (count == 150) MeasureArcSearch(tester);
            });
    }

    /// <summary>A jump into the crate: all forty arcs are tried, and each is flown almost to its end.</summary>
    static void MeasureArcSearch(Tester tester)
    {
        var colliders = tester.Get<Colliders>();
        var crate = new Vector3(-2.6f, 0, -4.6f);
        var jump = tester.Template("QueueJumper").aiData!.Nodes.Select(node => node.Data).OfType<JumpStateData>().Single();
        var (seconds, _) = Cost(times: 200, work: () => BallisticsUtils.FindBestVelocityXYZ(
            colliders, crate + Vector3.UnitZ * jump.maxJumpDistanceLimit, crate,
            jump.velocity, 9.81f, jump.overrideJumpSpeed ?? 1, jump.offsetForSafeArch,
            AttackLayers.DropCollisionLayer, out var _));
        Print("a failing arc search, of which a frame has one at most", $"{seconds * 1000:0.000} ms");
    }
}
