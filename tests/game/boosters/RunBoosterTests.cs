/*
 * Checks boosters that reach beyond a single hit: into the run, spawns, lent weapons and the next
 * stage. It_changes_the_run_and_ends works through the table `cases`, whose rows make a booster
 * and read one number from the test they are handed. The tests below follow orders of events that
 * a table cannot show, above all which weapon the hero holds after several have been lent, found
 * or used, and what a new stage takes over. `Run`, `Spawned`, `HasLentWeapon`, `Lent` and `Slap`
 * are shared by the rows and the tests.
 */
using Moments;

namespace Tests.Game.Boosters;

public sealed class RunBoosterTests : BoosterBench
{
    /// <summary>A number that it changes: as it is 0.5 s after two adds, and 4 s later.</summary>
    sealed record Case(Func<RunBoosterTests, BoosterEffectData> Booster, Func<RunBoosterTests, double> Read, double Soon, double Later);

    /// <summary>
    /// `Spawned` compares templates with this one, so the bench's own dummy is not counted.
    /// </summary>
    static readonly EnemyTemplate[] helpers = [FiringRange.DummyOf(10)];

    /// <summary>
    /// The table is static but the game belongs to one test, so the rows are functions that get the
    /// test. Some numbers add up over the two adds, as 2 * 3 spawns = 6, while others are renewed:
    /// three drops stay 3 and spawns over time come at 0, 1 and 2 s, not doubled. The weapon
    /// reaches its second stack by the second add, so it does 10 a shot and 30 in three.
    /// </summary>
    static readonly Cases<Case> cases = new()
    {
        ["extra lives"] = new(_ => new ExtraLifeBoosterData(), t => t.Run.freeRevives, 2, 2),
        ["free re-rolls"] = new(_ => new FreeReRollBoosterData { reRollsCount = 2 }, t => t.Run.freeReRollsCount, 4, 4),
        ["the second bonus level waits for the first card"] = new(
            _ => new LevelUpBoosterData(), t => t.Game.Get<ExperienceController>().CurrentLevel, 1, 1),
        ["resources"] = new(t => new ResourceBoosterData { resource = t.Coins },
            t => t.Game.Get<GameResourcesModule>().Count(t.Coins), 20, 200),
        ["drops"] = new(_ => new ResourceDropBoosterData { dropData = new(), tickCount = 3, tickDelay = 0.3f }, t => t.drops, 1, 3),
        ["pierce"] = new(_ => new PierceBoosterData { time = 1, weaponTag = "Spoon" },
            t => t.Hero.EffectsHolder.PierceEnabled(Spoon) ? 1 : 0, 1, 0),
        ["pierce for another weapon"] = new(
            _ => new PierceBoosterData { weaponTag = "Fork" }, t => t.Hero.EffectsHolder.PierceEnabled(Spoon) ? 1 : 0, 0, 0),
        ["double criticals"] = new(
            _ => new DoubleCriticalBoosterData { Time = 1 }, t => t.Hero.EffectsHolder.DoubleCriticalEnabled(Spoon) ? 1 : 0, 1, 0),
        ["no teleport"] = new(_ => new NoTeleportBoosterData { time = 1 }, t => t.Hero.EffectsHolder.TeleportEnabled ? 1 : 0, 0, 1),
        ["inverse controls"] = new(_ => new InverseControlBoosterData { Time = 1 }, t => t.WayOfRightKey(), -1, 1),
        ["the move bar"] = new(
            _ => new ChangePlayerMoveBarBoosterData { Amount = 0.4f }, t => t.Hero.Mover.MoveBarValue > 0.5f ? 1 : 0, 1, 0),
        ["all enemies, now and later"] = new(
            _ => new AllEnemiesBoosterData { forAllBoosters = [Mark] }, t => Marks(t.Dummy) + t.Run.forAllEnemyBoosters[0].Count, 4, 4),
        ["a spawn for each add"] = new(_ => new SpawnBoosterData { ToSpawn = helpers, Count = 3, RadiusToSpawn = 2 }, t => t.Spawned, 6, 6),
        ["no spawn point in reach"] = new(
            _ => new SpawnBoosterData { ToSpawn = helpers, Count = 3, RadiusToSpawn = 0.1f, SpawnMode = SpawnBoosterData.Mode.SpawnPoints },
            t => t.Spawned, 0, 0),
        ["the first open override spawns"] = new(
            _ => new SpawnEveryStageBoosterData
            {
                Count = 1, ToSpawnOverrides = [new() { Lock = Gate }, new() { List = helpers }, new()],
            }, t => t.Spawned, 2, 2),
        ["spawns over time"] = new(
            _ => new SpawnOverTimeBoosterData
            {
                enemiesToSpawn = helpers, enemyCount = 1, timeBetweenSpawns = 1, boosterDuration = 2.5f,
            }, t => t.Spawned, 1, 3),
        ["a weapon for three shots, at its second stack"] = new(
            _ => new AdditionalWeaponBoosterData
            {
                weaponCharacteristics = Slap(1), maxShotsCount = 3,
                perStackData = [new() { stackCount = 2, weaponCharacteristics = Slap(10) }],
            },
            t => 1000 - t.Dummy.Health!.CurrentValue, 10, 30),
        ["a weapon that wants another main weapon"] = new(
            _ => new AdditionalWeaponBoosterData
            {
                weaponCharacteristics = Slap(1), worksWithWeaponsWithTag = "Spoon",
            }, t => 1000 - t.Dummy.Health!.CurrentValue, 0, 0),
        ["a weapon that wants gadgets"] = new(
            _ => new AdditionalWeaponBoosterData
            {
                weaponCharacteristics = Slap(1), gadgetsCondition = new() { gadgetTag = "Tea", count = 1 },
            },
            t => 1000 - t.Dummy.Health!.CurrentValue, 0, 0),
        ["a lent weapon, for a time"] = new(t => t.Lent(TempWeaponBoosterData.DurationType.Time), t => t.HasLentWeapon ? 1 : 0, 1, 0),
        ["a lent weapon, for shots"] = new(t => t.Lent(TempWeaponBoosterData.DurationType.ShotsCount), t => t.HasLentWeapon ? 1 : 0, 1, 0),
    };

