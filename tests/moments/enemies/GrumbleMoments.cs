/*
 * Stages fights with ordinary enemies, and pictures their typical attack. GrumbleMoment.Play
 * spawns the named kinds while the hero holds her fire, waits for HasBegun, lets Show film, and
 * then gives the fire free and keeps new enemies coming. Subclasses name the kinds, and override
 * HasBegun or Show where the attack starts in another state or takes longer. The barrel, the
 * parade and the crowd have a Play of their own.
 */
namespace Moments;

/// <summary>Grumbles of some kinds against the hero, who lets them have the first go. When all are beaten, more come.</summary>
public abstract class GrumbleMoment(params string[] kinds) : YardMoment
{
    /// <summary>What is worth seeing has begun.</summary>
    protected virtual bool HasBegun(Enemy first) => first.MainWeapon is { IsAttacking: true };

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.HoldFire();
        // ToArray makes the lazy query spawn all kinds; taking the first straight from it would
        // spawn just one. That first enemy is the one that HasBegun watches, so the order of the
        // names matters.
        var first = kinds.Select((kind, i) => tester.Spawn(kind, Column(i), -1 - i)).ToArray()[0];
        tester.WaitUntil(() => HasBegun(first), seconds: 15);
        Show(tester);
        tester.HoldFire(false);
        tester.Get<EnemiesContainer>().OnEnemyCountChanged += left =>
        {
            // The test for `left == 0` sits in the loop's condition, so nothing is spawned while
            // any enemy is left. The new ones come from farther off, at z = -6, after 1.5 seconds.
            for (int i = 0; left == 0 && i < kinds.Length; i++)
                tester.Get<EnemyFactory>().Spawn(tester.Template(kinds[i]), new(Column(i), 0, -6), delay: 1.5f);
        };
    }

    /// <summary>
    /// Five pictures 0.22 apart cover 1.1 seconds; slower attacks override this with longer gaps.
    /// </summary>
    protected virtual void Show(Tester tester) => tester.Film("attack", 5, 0.22f);

    /// <summary>
    /// Fans out from x = 1 to both sides by integer division: i = 0, 1, 2, 3, 4 gives 1, -1, 3, -3,
    /// 5.
    /// </summary>
    static float Column(int i) => (i + 1) / 2 * (i % 2 == 0 ? 2 : -2) + 1;
}

public sealed class FidgetMoment() : GrumbleMoment("Fidget", "Fidget", "Fidget", "Fidget", "Fidget");

public sealed class SnapperMoment() : GrumbleMoment("Snapper", "Snapper", "Snapper");

public sealed class BackchatMoment() : GrumbleMoment("Backchat", "Backchat");

public sealed class TantrumMoment() : GrumbleMoment("Tantrum", "Tantrum")
{
    protected override bool HasBegun(Enemy first) => first.CurrentState is PreparingAttackAIState;
}

public sealed class HuffMoment() : GrumbleMoment("Huff");

public sealed class QueueJumperMoment() : GrumbleMoment("QueueJumper", "QueueJumper")
{
    protected override bool HasBegun(Enemy first) => first.CurrentState is JumpState;
}

public sealed class SulkMoment() : GrumbleMoment("Sulk", "Sulk")
{
    protected override void Show(Tester tester) => tester.Film("attack", 5, 0.38f);
}

public sealed class FusspotMoment() : GrumbleMoment("Fusspot")
{
    protected override bool HasBegun(Enemy first) => first.CurrentState is PlayAnimationState;
    protected override void Show(Tester tester) => tester.Film("call", 5, 0.4f);
}

public sealed class ExcuseMoment() : GrumbleMoment("Excuse", "Excuse")
{
    protected override bool HasBegun(Enemy first) => first.CurrentState is TeleportAIState;
    protected override void Show(Tester tester) => tester.Film("vanish", 5, 0.3f);
}

/// <summary>
/// The Whinge has to come first, since its healing is what is waited for; the Huff is there as
/// company.
/// </summary>
public sealed class WhingeMoment() : GrumbleMoment("Whinge", "Huff")
{
    protected override bool HasBegun(Enemy first) => first.CurrentState is HealAIState;
}

/// <summary>A barrel goes off among Grumbles and luggage.</summary>
public sealed class FizzBarrelMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var barrel = tester.Spawn("FizzBarrel", 0, 1);
        tester.Spawn("LostLuggage", 1.6f, 0.2f);
        tester.Spawn("Snapper", -1, -1);
        tester.Wait(0.6f);
        tester.Snap("before");
        // The hero is free to shoot here, and the barrel's end is waited for, not forced.
        tester.WaitUntil(() => barrel.IsBeaten);
        tester.Wait(0.1f);
    }
}

/// <summary>All kinds that walk about, but for the bosses, side by side and without minds.</summary>
public sealed class GrumbleParadeMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Truce();
        // Enemies without AI data and those of another fraction are left out along with the
        // bosses.
        var kinds = tester.Get<DefinitionsProvider>().GetAllOf<EnemyTemplate>().Where(foe =>
            foe is { aiData: not null, enemyData: { Fraction: Fraction.Enemy, Tag: not EnemyTag.Boss } });
        // Spawn adds `_Enemy` again, so the suffix is cut from the id. Rows hold four, 2.4 apart:
        // i = 5 lands at x = (1 - 1.5) * 2.1 = -1.05 and z = 2.8 - 2.4 = 0.4.
        foreach (var (i, foe) in kinds.Index())
            tester.Spawn(foe.Id[..^"_Enemy".Length], (i % 4 - 1.5f) * 2.1f, 2.8f - i / 4 * 2.4f, mind: new());
        tester.Wait(1.6f);
    }
}

/// <summary>150 at once. Nothing hurts the hero.</summary>
public sealed class CrowdMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        // Not a Truce: the hero takes no damage but goes on shooting.
        tester.Hero().Health!.CanIgnoreDamage = true;
        tester.SpawnCrowd(150);
        tester.Wait(3);
    }
}

public sealed class KnowItAllMoment() : GrumbleMoment("KnowItAll", "Snapper", "Snapper");

public sealed class GrudgeMoment() : GrumbleMoment("Grudge");

public sealed class GossipMoment() : GrumbleMoment("Gossip", "Gossip");

public sealed class RedTapeMoment() : GrumbleMoment("RedTape", "RedTape")
{
    /// <summary>
    /// Filming starts while the attack is still being prepared, and three pictures 0.7 apart follow
    /// it for 2.1 seconds.
    /// </summary>
    protected override bool HasBegun(Enemy first) => first.CurrentState is PreparingAttackAIState;
    protected override void Show(Tester tester) => tester.Film("beam", 3, 0.7f);
}
