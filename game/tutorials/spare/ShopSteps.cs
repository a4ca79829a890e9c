/*
 * Runs the shop tutorial: a shop window that exists ends step 1, a purchase step 2, and a shop no
 * longer active step 3.
 */
namespace Meta.Tutorial;

/// <summary>A step of the second tutorial: open the shop, buy anything, close it.</summary>
public abstract class TutorialTwoStep(int stepNumber) : TutorialStep(2, stepNumber);

public sealed class OpenShopStep() : TutorialTwoStep(1)
{
    protected override bool IsDone => windows.Get<MetaShopWindow>() != null;
}

public sealed class OpenChestStep(Scroll scrollRect) : TutorialTwoStep(2)
{
    bool hasBought;

    protected override bool IsDone => hasBought;

    protected override void Awake()
    {
        base.Awake();
        // Purchases outside this step are ignored, and one that counted stays counted even if
        // IsCurrent turns false later.
        Listen<ItemPurchasedEvent>(_ => hasBought |= IsCurrent);
    }

    protected override void Activate()
    {
        base.Activate();
        // Without this, a purchase from an earlier activation would complete the step at once.
        hasBought = false;
        scrollRect.Draggable = false;
    }

    protected override void Disable()
    {
        base.Disable();
        scrollRect.Draggable = true;
    }
}

public sealed class CloseShopStep() : TutorialTwoStep(3)
{
    protected override bool IsDone => !windows.IsActive<MetaShopWindow>();
}
