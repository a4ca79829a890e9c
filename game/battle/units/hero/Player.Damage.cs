/*
 * Decides which blows reach the hero and carries it through death and revival. GetDamage refuses a
 * blow or stamps its time and frame before the base class handles it, and IsInvulnerable and
 * WasHitThisFrame read those stamps. SetDeath leaves the outcome open: Revive or ReviveSilently
 * brings the hero back, DeathNotRevive ends the run.
 */
namespace Battle;

// Being hit, falling, and getting up again.
partial class Player
{
    [Inject] readonly View view = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Haptics haptics = null!;
    /// <summary>
    /// Negative infinity makes the time since the last hit endless, so no protection applies before
    /// the first one.
    /// </summary>
    double lastGetDamageTime = double.NegativeInfinity;
    int lastHitFrame = -1;

    public bool WasHitThisFrame => lastHitFrame == Loop.FrameNumber;
    /// <summary>The run is lost for good.</summary>
    public bool IsDeadIncludeNotRevived { get; private set; }

    /// <summary>Also for a moment after each hit.</summary>
    public override bool IsInvulnerable =>
        base.IsInvulnerable || effectsHolder.Modified(
            ParamType.InvulnerabilityTimeAfterHit, globals.playerHurtInterval) > Loop.GameTime - lastGetDamageTime;

    public override bool GetDamage(in Blow blow)
    {
        // The first hit of a frame starts the protection, so a second blow in that frame passes
        // only with one of these flags.
        bool isUnavoidable = blow.DefinitelyTakeDamageIfAlive || blow.CanStillGetDamageIfSomebodyElseHitThisFrame && WasHitThisFrame;
        // Evasion is tried only if the hero is not invulnerable; death or a finished fight stops
        // even unavoidable blows.
        if (!IsAlive || !isUnavoidable && (IsInvulnerable || parameters.TryEvadeDamage()) || level.LevelScenario is { IsFightOver: true })
            return false;
        lastGetDamageTime = Loop.GameTime;
        lastHitFrame = Loop.FrameNumber;
        return base.GetDamage(blow);
    }

    public override void SetDeath(string? unitDamageTag, bool silently)
    {
        // No block is needed, as the mover ignores steering while the hero is not alive, and
        // reviving would not lift one.
        Mover.ResetForces(block: false);
        Publish(new PlayerStartDeathEvent());
    }

    public void Revive(float timeInvulnerability, float hpPercent)
    {
        view.Effects.Play("hero_revive", Position + Vector3.UnitY * 0.1f);
        ReviveSilently(timeInvulnerability, hpPercent);
    }

    public void ReviveSilently(float timeInvulnerability, float hpPercent)
    {
        Character.Animator.Revive();
        Character.CharacterEffectPlayer.Enable();
        Health!.Revive(hpPercent);
        SetInvulnerability(timeInvulnerability);
        // Comes after Health.Revive, or the run would keep the hit points from before it.
        SaveHealth();
    }

    public void DeathNotRevive()
    {
        // SetupCurrentWeapon reads this too, so a weapon taken up later stays disabled.
        IsDeadIncludeNotRevived = true;
        MainWeapon?.IsEnable = false;
        effectsHolder.Dispose();
        Get<LocationHealthBar>()!.Enabled = false;          // or else a player who gives up sees the hit points without gear
        Mover.ResetForces(block: true);
        sounds.Play("LossMix");
    }

    protected override void SetDeath(in Blow last) => SetDeath(last.UnitDamageTag, silently: false);

    protected override void OnTakeDamage(double count, double unclampedCount, in Blow blow)
    {
        base.OnTakeDamage(count, unclampedCount, blow);
        if (PlayerData.CharacterModel.Vibration is { } jolt) haptics.PlayEmphasis(jolt);
    }

    void SaveHealth() { if (!IsAtHome) run.health = Health!.CurrentValue; }
}