    /// <summary>
    /// Raised by the listener in It_changes_the_run_and_ends and read by the row "drops". The test
    /// framework makes a new object for each row, so it starts at 0.
    /// </summary>
    int drops;

    public static TheoryData<string> Names => cases.Names;

    BattleRunData Run => Game.Get<BattleRunData>();
    GameResourceBase Coins => Defined<GameResourceBase>("Coins_Res");
    int Spawned => Game.Get<EnemiesContainer>().GetAvailableEnemies.Count(enemy => enemy.Template == helpers[0]);
    /// <summary>
    /// This is the weapon that `Lent` and "LentBoomerangPlate_Boost" put into the hero's hands.
    /// </summary>
    bool HasLentWeapon => Hero.WeaponDataConfig.Id == "BoomerangPlate_Wpn";

    [Theory, MemberData(nameof(Names))]
    public void It_changes_the_run_and_ends(string name)
    {
        var (make, read, soon, later) = cases[name];
        // Listens before the first add, since a drop that came earlier would be missing from the
        // count.
        using var listening = Game.Host.Loop.Events.Listen<ResourceDropEvent>(_ => drops++);
        // Made once and given twice, so that the second add meets the same data. Two objects would
        // be two boosters.
        var booster = make(this);
        Give(Hero, booster);
        Give(Hero, booster);
        Wait(0.5f);
        Assert.Equal(soon, read(this));
        Wait(4);
        Assert.Equal(later, read(this));
    }

