/*
 * Gives two ways to the quest windows, a hub tab and an interaction point. Both ask the same
 * helper whether a completed quest needs a mark and let it open the window; the interaction point
 * also stops the player.
 */
namespace UI.Quests;

public sealed class QuestsButton() : HubTab("hub_notes", "hub_notes", "Notes_Door")
{
    [Inject] readonly QuestsAndAchievementsHelper helper = null!;

    protected override string? Mark => helper.HasCompletedQuestsInAnyModule ? "!" : null;
    protected override void Open() => helper.OpenQuestsWindow();
}

/// <summary>The fridge at the dock, which opens the lists of tasks.</summary>
public sealed class OpenQuestsWindowTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly QuestsAndAchievementsHelper helper = null!;

    protected override bool HasPoi => helper.HasCompletedQuestsInAnyModule;

    protected override void Show()
    {
        helper.OpenQuestsWindow();
        StopPlayerMove();
    }
}
