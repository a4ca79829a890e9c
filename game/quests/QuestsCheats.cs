/*
 * Adds a "Quests" section to the cheat sheet, whose actions call straight into the quest modules.
 */
namespace Meta.Tasks;

sealed class QuestsCheats(DailyQuestsModule daily, WeeklyQuestModule weekly, QuestBattlePassModule pass) : ICheats
{
    public void Register(CheatSheet sheet) => sheet.Section("Quests")
        .Action("Reset Daily Quests", daily.Reset)
        .Action("Reset Weekly Quests", weekly.Reset)
        .Action("Add 100 Pass Points", () => pass.AddPoints(100));
}
