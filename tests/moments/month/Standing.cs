/*
 * Turns one account into a row of a progress table and a list of names. The constructor reads the
 * modules once and keeps plain numbers and finished texts, so nothing here goes back to the
 * account later. Line puts them behind a day number and compares the might with what Veteran plans
 * for that day. Heading names the same columns.
 */
namespace Moments;

/// <summary>Where a player stands, to be read after his game has ended.</summary>
public sealed class Standing
{
    /// <summary>
    /// The gaps follow the field widths in Line, equipment and savings, so a width changed there
    /// has to be changed here too.
    /// </summary>
    public const string Heading = "day level might  plan        main weapon  slots hero talents  coins sandwiches crystals  won of played";

    readonly int level;
    readonly string equipment, savings;

    public Standing(Scope account)
    {
        var worn = account.Get<EquipmentModule>();
        var purse = account.Get<GameResourcesModule>();
        var slots = account.Get<SlotsUpgradeModule>().GetLevelsBySlot();
        var talents = account.Get<AccountProgressionTreeModule>();
        int heroLevel = account.Get<SkinsProgressionModule>().GetDataForSkin(account.Get<PlayerSkinsModule>().GetCurrentSkin()).Level;
        // A slot without an entry counts as level 0 and still lowers the average: levels 4 and 2
        // and one missing slot give 2.
        double otherSlots = EquipTypeExtensions.WeaponsAndGadgets.Except([EquipType.MainWeapon])
            .Average(slot => slots.GetValueOrDefault(slot));

        level = account.Get<AccountProgressionModule>().CurrentLevel;
        Might = account.Get<MightModule>().GetCurrentMight().defaultMight;
        // Crew and Grades are lazy queries. Spreading them into the list runs them now, while the
        // account can still be asked.
        Possessions = [.. account.Get<VisualTutorialsState>().unlocked, .. Crew(account), .. Grades(worn)];
        equipment = $"{worn[EquipType.MainWeapon]?.ItemData.Grade.ToString().Replace("_Grade_", " "),-12} "
            + $"{slots.GetValueOrDefault(EquipType.MainWeapon),2}, {otherSlots,2:0} {heroLevel,4} "
            + $"{talents.GetProgress(TreeType.First),4}+{talents.GetProgress(TreeType.Second),-2}";
        savings = $"{purse.Count("Coins_Res"),6} {purse.Count("Sandwich_Res"),10} {purse.Count("Crystals_Res"),8}";
    }

    public int Might { get; }

    /// <summary>Doors, heroes with their stars, and the grades of what is worn, each by a name.</summary>
    public IReadOnlyList<string> Possessions { get; }

    public string Line(int day)
    {
        // The percentage is the distance from the plan: a might of 1100 against 1000 planned
        // prints +10, 900 prints -10.
        int planned = Veteran.PlannedMight(day);
        return $"{day,3} {level,5} {Might,5} {planned,5} {100.0 * Might / planned - 100,3:+0;-0;0} %  {equipment} {savings}";
    }

    /// <summary>
    /// An unlocked hero "X_Hero" whose Evolve is 2 becomes "X**", so a gained star gives a new
    /// name.
    /// </summary>
    static IEnumerable<string> Crew(Scope account)
    {
        var heroes = account.Get<PlayerSkinsModule>();
        var levels = account.Get<SkinsProgressionModule>();
        return heroes.GetAllSkins().Where(hero => heroes.IsUnlocked(hero))
            .Select(hero => hero.Id.Replace("_Hero", "") + new string('*', levels.GetDataForSkin(hero).Evolve));
    }

    /// <summary>
    /// Empty slots are skipped, because they have no item to ask for a grade.
    /// </summary>
    static IEnumerable<string> Grades(EquipmentModule worn) =>
        from slot in worn.Data
        where slot.Value != null
        select $"{slot.Key} {slot.Value.ItemData.Grade}";
}