    [Fact]
    public void The_beam_of_a_card_ends_when_she_falls_and_comes_again_when_she_is_up()
    {
        Game.Tester.TakeCards("34_Laser");
        Game.Tester.WaitUntil(Beams);
        RunMoment.KnockOut(Game.Tester);
        // Checked without a Wait: the beam must be gone as soon as she is down, not some time
        // later.
        Assert.False(Beams());
        Game.Tester.Tap("GET UP");
        Game.Host.Input.Move = Vector2.UnitX;
        Game.Tester.WaitUntil(Beams);

        bool Beams() => Game.Get<Node>().FindAll<AttackStream>().Any(stream => stream.ActiveInTree);
    }

    [Fact]
    public void Impacts_spawn_up_to_a_limit_and_an_enemy_takes_along_those_who_got_its_boosters()
    {
        var onImpact = new SpawnOnImpactBoosterData { toSpawn = helpers, count = 1, maxSpawnCount = 2, cooldownTime = 0.3f };
        Give(Hero, onImpact);
        // Impacts come each 0.2 s against a pause of 0.3 s. The first spawns, the second falls
        // into the pause, the third spawns, and with two the limit is reached and the booster is
        // gone.
        for (int i = 0; i < 6; i++)
        {
            Tester.Do(() => Hero.UnitEventBus.PushMessage(new OnImpactMessage(Vector3.Zero, Spoon, false, CriticalType.None)));
            Wait(0.2f);
        }
        Assert.Equal((2, false), (Spawned, Holds(Hero, onImpact)));

        // Three marks tell the dummy's own two helpers from the two that the impacts left, as they
        // copy its marks.
        Give(Dummy, Mark, 3);
        Give(Dummy, new SpawnBoosterData
        {
            ToSpawn = helpers, Count = 2, CopyParamBoostersFromSpawner = true, shouldRemovedWhenEnemyRemoved = true,
        });
        Wait(1);
        Assert.Equal(2, Game.Get<EnemiesContainer>().GetAvailableEnemies.Count(enemy => enemy != Dummy && Marks(enemy) == 3));
        Hit(Dummy, 1000);
        Wait(2);
        // Four helpers stood there. The dummy takes its two along, and those of the impacts stay.
        Assert.Equal(2, Spawned);
    }

    [Fact]
    public void What_is_spawned_is_turned_its_own_way_only_when_asked_also_if_it_was_used_before()
    {
        var sign = new SceneObject { shape = "bolt", ownHeading = 90, behaviours = [new Fleeting { seconds = 0.5f }] };
        // The turned one comes first, so that a heading left over in a used body would show in the
        // second round.
        foreach (bool own in new[] { true, false })
        {
            Give(Hero, new SpawnBoosterData { ToSpawnObjects = [sign], CountObjects = 1, shouldSpawnWithOwnRotation = own });
            Wait(0.2f);
            var spawned = (Body)Hero.Parent!.FindAll<Fleeting>().Single().Node;
            // A heading of 90 degrees points along X, which gives 1; without it the body keeps
            // looking along its usual axis and X is 0.
            Assert.Equal(own ? 1 : 0, spawned.Forward.X, 0.01f);
            // Longer than the 0.5 s that the sign lives, so Single finds one body again in the
            // next round.
            Wait(1);
        }
    }

