/*
 * Names, frames and the profiles of other players are checked in a running game. The player's own
 * state is changed through its modules, and then the result is read back from them, from a window
 * or from the server. Where a stranger is shown, the tests make the stranger's data differ from
 * the player's own, so that a mix-up would be noticed. The last test feeds the profile window with
 * damaged equipment.
 */
using IronwakeServerShared.Services;
using Moments;
using Tests.Game.Server;

namespace Tests.Game.Social;

public class ProfileTests
{
    const string Biscuit = "Biscuit_Frame", Brass = "Brass_Frame";

    [Fact]
    public void Names_and_codes_keep_only_what_is_allowed()
    {
        // Both are cut to eleven characters: "<size=99>" has nine, which leaves room for two of
        // the five exclamation marks. Names lose the space, "~" and "é"; codes lose "_" and "!"
        // too but keep the hyphen.
        Assert.Equal(["Abc12", "<size=99>!!"], new[] { "Ab c~é12", "<size=99>!!!!!" }.Select(PlayerInfoEditWindow.CleanInput));
        Assert.Equal(["abcd-12", "01234567890"], new[] { "ab c_d-12!ä", "01234567890123" }.Select(PromoCodesPanel.Clean));
    }

    [Fact]
    public void An_empty_name_changes_nothing()
    {
        using var game = new TestGame();
        var info = game.Get<PlayerInfoModule>();
        info.SetPlayerName("Penny");
        game.Tester.Do(() => game.Get<UiWindowsManager>().Show<PlayerInfoEditWindow>());
        game.Tester.Wait();
        game.Tester.Do(() => game.Tester.Find<TextInput>().Value = "");
        game.Tester.Tap("That's me");
        Assert.Equal("Penny", info.GetPlayerName());
    }

    [Fact]
    public void A_timed_frame_begins_anew_with_a_second_copy_and_is_taken_off_at_its_end()
    {
        using var game = new TestGame();
        var frames = game.Get<FrameModule>();
        var info = game.Get<PlayerInfoModule>();
        var resources = game.Get<GameResourcesModule>();
        resources.Add(Brass, 2);
        resources.Add(Biscuit, 1);
        info.SetFrame(Biscuit);
        Assert.True(frames.ShouldShowPoi());
        frames.MarkNewFramesWasShown();
        // The second copy comes on day 5. On day 10 the frame is still worn, and on day 12, seven
        // days after that copy, it is gone. So its time starts again and is not added to what was
        // left. Two copies count as one, and Brass, which has no end, stays.
        game.Later(TimeSpan.FromDays(5));
        resources.Add(Biscuit, 1);
        game.Later(TimeSpan.FromDays(5));
        Assert.Equal((1, 1, Biscuit, false), (resources.Count(Brass), resources.Count(Biscuit), info.GetFrame(), frames.ShouldShowPoi()));
        game.Later(TimeSpan.FromDays(2));
        Assert.Equal((1, 0, "Plain_Frame"), (resources.Count(Brass), resources.Count(Biscuit), info.GetFrame()));
    }

    [Fact]
    public void Others_see_the_name_and_the_might_that_the_player_has()
    {
        using var game = new TestGame(new ScriptedServer());
        var server = game.Get<ServerManager>();
        game.Tester.Do(() =>
        {
            game.Get<Meta.SlotsUpgradeSystem.SlotsUpgradeModule>().HackUpgradeAll(3);
            game.Get<PlayerInfoModule>().SetPlayerName("A_name_that_is_too_long");
            // The same extra in all three pockets makes one active set, which is meant to be part
            // of the might that is sent.
            for (int pocket = 1; pocket <= 3; pocket++) game.Host.Scenes.Scope.Pocket(pocket, "RubberDuck_Extra");
        });
        game.Tester.Await(() => game.Get<SavesManager>().Save(sendToServer: true));
        var might = game.Get<MightModule>().GetCurrentMight();
        Assert.Equal(1, game.Get<ExtraItemSetsModule>().GetActiveSetCount());
        // Lowered only after saving, so the player's might now differs from the one on the server.
        // If the fetched profile were computed from the player's own state, the next two checks
        // would fail.
        game.Tester.Do(() => game.Get<Meta.SlotsUpgradeSystem.SlotsUpgradeModule>().HackUpgradeAll(0));

        var seen = game.Tester.Await(() => game.Get<ForeignProfiles>().Fetch(server.PublicId!, default))!;
        Assert.Equal(might, game.Get<MightModule>().GetCurrentMight(seen.States));
        Assert.NotEqual(might, game.Get<MightModule>().GetCurrentMight());
        Assert.Equal("A_name_that", game.Tester.Await(() => server.Init())!.NickName);
    }

    [Fact]
    public void A_weapon_on_a_strangers_card_opens_with_the_strangers_level()
    {
        using var game = new TestGame();
        var levels = game.Get<Meta.SlotsUpgradeSystem.SlotsUpgradeModule>();
        // The player's own level is raised to 3 while the stranger has no upgrades, so "Level 0/5"
        // can only come from the stranger.
        game.Tester.Do(() => levels.HackUpgradeAll(3));
        var slot = game.Get<UiWindowsManager>().Show<UI.InfoWindow>()
            .Add(new ProfileEquipmentSlot(Data.Inventory.EquipType.MainWeapon, 200));
        slot.Setup(worn: null, upgrades: new());

        game.Tester.Wait();
        game.Tester.Tap(slot);

        Assert.Contains(game.Tester.Find<UI.Inventory.WeaponTooltipWindow>().FindAll<Text>(), text => text.Value == "Level 0/5");
    }

    [Theory]
    [InlineData("""{ "equippedItems": { "MainWeapon": { "ItemData": { "$type": "System.Diagnostics.Process, System" } } } }""", false)]
    [InlineData("[[[[", false), InlineData("", true)]
    [InlineData("""
        { "equippedItems": { "MainWeapon": { "Guid": "00000000-0000-0000-0000-000000000001",
            "ItemData": { "$type": "Data.GameResources.BaseInventoryData", "DefId": "Coins_Res", "Grade": 4711 } } } }
        """, true)]
    public void A_strangers_card_shows_what_can_be_read_or_closes(string equipment, bool shows)
    {
        var script = new ScriptedServer();
        script.Answer(Calls.GetUserStateInfoArr, () => new List<string> { equipment });
        using var game = new TestGame(script);
        var windows = game.Get<UiWindowsManager>();
        game.Tester.Do(() => windows.Show<ProfileWindow>(
            w => w.SetParameters(new("somebody", null, "No_Avatar", "No_Frame", IsYou: false, CanEdit: false))));
        game.Tester.Wait();
        // One flag stands for two things: either the window stays open and no fault is noted, or
        // it closes and leaves at least one. A coin in the place of the main weapon belongs to the
        // first kind, a foreign type or broken JSON to the second.
        Assert.Equal((shows, shows), (windows.IsActive<ProfileWindow>(), game.TakeFaults().Length == 0));
    }
}
