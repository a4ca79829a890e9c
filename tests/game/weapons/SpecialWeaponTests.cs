/*
 * Each test carries a weapon, uses it, lets game time pass, and then reads the charges from its
 * controller and the weapon in hand from the hero. Carry has to come before Use, which names only
 * a weapon type and relies on the run data already holding a weapon of that type. Game state is
 * changed inside Tester.Do, and time moves on through Tester.Wait. The last two tests check the
 * definitions of weapons and the layout of the battle screen instead. xUnit builds a new instance
 * for each case, so charges and shot counts never pass from one test to another.
 */
using Moments;

namespace Tests.Game.Weapons;

public sealed class SpecialWeaponTests : IDisposable
{
    readonly TestGame game = new(new YardMoment());

    Battle.Player Hero => game.Get<Battle.Player>();
    SpecialWeapons Weapons => game.Get<SpecialWeapons>();

    public void Dispose() => game.Dispose();

    T Definition<T>(string id) where T : class => game.Get<DefinitionsProvider>().Get<T>(id);

    SpecialWeaponController Carry(string id)
    {
        var config = Definition<SpecialWeaponConfig>(id);
        return game.Get<BattleRunData>()
            .GetOrCreateController(config.EquipType.GetWeaponType(), Hero, config, config.ToUnStackableInventoryData(Grade.Common));
    }

    /// <summary>
    /// Do takes an action without a result, so the answer comes out through the captured local.
    /// False means that the use was refused.
    /// </summary>
    bool Use(WeaponType type)
    {
        bool used = false;
        game.Tester.Do(() => used = Weapons.Use(type));
        return used;
    }

    [Fact]
    public void A_use_takes_a_charge_and_the_hands_and_time_gives_the_charge_back()
    {
        var popper = Carry("PartyPopper_Spc");
        var finished = new List<int>();
        // The ultimate gets a charge so that its refusal below comes from the popper being in
        // hand, not from an empty horn.
        Carry("Foghorn_Ult").Reload(1, allowExtraCharges: false);
        game.Get<GlobalMessageBus>().Subscribe((in OnSpecialWeaponFinishUseMessage message) => finished.Add(message.ChargesLeft));
        Assert.True(Use(WeaponType.Special));
        Assert.Equal("PartyPopper_Spc", Hero.WeaponDataConfig.Id);
        // Both must be refused: the second is tried only when the first returns false, which is
        // the passing case.
        Assert.False(Use(WeaponType.Special) || Use(WeaponType.Ultimate));

        // Half the reload time is enough for the use to end, yet too short for the charge to
        // return, so one finish message and half the progress are expected.
        game.Tester.Wait(popper.Config.reloadValue / 2);
        Assert.Equal([popper.MaxCharges - 1], finished);
        Assert.Equal((1, WeaponType.Main, true), (popper.TotalShotsCount, Hero.CurrentWeaponType, Hero.MainWeapon!.IsEnable));
        Assert.Equal(0.5f, popper.NormalizedProgressToNextCharge, 0.01f);
        var locks = game.Get<LocksResolver>();
        Assert.True(locks.IsUnlocked(new BySpecialWeaponChargesCountLock { ChargesCount = popper.MaxCharges - 1 }));
        // One shot has been fired: that meets a first shot number of 1, but not an interval of 2.
        Assert.True(locks.IsUnlocked(new EveryNSpecialWeaponShootLock { FirstShotNumber = 1 }));
        Assert.False(locks.IsUnlocked(new EveryNSpecialWeaponShootLock { EveryShotNumber = 2 }));

        // The two waits add up to the whole reload time, with 0.1 seconds over so that frame steps
        // cannot leave it just short.
        game.Tester.Wait(popper.Config.reloadValue / 2 + 0.1f);
        Assert.True(popper.IsMaxCharges);
    }

    [Theory]
    [InlineData(" ", WeaponType.Special)]
    [InlineData("E", WeaponType.Ultimate)]
    [InlineData("q", WeaponType.Main)]
    public void A_key_draws_its_weapon(string typed, WeaponType drawn)
    {
        Carry("PartyPopper_Spc");
        // Without this charge the ultimate could not be drawn. The popper needs none, since it can
        // be used as soon as it is carried.
        Carry("Foghorn_Ult").Reload(1, allowExtraCharges: false);
        game.Host.Input.Typed = typed;
        // Time has to pass for frames to read the key. The "q" case shows that a key without a
        // weapon leaves the main one in hand.
        game.Tester.Wait(0.05f);
        Assert.Equal(drawn, Hero.CurrentWeaponType);
    }

