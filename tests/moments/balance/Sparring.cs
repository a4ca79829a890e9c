namespace Moments;

/// <summary>The hero of a fight, and what he has besides his main weapon.</summary>
public sealed record Fighter(string Name)
{
    public string Hero { get; init; } = "Penny_Hero";
    public int Stars { get; init; }
    /// <summary>Taken in the fight, in this order.</summary>
    public QuickBuff[] Cards { get; init; } = [];
    public (BoosterEffectData Booster, int Stacks)[] Boosters { get; init; } = [];
    /// <summary>Given every two seconds, as to a hero who keeps running.</summary>
    public BoosterEffectData[] RepeatedBoosters { get; init; } = [];
    /// <summary>
    /// Only his damage to a crowd is measured, because standing targets do not show how weapons differ in reach and breadth.
    /// </summary>
    public bool FightsOnlyACrowd { get; init; }
}

/// <summary>
/// Short fights in the yard that differ only in the fighter: chance is the same in each, as every yard begins with the same seed. A fight
/// gives figures, and more is better in all of them.
/// </summary>
public sealed partial class Sparring(Tester tester)
{
    const string OwnDamage = "sparring";
    /// <summary>The hero has so many times his usual health, or else he would not survive the whole fight.</summary>
    const int Sturdiness = 4;

    readonly Dictionary<string, double> figures = [];
    int bites;

    Battle.Player Hero => tester.Hero();
    FiringRange Range => new(tester.Get<Scope>());
    Enemy[] Foes => [.. tester.Game.Scenes.Root.FindAll<Enemy>().Where(foe => foe.IsAlive && foe.Fraction == Fraction.Enemy)];
    int Coins => tester.Get<GameResourcesModule>().Count("Coins_Res");

    public Dictionary<string, double> Fight(Fighter fighter)
    {
        Enter(fighter);
        figures.Clear();
        int coins = Coins;
        using var hits = tester.Game.Loop.Events.Listen<DamageReceiveEvent>(Note);
        using var heals = tester.Game.Loop.Events.Listen<HealReceiveEvent>(heal => Count("healing", heal.HealValue));
        // One by one, because the chance of a WeaponBooster grows each time that it is given, and not with the stacks.
        foreach (var (booster, stacks) in fighter.Boosters)
            for (int i = 0; i < stacks; i++) Give(booster);
        tester.TakeCards([.. fighter.Cards.Select(card => card.Id[..^"_QB".Length])]);
        tester.Wait(0.3f);
        if (fighter.FightsOnlyACrowd)
        {
            FightCrowd();
            return new(figures);
        }
        bool bringsCards = tester.Get<UiWindowsManager>().IsActive<ProgressionWindow>();
        Count("choices", bringsCards ? 1 : 0);
        if (bringsCards) return new(figures);       // the battle waits for them
        Endure(fighter);
        Shoot(fighter, "a row", () => { for (int i = 0; i < 5; i++) Range.SpawnDummy(0, 1.7f + 1.1f * i, sturdy); });
        Shoot(fighter, "a huddle", () => Range.SpawnDummies(sturdy));
        Rest();
        ShootFar();
        Fall();
        ReadOff();
        Count("coins", Coins - coins);
        return new(figures);
    }

    void Note(DamageReceiveEvent hit)
    {
        if (hit.SourceName == OwnDamage) return;
        if (hit.Owner is Enemy) Count("damage", hit.UnclampedDamage);
        else if (hit.Owner == Hero) bites++;
    }

    /// <summary>Begins a new run, with the hero at half of his health.</summary>
    void Enter(Fighter fighter)
    {
        tester.Do(() =>
        {
            var account = tester.Get<Scope>();
            account.Recruit(fighter.Hero);
            account.Get<SkinsProgressionState>().Data[fighter.Hero] = new() { Evolve = fighter.Stars };
            tester.Get<SceneLoader>().LoadSceneAfterBattle(new BattleScene());
        });
        tester.WaitForScene();
        tester.Do(() => tester.Get<UiWindowsManager>().Get<ExtraItemTurretChooseWindow>()?.Close());
        tester.HoldFire();
        tester.Wait(0.1f);
        // The activation point offers cards, and the fight would wait for a choice.
        tester.Do(() => tester.Get<Level>().Find<ActivationPoint>()!.Node.Active = false);
        Give(new ParamModificatorBoosterData
        {
            parameterType = ParamType.MaxHealth, modificationType = ModificatorType.Pct, value = Sturdiness - 1,
        });
        // Frames and fixed steps coincide every tenth of a second. Each fight begins at the same point of that cycle, or else it would go
        // another way.
        tester.WaitUntil(() => Math.Abs(tester.Game.Loop.GameTime % 0.1 - 0.05) < 0.005);
        tester.Do(() => Hero.Health!.SetHealth(Hero.Health.MaxValue / 2));
    }

    /// <summary>Figures that a fight would show only by luck, or that pay off between fights.</summary>
    void ReadOff()
    {
        var run = tester.Get<BattleRunData>();
        var weapon = Hero.Parameters.MainWeaponCharacteristics!;
        Count("luck", Hero.Parameters.GetCriticalChance(weapon) * (Hero.Parameters.GetCriticalHitMultiplier(weapon) - 1));
        Count("dodging", Hero.EffectsHolder.Modified(ParamType.EvadeChance, 0));
        Count("reach", Hero.PickUpRadius);
        Count("experience", Hero.Parameters.ExpModifier);
        Count("charges", tester.Get<SpecialWeapons>().Get(WeaponType.Ultimate)?.CurrentCharges ?? 0);
        Count("revives", run.freeRevives);
        Count("shuffles", run.freeReRollsCount);
    }

    void Give(BoosterEffectData booster) =>
        tester.Do(() => Hero.BoosterEffectsApplier.Process(Hero, booster, 1, Hero.UnitDamageTag));

    void Count(string figure, double more) => figures[figure] = figures.GetValueOrDefault(figure) + more;
}
