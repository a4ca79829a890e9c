/*
 * Covers how a hero is won, chosen, raised and carried into battle. Invitations unlock him, coins
 * and sandwiches buy levels up to a cap, and further invitations buy a star that raises the cap.
 * The modules are read through properties that go by way of the game field, so after a restart
 * they answer for the new game. Two tests start from saved data again, one after a sudden kill and
 * one after an ordinary restart.
 */
using Moments;

namespace Tests.Game.Heroes;

public sealed class HeroTests : IDisposable
{
    /// <summary>
    /// Not readonly, because a restart puts another game here, and Dispose then closes that one.
    /// </summary>
    TestGame game = new();

    PlayerSkinsModule Skins => game.Get<PlayerSkinsModule>();
    SkinsProgressionModule Progression => game.Get<SkinsProgressionModule>();
    GameResourcesModule Resources => game.Get<GameResourcesModule>();
    PlayerBaseData Otto => game.Get<DefinitionsProvider>().Get<PlayerBaseData>("Otto_Hero");

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_hero_joins_for_his_invitations_once_and_is_not_chosen_by_that()
    {
        // 19 invitations are one too few. With 26 more there are 45, and the price of 20 leaves
        // 25. The second call finds him unlocked and answers true without charging again.
        Resources.Add("OttoCard_Res", 19);
        Skins.ChangeSkin(Otto);
        Assert.False(Skins.TryUnlockSkin(Otto));
        Assert.Equal(SkinStatus.Locked, Skins.GetSkinStatus(Otto));
        Resources.Add("OttoCard_Res", 26);
        Assert.True(Skins.TryUnlockSkin(Otto) && Skins.TryUnlockSkin(Otto));
        Assert.Equal((SkinStatus.Unlocked, 25), (Skins.GetSkinStatus(Otto), Resources.Count("OttoCard_Res")));
        Assert.Equal("Penny_Hero", Skins.GetCurrentSkin().Id);
        Assert.NotEqual(Otto, Skins.GetRightSkin(Otto));
        // Right and then left must lead back to the same hero.
        Assert.Equal(Otto, Skins.GetLeftSkin(Skins.GetRightSkin(Otto)));
    }

    [Fact]
    public void An_invitation_outlives_a_kill_right_after_it()
    {
        game.Tester.Do(() => Skins.UnlockSkin(Otto));
        game.Tester.Wait(0.05f);
        // The invitation has to reach the disk first: the game after the kill knows only what was
        // written.
        game.Get<SafeFolder>().Flush();
        using var after = game.AfterKill();
        Assert.True(after.Get<PlayerSkinsModule>().IsUnlocked(Otto));
    }

    [Fact]
    public void The_upgrade_window_tells_its_price_once_whatever_opens_over_it()
    {
        int told = 0;
        using var listening = game.Host.Loop.Events.Listen<UI.Inventory.UpgradeWindowShownEvent>(_ => told++);
        var windows = game.Get<UiWindowsManager>();
        game.Tester.Do(() => windows.Show<UI.Skins.SkinUpgradeWindow>(w => w.PreviewSkin = Skins.GetCurrentSkin()));
        game.Tester.Wait();
        // Another window is opened over this one and closed again. Coming back to the front must
        // not count as being shown a second time.
        game.Tester.Do(() => windows.ShowInfo("heroes_locked"));
        game.Tester.Wait();
        game.Tester.Back();
        game.Tester.Wait();
        Assert.Equal(1, told);
    }

    [Fact]
    public void Levels_end_at_the_cap_and_a_star_raises_only_that()
    {
        // Brings the coins to exactly 20,000, whatever the player started with.
        Resources.Add("Coins_Res", 20_000 - Resources.Count("Coins_Res"));
        Assert.False(Progression.TryUpgradeLevel(Otto));
        Resources.Add("Sandwich_Res", 500);
        while (Progression.TryUpgradeLevel(Otto)) { }
        // The ten levels cost 180, 360 and so on up to 1800 coins: 180 * 55 = 9900, as 1 + 2 + ...
        // + 10 = 55. They also take 150 sandwiches.
        Assert.Equal((10, 20_000 - 180 * 55, 350),
            (Progression.GetDataForSkin(Otto).Level, Resources.Count("Coins_Res"), Resources.Count("Sandwich_Res")));
        Assert.False(Progression.TryEvolve(Otto));
        Resources.Add("OttoCard_Res", 20);
        Assert.True(Progression.TryEvolve(Otto));
        // The star leaves the level at 10 and moves the cap to 20, so the next level can be bought
        // at once.
        Assert.True(Progression.GetDataForSkin(Otto) is { Evolve: 1, Level: 10, Settings.LevelsPerEvolve: 20 });
        Assert.True(Progression.TryUpgradeLevel(Otto));
    }

    [Fact]
    public void The_mark_for_a_level_goes_out_when_seen_and_returns_for_the_next()
    {
        var penny = Skins.GetCurrentSkin();
        Resources.Add("Coins_Res", 450);
        Resources.Add("Sandwich_Res", 6);
        Assert.True(Progression.ShouldShowPoi(penny));
        Progression.UpdatePoiStateWhenShow(penny);
        Assert.False(Progression.ShouldShowPoi(penny));
        Progression.TryUpgradeLevel(penny);
        // Seen again while the next level cannot be paid for. The mark must still return as soon
        // as the missing sandwiches arrive.
        Progression.UpdatePoiStateWhenShow(penny);
        Resources.Add("Sandwich_Res", 8);
        Assert.True(Progression.ShouldShowPoi(penny));
    }

    [Fact]
    public void Hero_level_star_and_talents_count_in_battle_after_a_restart()
    {
        foreach (var id in new[] { "Coins_Res", "Sandwich_Res", "OttoCard_Res" }) Resources.Add(id, 9000);
        Skins.TryUnlockSkin(Otto);
        Skins.ChangeSkin(Otto);
        Progression.TryEvolve(Otto);
        for (int i = 0; i < 4; i++) Progression.TryUpgradeLevel(Otto);
        game.Get<Meta.AccountProgression.AccountProgressionTreeModule>().HackUpgrade(Meta.AccountProgression.TreeType.First, 2);

        game = game.Restart(new YardMoment());
        var hero = game.Get<Player>();
        var weapon = hero.Parameters.MainWeaponCharacteristics!;
        Assert.Equal(("otto", 10), (hero.Character.Model.Shape, hero.Parameters.Armor));
        // 1250 * 1.12 * 1.02 = 1428: the hero's own growth times one talent. The hero must also
        // enter the battle with that much, not with the bare 1250.
        Assert.Equal(1250 * 1.12 * 1.02, hero.Health!.MaxValue, 3);
        Assert.Equal(1428, hero.Health.CurrentValue);
        Assert.Equal(weapon.Damage * 1.12 * 1.02, hero.Parameters.GetDamage(weapon), 3);
    }
}