    [Fact]
    public void Kills_fill_it_and_the_next_stage_finds_it_as_it_was_left()
    {
        var seltzer = Carry("Seltzer_Spc");
        var dummy = new Enemy(FiringRange.Dummy);
        // This weapon starts empty and is filled by kills, so the first use has to fail.
        Assert.False(Use(WeaponType.Special));
        game.Tester.Do(() =>
        {
            // Each round publishes a silent and a loud kill, of which just one may count. With a
            // reloadValue of 10 there are 15 rounds: 10 kills make the charge that is used below,
            // and 5 leave progress at 0.5. Were both counted, there would be 30. The exact 0.5
            // needs an even reloadValue, because an odd one rounds the rounds up.
            for (int i = 0; i < seltzer.Config.reloadValue * 1.5f; i++)
                foreach (bool silently in new[] { true, false }) Hero.Publish(new EnemyKilledEvent(dummy, null, null, silently));
        });
        Assert.True(Use(WeaponType.Special));

        // The scene changes straight after the use began, so the weapon is left while in hand. The
        // same controller must come back, no longer in use, with its progress kept.
        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new BattleScene()));
        game.Tester.WaitForScene();
        Assert.Same(seltzer, Weapons.Get(WeaponType.Special));
        Assert.Equal((false, 0, 0.5f), (seltzer.IsInUse, seltzer.CurrentCharges, seltzer.NormalizedProgressToNextCharge));

        var disc = game.Tester.Find<Picture>(picture => picture.Art == "charge_disc");
        // Read while there are no charges, as the darkness to compare with once there are some.
        float dark = disc.Alpha;
        seltzer.Reload(5, allowExtraCharges: true);
        Assert.True(Use(WeaponType.Special));
        // Long enough for the use to end and the main weapon to return; of the 5 charges given, 4
        // are left.
        game.Tester.Wait(4);
        Assert.True(disc.Alpha < dark);         // there is a charge under it
        Assert.Equal((4, WeaponType.Main), (seltzer.CurrentCharges, Hero.CurrentWeaponType));
    }

    [Fact]
    public void What_is_collected_beyond_one_refill_is_lost()
    {
        var popper = Definition<SpecialWeaponConfig>("PartyPopper_Spc");
        var coins = Definition<GameResourceBase>("Coins_Res");
        // Three charges and no delays let the weapon be emptied quickly, and a refill costs 10
        // coins. Characteristics, prefab and grade settings are borrowed from the popper.
        var config = new SpecialWeaponConfig
        {
            weaponCharacteristics = popper.weaponCharacteristics,
            weaponPrefab = popper.weaponPrefab, mightGradeSettingsConfig = popper.mightGradeSettingsConfig,
            chargesCount = 3, reloadType = ReloadType.ResCollect,
            reloadResourceToCollect = new(coins, 10), isFakeWeapon = true, startDelay = 0, exitDelay = 0,
        };
        // Carry looks a config up by id, which this one does not have in the definitions, so the
        // weapon type is given here directly.
        var controller = game.Get<BattleRunData>()
            .GetOrCreateController(WeaponType.Special, Hero, config, config.ToUnStackableInventoryData(Grade.Common));
        for (int i = 0; i < 3; i++)
        {
            Assert.True(Use(WeaponType.Special));
            game.Tester.Wait(0.1f);
        }
        // 25 coins would pay for two and a half refills. Only one is granted, and the other 15
        // coins leave no progress behind.
        game.Tester.Do(() => game.Get<GameResourcesModule>().Add(coins, 25));
        Assert.Equal((1, 0f, true), (controller.CurrentCharges, controller.NormalizedProgressToNextCharge, Hero.MainWeapon!.IsEnable));
    }

    [Fact]
    public void Every_weapon_has_every_grade_and_each_grade_hits_harder()
    {
        foreach (var weapon in game.Get<DefinitionsProvider>().GetAllOf<WeaponDataConfigBase>())
        {
            Assert.Equal(Enum.GetValues<Grade>().Length, weapon.PerGradeSettings.Count);
            var damages = weapon.PerGradeSettings.Select(settings => weapon.Characteristics(settings.grade))
                .Select(data => data.Damage + data.aoeDamage).ToList();
            // Sorting and dropping duplicates changes nothing only if the damages rise strictly:
            // 5, 7, 9 passes, while 5, 5, 7 and 5, 9, 7 fail. The settings must therefore be
            // listed from the weakest grade up.
            Assert.Equal(damages.Distinct().Order(), damages);
        }
    }

    [Fact]
    public void No_weapons_button_hides_an_arrow_to_what_is_off_the_screen()
    {
        Carry("PartyPopper_Spc");
        Carry("Foghorn_Ult");
        var arrow = game.Get<UiWindowsManager>().Show<PromptsContainer>().Get<IndicatorPrompt>();
        game.Tester.Do(() => arrow.Show(new(default)));
        foreach (bool leftHand in new[] { false, true })
        {
            game.Tester.Do(() => game.Get<IGameSettingsProvider>().IsLeftHand = leftHand);
            // Sixty bearings for each hand, 6 degrees apart.
            for (int degrees = 0; degrees < 360; degrees += 6)
            {
                arrow.WorldPosition = Hero.Position + 20 * Bearing.Along(degrees);
                // Lets the arrow follow its new target before its distance to the buttons is
                // measured, in canvas units.
                game.Tester.Wait(0.02f);
                foreach (var button in game.Host.Canvas.FindAll<UI.Battles.WeaponButton>())
                    Assert.True(Vector2.Distance(button.CanvasPosition, arrow.CanvasPosition) > 150, $"{degrees} degrees, {leftHand}");
            }
        }
    }
}