    [Fact]
    public void A_lent_special_weapon_is_used_once_and_the_worn_one_comes_back_with_its_charges()
    {
        Tester.Do(() => Game.Get<Scope>().Wear("Seltzer_Spc", Grade.Common));
        var weapons = Game.Get<SpecialWeapons>();
        // Remembered before the loan. The worn weapon must come back with its own count, which
        // ends one higher while Encore_Boost is held, and not with the count of the lent one.
        int charges = weapons.Get(WeaponType.Special)!.CurrentCharges;
        Give(Hero, Defined<BoosterEffectData>("Encore_Boost"));
        Give(Hero, new TempWeaponBoosterData
        {
            WeaponType = WeaponType.Special, Config = Defined<WeaponDataConfigBase>("PartyPopper_Spc"), ImmediateUse = true,
        });
        Assert.Equal("PartyPopper_Spc", Hero.WeaponDataConfig.Id);
        Tester.WaitUntil(() => !Hero.EffectsHolder.Effects.Any(effect => effect is TempWeaponBooster));
        // Asked for again after the loan, because the slot held another weapon in between.
        var back = weapons.Get(WeaponType.Special)!;
        Assert.Equal(("Riveter_Wpn", "Seltzer_Spc", charges + 1), (Hero.WeaponDataConfig.Id, back.Config.Id, back.CurrentCharges));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_lent_main_weapon_outlasts_a_special_one_and_does_not_end_it(bool lentFirst)
    {
        var lent = Defined<BoosterEffectData>("LentBoomerangPlate_Boost");
        // Both orders must end alike. Whichever comes first, the special weapon is in use at once,
        // and the lent main weapon is in hand and enabled when that has ended.
        if (lentFirst) Give(Hero, lent);
        Tester.Do(() => new FiringRange(Game.Get<Scope>()).Take("PartyPopper_Spc"));
        if (!lentFirst) Give(Hero, lent);
        Assert.True(Hero.IsUsingSpecialWeapon);
        Wait(3);
        Assert.True(HasLentWeapon && Hero.MainWeapon!.IsEnable);
    }

    [Fact]
    public void A_weapon_that_lies_in_a_stage_has_the_grade_worn_and_waits_for_the_end_of_a_special_one()
    {
        NewRun(account => account.Wear("Riveter_Wpn", Grade.Epic));
        var prize = new SceneObject
        {
            objects = [new() { name = "Body", what = new() }],
            behaviours = [new LocationWeapon { data = Defined<WeaponDataConfig>("HotSauce_Wpn"), keepsGrade = true }],
        };
        Tester.Do(() =>
        {
            new FiringRange(Game.Get<Scope>()).Take("PartyPopper_Spc");
            Game.Host.Scenes.Root.Add(prize.Create()).Position = Hero.Position;
        });
        Wait(0.1f);
        // The hero already stands on the prize, but the special weapon stays in use. The prize
        // goes into his hands only after it.
        Assert.True(Hero.IsUsingSpecialWeapon);
        Wait(3);
        // `keepsGrade` hands the worn grade on, so the found weapon is Epic like the Riveter.
        Assert.Equal(("HotSauce_Wpn", Grade.Epic), (Hero.WeaponDataConfig.Id, Hero.CurrentData.Grade));
    }

    [Theory]
    [InlineData(WeaponType.Main, "DoorKnocker_Wpn")]
    [InlineData(WeaponType.Ultimate, "Foghorn_Ult")]
    public void A_lent_weapon_that_locks_the_one_in_use_leaves_the_hero_armed(WeaponType type, string weapon)
    {
        var lent = new TempWeaponBoosterData
        {
            WeaponType = type, Config = Defined<WeaponDataConfigBase>(weapon), DurationValue = 60, LockOtherWeapons = true,
        };
        // The special weapon is in use when the loan locks it. A hero who merely lost it would
        // stand there with nothing enabled, so he must fall back to a main weapon, also when the
        // loan is an ultimate.
        Tester.Do(() => new FiringRange(Game.Get<Scope>()).Take("PartyPopper_Spc"));
        Give(Hero, lent);
        Wait(0.1f);
        Assert.Equal((WeaponType.Main, true), (Hero.CurrentWeaponType, Hero.MainWeapon!.IsEnable));
        Tester.Do(() => Hero.RemoveEffect(lent));
        Assert.Equal(("Riveter_Wpn", true), (Hero.WeaponDataConfig.Id, Hero.MainWeapon!.IsEnable));
    }

    [Fact]
    public void A_weapon_found_in_the_stage_comes_back_after_a_lent_and_a_special_one()
    {
        Tester.Do(() => new FiringRange(Game.Get<Scope>()).Take("HotSauce_Wpn"));
        Give(Hero, Lent(TempWeaponBoosterData.DurationType.Time));
        // Three weapons lie over the worn one by now. The loan of 2 s ends while or after the
        // special one is used, and what remains must be the found weapon, not the Riveter that was
        // worn at the start.
        Tester.Do(() => new FiringRange(Game.Get<Scope>()).Take("PartyPopper_Spc"));
        Wait(4);
        Assert.Equal("HotSauce_Wpn", Hero.WeaponDataConfig.Id);
    }

    [Fact]
    public void Of_hits_to_ignore_from_several_cards_each_hit_uses_one()
    {
        // Two objects, so two separate effects of three. Two hits leave 6 - 2 = 4; if each hit
        // used up one of each effect, only 2 would be left.
        for (int card = 0; card < 2; card++) Give(Hero, new IgnoreDamageReceiveBoosterData { ToIgnoreAttackCount = 3 });
        for (int hit = 0; hit < 2; hit++)
        {
            Hit(Hero, 50);
            // Lets the moment pass in which the hero is safe after a hit, or the second would not
            // count.
            Wait(1);
        }
        NextStage();
        Assert.Equal(4, Hero.CountOfDamageIgnores);
    }

    [Fact]
    public void Boosters_go_on_working_for_the_hero_of_the_next_stage()
    {
        Tester.TakeCards("10_Umbrella", "17_Skunk", "26_VoidAura");
        Give(Hero, new OnHitBoosterData { boosters = MarkHero });
        Give(Hero, new IgnoreDamageReceiveBoosterData { ToIgnoreAttackCount = 1 });
        Give(Hero, Defined<BoosterEffectData>("LentBoomerangPlate_Boost"));
        NextStage();
        // The hero's own weapon is silent, so what the new dummy loses comes from the cards. It is
        // spawned after the change of stage, and so are the blows, which leaves nothing over from
        // the stage before.
        Tester.HoldFire();
        var near = SpawnDummy(0, 2);
        Hit(Hero, 50);
        Wait(1);

        // even an ignored hit costs a shield one point
        Assert.Equal((199, 1, true), (Hero.Health!.ShieldsValue, Marks(Hero), HasLentWeapon));
        Assert.True(near.Health!.CurrentValue < 1000 && near.EffectsHolder.HasBoosterWithTag("Slow"));
        Assert.Equal(2, Hero.FindAll<BoosterVisual>().Count(visual => visual.Active));
    }

    /// <summary>
    /// A look that is played anew at each full count, such as the wave of a yawn, must not be played at the start of each later stage.
    /// </summary>
    [Theory]
    [InlineData(true, 1), InlineData(false, 0)]
    public void Only_a_look_that_stays_goes_on_into_the_next_stage(bool stays, int looks)
    {
        Give(Hero, new ByCounterDependentBoosterData
        {
            CounterValue = 1, ActivateEffectTemplate = Defined<BoosterVfx>("Yawn_Fx"), ShouldActivateEffectOnce = stays,
        });
        Wait(1.1f);
        // The look must have been played in both rows; otherwise the 0 after the change of stage
        // would prove nothing.
        Assert.Equal(1, Looks());
        NextStage();
        Assert.Equal(looks, Looks());

        int Looks() => Hero.FindAll<BoosterVisual>().Count(visual => visual.Active);
    }

    [Fact]
    public void What_a_full_move_bar_gave_is_not_announced_in_the_next_stage()
    {
        // Just short of full, so a tenth of a second of running fills the bar and gives its
        // boosters before anyone listens.
        Hero.Mover.MoveBarValue = 0.999f;
        Game.Host.Input.Move = Vector2.UnitX;
        Wait(0.1f);
        Game.Host.Input.Move = default;
        List<BoosterEffectData> announced = [];
        using var heard = Game.Host.Loop.Events.Listen<EffectTakenEvent>(e => announced.Add(e.BoosterEffect.Data));
        Give(Hero, Mark);
        NextStage();
        // The mark is announced when it is given and again in the next stage. What the bar gave
        // would stand here as a third entry.
        Assert.Equal([Mark, Mark], announced);
    }

    [Fact]
    public void A_pickup_is_there_only_while_its_lock_is_open()
    {
        var pickup = new SceneObject
        {
            objects = [new() { name = "Body", what = new() }],
            behaviours = [new Booster { boosterEffects = [Mark], activationLock = Gate }],
        };
        // Laid down while the gate is shut. Opening it later does not bring this pickup back, so
        // the hero gets nothing; the second one appears with the gate open and is taken.
        Game.Host.Scenes.Root.Add(pickup.Create()).Position = Hero.Position;
        Wait(0.1f);
        SetGate(true);
        Wait(0.1f);
        Assert.Equal(0, Marks(Hero));
        Game.Host.Scenes.Root.Add(pickup.Create()).Position = Hero.Position;
        Wait(0.1f);
        Assert.Equal(1, Marks(Hero));
    }

    [Fact]
    public void The_arena_gives_the_most_tries_that_are_open()
    {
        var locks = Game.Get<LocksResolver>();
        // A try count without a lock is open. The 10 stands behind the shut gate, so the most of 3
        // and 5 is left, and with nothing open the answer is 0.
        Assert.Equal(5, Most(new(null, 3), new(Gate, 10), new(null, 5)));
        Assert.Equal(0, Most(new TriesCountData(Gate, 10)));

        int Most(params TriesCountData[] tries) =>
            new ArenaRushConfig { EpisodeConfig = null!, GoldResource = null!, MaxTriesCountDataList = tries }.GetMaxTriesCount(locks);
    }

    /// <summary>
    /// One hit a second, so the loss of the dummy divided by the damage is the number of shots.
    /// </summary>
    static MeleeWeaponCharacteristic Slap(int damage) => new() { Damage = damage, AttackDelay = 1, AttackDistance = 5 };

    /// <summary>
    /// The 2 means seconds or shots, depending on `by`. Either is used up before the later reading
    /// of the table, as ImmediateUse starts the weapon at once.
    /// </summary>
    TempWeaponBoosterData Lent(TempWeaponBoosterData.DurationType by) =>
        new() { Config = Defined<WeaponDataConfigBase>("BoomerangPlate_Wpn"), TypeOfDuration = by, DurationValue = 2, ImmediateUse = true };

    float WayOfRightKey()
    {
        Game.Host.Input.Move = Vector2.UnitX;
        float way = Game.Get<InputProvider>().GetMoveDirection().X;
        // The key is released before returning, or the hero would run on through the rest of the
        // test.
        Game.Host.Input.Move = default;
        return way;
    }

    /// <summary>
    /// Records what OnRemove reports, so that a test can count the calls.
    /// </summary>
    sealed class WatchfulHolder(Scope scope) : BoosterEffectsHolder(null, scope)
    {
        public List<BoosterEffect> Removed { get; } = [];

        protected override void OnRemove(BoosterEffect effect) => Removed.Add(effect);
    }

    [Fact]
    public void A_holder_hears_once_of_an_effect_that_is_itself_taken_away()
    {
        using var holder = new WatchfulHolder(Hero.Scope);
        holder.AddEffect(Mark);
        // Taken away by its data, this first effect is not reported. The second is handed over
        // itself and reported once; removing it again does nothing.
        holder.Remove(Mark);
        var effect = holder.AddEffect(Mark)!;
        holder.Remove(effect);
        holder.Remove(effect);
        Assert.Equal([effect], holder.Removed);
    }
}
