/*
 * Checks where boosters meet worn gear, lent weapons and the display. The tests equip or lend
 * something, then count effects, marks, weapon buttons or icons before and after it is taken away.
 * Changes to the hero's gear and removals go through `Tester.Do`, and a short Wait lets the canvas
 * follow before icons or buttons are counted.
 */
using Moments;

namespace Tests.Game.Boosters;

public sealed class GearAndCardTests : BoosterBench
{
    [Theory]
    [InlineData(Grade.Common, 0.32)]
    [InlineData(Grade.Epic, 0.44)]
    public void The_umbrella_adds_to_the_cushion_also_when_that_is_used_up(Grade grade, double share)
    {
        Tester.Do(() =>
        {
            // Wearing the cushion and holding its booster are set up separately here, and the id
            // of the booster is built from the grade, as in "SofaCushionEpic_Boost".
            var cushion = Game.Get<GameResourcesModule>().AddUnStackable("SofaCushion_Gad", 1, grade)[0];
            Game.Get<EquipmentModule>().Equip(EquipType.ArmorGadget, cushion.Guid);
            Hero.AddEffect(Defined<BoosterEffectData>($"SofaCushion{grade}_Boost"));
        });
        Hit(Hero, 300);
        Tester.TakeCards("10_Umbrella");
        Wait();
        // Compares the most that the shield can hold, not what is left of it, because the blow has
        // already used up the cushion. The card must add its share to that of the cushion and not
        // replace it.
        Assert.Equal(share * Hero.Health!.MaxValue, Hero.Health.ShieldsMaxValue, 1.0);
    }

    [Fact]
    public void A_lent_weapon_takes_its_boosters_along_when_it_leaves_an_empty_slot()
    {
        Tester.Do(() => Game.Get<Meta.SlotsUpgradeSystem.SlotsUpgradeState>().levelsBySlot[EquipType.SpecialWeapon] = 3);
        var lent = new TempWeaponBoosterData { WeaponType = WeaponType.Special, Config = Defined<WeaponDataConfigBase>("PartyPopper_Spc") };
        int before = Hero.EffectsHolder.Effects.Count();
        Give(Hero, lent);
        // One more effect would be the loan alone. More than one shows that the weapon has brought
        // boosters of its own, and these must be gone too when the count is back at `before`.
        Assert.True(Hero.EffectsHolder.Effects.Count() > before + 1);
        Tester.Do(() => Hero.RemoveEffect(lent));
        Assert.Equal(before, Hero.EffectsHolder.Effects.Count());
    }

    [Fact]
    public void A_mystery_parcel_never_lends_the_weapon_that_is_worn()
    {
        NewRun(account => account.Wear("JamLobber_Wpn", Grade.Common));
        var lent = new HashSet<string>();
        using var listening = Game.Host.Loop.Events.Listen<EffectTakenEvent>(taken => lent.Add(taken.BoosterEffect.Data.Id));
        // A single draw would prove little, so forty parcels are laid at the hero's feet. The set
        // keeps each id once, and the worn weapon would show up as a second one.
        for (int i = 0; i < 40; i++)
            Tester.Do(() =>
                Game.Host.Scenes.Root.Add(Defined<Levels.SceneObject>("MysteryParcel_Pickup").Create()).Position = Hero.Position);
        Wait(1);
        Assert.Equal(["LentBoomerangPlate_Boost"], lent);
    }

    [Fact]
    public void A_lent_weapon_that_locks_the_others_hides_their_buttons_while_it_lasts()
    {
        NewRun(account => account.Wear("Seltzer_Spc", Grade.Common));
        // The 60 seconds outlast the test, so the buttons return because of RemoveEffect and not
        // because the time is up.
        var lent = new TempWeaponBoosterData
        {
            WeaponType = WeaponType.Main, Config = Defined<WeaponDataConfigBase>("HotSauce_Wpn"),
            DurationValue = 60, LockOtherWeapons = true,
        };
        Assert.Equal(1, Buttons());
        Give(Hero, lent);
        Assert.Equal(0, Buttons());
        Tester.Do(() => Hero.RemoveEffect(lent));
        Assert.Equal(1, Buttons());

        int Buttons()
        {
            // The canvas needs a moment to follow the change; without it the old buttons would be
            // counted.
            Wait(0.1f);
            // Counts slots with at least one active button, so several buttons in one slot are
            // still one.
            return Game.Host.Canvas.FindAll<UI.Battles.WeaponButton>()
                .Count(slot => slot.FindAll<Button>().Any(button => button.ActiveInTree));
        }
    }

    [Fact]
    public void Timed_boosters_round_the_seconds_they_show_each_in_its_own_way()
    {
        (BoosterEffectData Data, int Shown)[] cases =
        [
            (new ExtraDamageOnDamageReceiveBoosterData { Time = 2.5f }, 2),
            (new IgnoreDamageReceiveBoosterData { Time = 2.5f, ToIgnoreAttackCount = 1 }, 2),
            (new InverseControlBoosterData { Time = 2.5f }, 2),
            (new PierceBoosterData { time = 2.5f }, 3),
            (new PierceBoosterData(), BoosterEffect.NoCountdown),
            (new InverseControlBoosterData(), BoosterEffect.NoCountdown),
        ];
        // 2.5 lies half-way, where rounding down and rounding up part: 2 for some kinds, 3 for
        // pierce. The times are read without a Wait, before they run down. Single also shows that
        // two boosters of one kind, with and without a time, are held side by side.
        foreach (var (data, _) in cases) Give(Hero, data);
        Assert.All(cases, row => Assert.Equal(row.Shown, Hero.EffectsHolder.Effects.Single(effect => effect.Data == row.Data).TimeLeft));
    }

    [Fact]
    public void What_lasts_until_it_is_taken_away_keeps_its_icon_until_then()
    {
        var express = Defined<BoosterEffectData>("Express_Boost");
        Give(Hero, express);
        Wait(1);
        // Kept before the removal, as the count after it would otherwise be the only one left to
        // compare.
        int whileItLasts = Icons();
        Tester.Do(() => Hero.RemoveEffect(express));
        Wait(0.1f);
        Assert.Equal((1, 0), (whileItLasts, Icons()));

        int Icons() => Game.Host.Canvas.Find<UI.Battles.BuffsUiContainer>()!.Children.Count(icon => icon.Active);
    }

    [Fact]
    public void Who_does_away_with_itself_still_leaves_what_its_death_leaves()
    {
        Give(Dummy, new MobDeathBoosterData { boostersOnDeath = MarkHero });
        // The state is entered by hand, so the dummy dies without a blow, and the mark on the hero
        // shows that the boosters of its death were handed out all the same.
        Tester.Do(() => new AutoKillState(Dummy, new()).OnEnter(null!));
        Wait(0.1f);
        Assert.Equal(1, Marks(Hero));
    }
}
