/*
 * Checks the arithmetic of damage, shields and maximum health, and the order in which listeners
 * hear of it. Some tests strike through `Hit`, which takes the hero's whole path with its ignore
 * counter and armor, and others call `Health.SetDamage` to leave that path out. The hero starts
 * with 1000 points and no armor, so shares turn into round numbers: a shield of 0.01 is 10 points.
 */
namespace Tests.Game.Units;

public class HealthTests : Yard
{
    [Fact]
    public void A_hit_meets_the_ignore_counter_then_armor_then_the_divisor()
    {
        Boost(ParamType.Armor, 10);
        Boost(ParamType.DamageReduceDelimiter, 1);
        var counted = new List<double>();
        // Records the damage that is left after the reductions, also when that is 0.
        Hero.UnitEventBus.Subscribe((in OnDamageReceiveMessage m) => counted.Add(m.Damage));
        Hero.CountOfDamageIgnores = 2;
        // Goes past the counter without using it up: (30 - 10) / 2 = 10. The divisor is 2 because
        // the boost of 1 is added to 1.
        Hit(30, certain: true, pastCounter: true);
        // The first two blows of 50 use up the counter and count 0. The third gives (50 - 10) / 2
        // = 20, and the 5 is swallowed by 10 armor, with 0 as the lower limit.
        foreach (int damage in new[] { 50, 50, 50, 5 }) Hit(damage, certain: true);
        Assert.Equal([10, 0, 0, 20, 0], counted);
        Hit(70, DamageType.Hidden, certain: true);
        // Hidden damage meets neither armor nor divisor: 1000 - 10 - 20 - 70 = 900.
        Assert.Equal(900, Health.CurrentValue);
    }

    /// <summary>
    /// The shield has 10 points. A blow of 0.3 still costs it 1, while of 12.9 it takes 10 and the
    /// remaining 2.9 costs only 2 hit points. With the shield ignored, the 12 goes straight to
    /// health.
    /// </summary>
    [Theory]
    [InlineData(0.3, false, 9, 1000)]
    [InlineData(12.9, false, 0, 998)]
    [InlineData(12, true, 10, 988)]
    public void A_shield_takes_at_least_one_point_and_lets_whole_points_through(
        double damage, bool ignoreShield, double shield, double left)
    {
        Health.AddShields(0.01f, unDeletable: false);
        Health.SetDamage(new(damage, "test", null) { IgnoreShield = ignoreShield });
        Assert.Equal((shield, left), (Health.ShieldsValue, Health.CurrentValue));
    }

    [Fact]
    public void A_last_blow_struck_by_a_listener_is_one_death()
    {
        int deaths = 0;
        Health.OnPreDeath += () => deaths++;
        // Strikes again from inside the notice of the first blow, so the death happens before the
        // outer call has ended. The check for `left > 0` ends the recursion.
        Health.OnValueChanged += (left, _, _) => { if (left > 0) Health.SetDamage(new(left, "test", null)); };
        Hit(10);
        Assert.Equal(1, deaths);
    }

    [Fact]
    public void An_undeletable_shield_comes_back_with_the_points_it_had()
    {
        Health.AddShields(0.12f, unDeletable: true);
        // Leaves 7 of 120 points, the number that must come back after the larger shield has gone.
        Hit(113);
        Health.AddShields(0.5f, unDeletable: false);
        Assert.Equal(500, Health.ShieldsValue);
        Health.RemoveShields(withUnDeletable: false);
        Assert.Equal((7, 120), (Health.ShieldsValue, Health.ShieldsMaxValue));
        // Half of the maximum of 120 is added to what is there: 7 + 60 = 67.
        Health.RestoreShields(0.5, false);
        Assert.Equal(67, Health.ShieldsValue);
        Health.RemoveShields(withUnDeletable: true);
        Assert.Equal((0, 0), (Health.ShieldsValue, Health.ShieldsMaxValue));
    }

    [Fact]
    public void A_last_hit_is_told_in_order_and_nothing_reaches_the_fallen()
    {
        var told = new List<string>();
        Health.AddShields(0.1f, unDeletable: false);
        Health.OnShieldsChanged += (_, _, _, _) => told.Add("shield");
        Health.OnTakeDamage += (count, unclamped, in _) => told.Add($"damage {count} of {unclamped}");
        Health.OnValueChanged += (current, _, _) => told.Add($"value {current}");
        Health.OnPreDeath += () => told.Add("pre-death");
        Health.OnStartDie += (in _) => told.Add("death");
        // The shield takes 100 of 1500, so 1400 arrive, of which only the 1000 remaining hit
        // points can be lost.
        Hit(1500);
        // Neither the blow nor the heal may add an entry to `told`, since the hero is already
        // dead.
        Health.SetDamage(new(5, "test", null));
        Health.SetHeal(5);
        Assert.Equal(["shield", "damage 1000 of 1400", "value 0", "pre-death", "death"], told);
    }

    /// <summary>
    /// A share is cut to whole points: 333 of 1000 is 432.9 of 1300, and 432 remain.
    /// </summary>
    [Theory]
    [InlineData(333, 300, 432)]
    [InlineData(1000, 300, 1300)]
    [InlineData(1, -300, 1)]        // not 0: that would be a death that nobody was told of
    public void Hit_points_keep_their_share_when_the_maximum_moves(double before, double change, double after)
    {
        Health.SetHealth(before);
        Boost(ParamType.MaxHealth, change);
        Assert.Equal((after, 1000 + change), (Health.CurrentValue, Health.MaxValue));
    }

    [Fact]
    public void A_statistic_stays_the_same_for_the_rest_of_the_frame()
    {
        double before = Hero.Parameters.Armor;
        // Added directly and not through `Boost`, which would wait a frame and hide the old value
        // that is checked next.
        Hero.AddEffect(new ParamModificatorBoosterData { parameterType = ParamType.Armor, value = 3 });
        Assert.Equal(before, Hero.Parameters.Armor);
        Wait();
        Assert.Equal(before + 3, Hero.Parameters.Armor);
    }
}
