/*
 * Unpacks the saved folder of an earlier player, opens it with the present game and compares
 * money, gear, levels and an unlocked episode with fixed numbers. Two of the three runs first
 * spoil a key and must find the same.
 */
using System.IO.Compression;

namespace Tests.Game.Core;

/// <summary>
/// The fixture was written by a version of the game that ended after episode 3. It is never made anew, because it stands for the players of
/// that time.
/// </summary>
public sealed class EarlierPlayerTests
{
    [Theory]
    [InlineData(null)]
    [InlineData("SaveData/key")]
    [InlineData("preferences.json")]
    public void The_folder_opens_with_everything_in_it_also_when_one_of_its_keys_is_wrong(string? wrongKeyIn)
    {
        // A new folder for each run, so the changed key does not reach the fixture or the other
        // runs.
        var folder = Directory.CreateTempSubdirectory("ironwake").FullName;
        ZipFile.ExtractToDirectory(Path.Combine(AppContext.BaseDirectory, "fixtures", "first-hour-player.zip"), folder);
        // Changes one character where the text occurs, so the file keeps its length and form.
        if (wrongKeyIn != null && Path.Combine(folder, wrongKeyIn) is var file)
            File.WriteAllText(file, File.ReadAllText(file).Replace("8c9b", "8c9c"));

        // The folder is opened twice, so what is checked has also been through the end of a game
        // and a second start.
        using var game = new TestGame(saves: folder).Restart();
        var resources = game.Get<GameResourcesModule>();
        var worn = game.Get<EquipmentModule>();
        Assert.Equal((19_457, 420, 122), (resources.Count("Coins_Res"), resources.Count("Crystals_Res"), resources.Count("Sandwich_Res")));
        // Sorted, because the order in which items are kept does not matter here.
        Assert.Equal(["Foghorn_Ult", "Main_Joker", "Riveter_Wpn"],
            resources.GetAllUnStackableResources().Select(item => item.ItemData.DefId).Order());
        Assert.True(worn.IsEquipped("HotSauce_Wpn", Grade.Rare) && worn.IsEquipped("OvenGlove_Gad", Grade.Uncommon));
        Assert.Equal(4, game.Get<SlotsUpgradeState>().levelsBySlot[EquipType.MainWeapon]);
        Assert.Equal(6, game.Get<SkinsProgressionState>().Data["Penny_Hero"].Level);
        Assert.Equal((9, 3), (game.Get<AccountProgressionModule>().CurrentLevel, game.Get<AccountProgressionTreeModuleState>().firstLvl));
        Assert.True(game.Get<LocksResolver>().IsUnlocked(game.Get<DefinitionsProvider>().Get<Data.Locks.Lock>("Won_E02_Lock")));
    }
}
