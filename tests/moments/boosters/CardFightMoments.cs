/*
 * The base class plays one script for all card fights: it takes the cards, then waits for each
 * sight in turn and takes a picture shortly after it. Derived classes supply the cards, the sights
 * and whether the hero shoots. Two subscriptions write the names of what has hit into one set,
 * which the waiting condition reads. PickupsMoment has a script of its own, in which the hero
 * walks into objects laid out before him.
 */
namespace Moments;

/// <summary>The hero holds some cards against Grumbles who keep coming. Pictures are taken when the cards have just acted.</summary>
public abstract class CardFightMoment(params string[] cards) : YardMoment
{
    /// <summary>The attacks or sources of damage whose next hit is worth a picture, and the seconds after it.</summary>
    protected abstract (string Source, float Later)[] Sights { get; }
    /// <summary>
    /// While this is false, Play holds the hero's own fire and leaves the fight to the cards.
    /// </summary>
    protected virtual bool Shoots => false;

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.HoldFire(!Shoots);
        tester.TakeCards(cards);
        var sourcesSeen = new HashSet<string?>();
        // Damage is known by its source's name and an impact by its weapon characteristic's id, so
        // a sight may name either. Both subscriptions end with Play, even when a wait fails.
        using var hits = tester.Game.Loop.Events.Listen<DamageReceiveEvent>(hit => sourcesSeen.Add(hit.SourceName));
        using var impacts = tester.Hero().UnitEventBus.Subscribe((in OnImpactMessage at) => sourcesSeen.Add(at.WeaponCharacteristic.Id));
        foreach (var (source, later) in Sights)
        {
            // Forgets what acted during the last picture, so that the next one shows a fresh hit.
            sourcesSeen.Clear();
            // A timeout is thrown again with the names that did arrive. That tells a sight with a
            // wrong name from cards that hit nothing at all.
            try
            {
                tester.WaitUntil(seconds: 30, what: source, condition: () =>
                {
                    tester.Hero().Health!.ResetToMax();         // he can be hit, for the cards that answer that
                    // KeepCrowd returns true in any case and stands first, so each check refills
                    // the crowd to nine before it looks for the source.
                    return tester.KeepCrowd(9) && sourcesSeen.Contains(source);
                });
            }
            catch (TimeoutException e) { throw new TimeoutException($"{e.Message}; what came: {string.Join(", ", sourcesSeen)}"); }
            tester.Wait(later);
            tester.Snap(source);
        }
        tester.Wait(0.6f);
    }

    /// <summary>A card taken as often as it can be.</summary>
    protected static string[] FullyStacked(string card) => [card, card, card, card];
}

public sealed class ThrownCardsMoment() : CardFightMoment("5_Grenade", "21_Molotov", "8_Shocker", "10_Umbrella")
{
    protected override (string, float)[] Sights => [("WoollyJumper_Boost", 0.12f), ("Popcorn1_Atk", 0.15f), ("DamageHub", 0.1f)];
}

public sealed class CloseCardsMoment() : CardFightMoment("17_Skunk", "20_Punch", "34_Laser", "22_Firestarter", "25_Blizard", "26_VoidAura")
{
    protected override bool Shoots => true;
    protected override (string, float)[] Sights => [("Torch1_Atk", 0.1f), ("Glove1_Atk", 0.09f), ("ExtraHotBurn_Boost", 0.1f)];
}

/// <summary>
/// Cards are taken in the order of the list, so the three evolved ones must stay behind the four
/// copies of each basic card.
/// </summary>
public sealed class GoldThrownCardsMoment()
    : CardFightMoment(
        [
            .. FullyStacked("5_Grenade"), .. FullyStacked("21_Molotov"), .. FullyStacked("34_Laser"),
            "5_GrenadeEvo", "21_MolotovEVO", "34_LaserEVOFreeze",
        ])
{
    protected override (string, float)[] Sights => [("PopcornFestival_Atk", 0.4f), ("IceLighthouse_Atk", 0.1f), ("DamageHub", 0.1f)];
}

public sealed class GoldCloseCardsMoment()
    : CardFightMoment([.. FullyStacked("17_Skunk"), "20_Punch", "17_SkunkEVO", "20_FirePunchEvo", "20_VenomPunchEvo", "26_VoidAuraEVO"])
{
    protected override (string, float)[] Sights =>
        [("Glove1_Atk", 0.1f), ("Fridge_Atk", 0.2f), ("Itch_Boost", 0.1f), ("OvenMittBurn_Boost", 0.1f)];
}

/// <summary>The three pick-ups, and the hero walking into two of them.</summary>
public sealed class PickupsMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var hero = tester.Hero();
        // Cocoa and parcel lie in one line with the hero, the tin 2 to the side, so a straight
        // walk meets just the first two.
        foreach (var (id, x, z) in new[] { ("Cocoa", 0f, -2f), ("MysteryParcel", 0, -4), ("FirstAidTin", 2, -3) })
            tester.Game.Scenes.Root.Add(tester.Get<DefinitionsProvider>().Get<Levels.SceneObject>(id + "_Pickup").Create()).Position =
                hero.Position + new System.Numerics.Vector3(x, 0, z);
        tester.Wait();
        tester.Snap("lying");
        tester.Game.Input.Move = new(0, 1);
        // The walk ends when the booster is among his effects, not after a set time.
        tester.WaitUntil(() => hero.EffectsHolder.Effects.Any(e => e is TempWeaponBooster));
        tester.Game.Input.Move = default;
        tester.Wait(0.2f);
    }
}
