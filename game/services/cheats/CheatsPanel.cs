/*
 * Builds the console entries for giving resources and items, unlocking episodes, holding a weapon,
 * switching saves and loading a scene. Register makes the fields through Chosen, and the actions
 * read them when pressed, so they use the latest choice. The work itself is left to ICheatService,
 * except for weapons, which go to the scene's CheatWeaponsManager.
 */
namespace Cheats;

/// <summary>The console's page for getting things, which a button in the settings opens, and entries of two other pages.</summary>
sealed class CheatsPanel(ICheatService cheats, DefinitionsProvider definitions, Scenes scenes, BuildMode build) : ICheats
{
    public const string Page = "Give";

    /// <summary>Made when the console first opens; they keep what was chosen.</summary>
    sealed class Fields(ICheatService cheats)
    {
        public readonly CheatVariable<string> Resource = new("Resource", "Coins_Res", cheats.GameResIds);
        /// <summary>
        /// The first entry is the default here and for weapons, so both lists need at least one.
        /// </summary>
        public readonly CheatVariable<string> Item = new("Item", cheats.ItemsIds[0], cheats.ItemsIds);
        public readonly CheatVariable<string> Weapon = new("Weapon", cheats.Weapons[0], cheats.Weapons);
        public readonly CheatVariable<string> Stars = new("Episodes with", stars[0], stars);
        /// <summary>
        /// Levels can share a scene, so each name is offered once.
        /// </summary>
        public readonly CheatVariable<string> Scene =
            new("Scene", BattleScene.Yard, [.. cheats.Levels.Select(level => level.sceneName).Distinct()]);
        public readonly CheatVariable<int> ResCount = new("Resource count", 1000), ItemCount = new("Item count", 1);
        public readonly CheatVariable<Grade> Grade = new("Item grade", default);
    }

    /// <summary>
    /// The position is the number of stars: "2-Stars" stands at index 2 and unlocks with 2. Keep
    /// the order.
    /// </summary>
    static readonly string[] stars = ["0-Stars", "1-Stars", "2-Stars", "3-Stars"];

    /// <summary>
    /// Made at first use and not in the constructor, because Fields reads lists that
    /// CheatServiceMock answers with an exception.
    /// </summary>
    Fields Chosen => field ??= new(cheats);

    public void Register(CheatSheet sheet)
    {
        if (!build.IsDevelopment) return;       // without the real service there is nothing to choose from
        // Plain resources go out as Common, whatever grade is chosen. The -1 sets no limit, so all
        // campaign episodes are won, and false leaves out those that only modes play.
        sheet.Section(Page)
            .Variable(Chosen.Resource).Variable(Chosen.ResCount)
            .Action("Give Resource", () => Give(Chosen.Resource.Value, Chosen.ResCount.Value, Grade.Common))
            .Variable(Chosen.Item).Variable(Chosen.Grade).Variable(Chosen.ItemCount)
            .Action("Give Item", () => Give(Chosen.Item.Value, Chosen.ItemCount.Value, Chosen.Grade.Value))
            .Variable(Chosen.Stars)
            .Action("Unlock All Episodes", () => cheats.UnlockAllEpisodes(Array.IndexOf(stars, Chosen.Stars.Value), false, -1));
        sheet.Section("Battle").Variable(Chosen.Weapon).Action("Hold Weapon", HoldWeapon);
        // The label is put together now, so after a press it shows the old state until Register
        // runs again.
        sheet.Section("Game")
            .Action($"Saves {cheats.SaveEnabled}", () => cheats.SaveEnabled = !cheats.SaveEnabled)
            .Variable(Chosen.Scene).Action("Load Scene", () => cheats.LoadScene(Chosen.Scene.Value));
    }

    void Give(string id, int count, Grade grade)
    {
        // A count of 0 or less is ignored, so this page cannot take anything away.
        if (count > 0) cheats.GiveRes(id, count, grade);
    }

    /// <summary>
    /// The manager belongs to the scene and this panel to the account, so it is looked up at each
    /// press. The grade is the one chosen for items on the other page.
    /// </summary>
    void HoldWeapon() => scenes.Scope.Get<CheatWeaponsManager>()
        .Give(new() { WeaponData = definitions.Get<WeaponDataConfigBase>(Chosen.Weapon.Value), grade = Chosen.Grade.Value });
}
