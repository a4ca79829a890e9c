/*
 * Walks the player through a first talent: open it, upgrade it, close the window. Activate holds
 * the tree still and arms the step's own button, whose click runs Pressed. Pressed does the step's
 * work on the tree window and marks the step complete itself.
 */
namespace Meta.Tutorial;

/// <summary>A step of the first tutorial: the ladder of talents stands still, and the step waits for its own button.</summary>
public abstract class TutorialOneStep(int stepNumber, Button btn) : TutorialStep(1, stepNumber)
{
    protected AccountProgressionTreeWindow Tree => Node.FindUp<AccountProgressionTreeWindow>()!;

    protected abstract void Pressed();

    protected override void Activate()
    {
        base.Activate();
        Tree.Draggable = false;
        btn.Interactable = true;
        btn.Clicked = () =>
        {
            // Switched off first, so that a second tap cannot run Pressed again.
            btn.Interactable = false;
            Pressed();
        };
    }

    protected override void Disable()
    {
        // A step that is not current leaves the tree as it is, so it cannot undo the hold of the
        // one that is.
        if (IsCurrent) Tree.Draggable = true;
        base.Disable();
    }
}

public sealed class ClickFirstTalentStep(Button btn) : TutorialOneStep(1, btn)
{
    protected override void Pressed()
    {
        // With no first item nothing is pressed, yet the step still completes.
        Tree.firstItem?.Press();
        SetCompleteAndDisable();
    }
}

public sealed class UpgradeTalentStep(Button btn, params Button[] buttonsToDisable) : TutorialOneStep(2, btn)
{
    [Inject] readonly AccountProgressionTreeModule talents = null!;

    protected override void Activate()
    {
        base.Activate();
        BlockOthers(true);
    }

    protected override void Disable()
    {
        if (IsCurrent) BlockOthers(false);
        base.Disable();
    }

    protected override void Pressed()
    {
        talents.Upgrade(TreeType.First);
        Tree.CloseConfirmation();
        SetCompleteAndDisable();
    }

    void BlockOthers(bool blocked)
    {
        Tree.CurrConfirmation.ModalBlocker = blocked;
        foreach (var button in buttonsToDisable) button.Interactable = !blocked;
    }
}

public sealed class CloseTalentsStep(Button btn) : TutorialOneStep(3, btn)
{
    protected override void Pressed()
    {
        SetCompleteAndDisable();
        Tree.Close();
    }
}
