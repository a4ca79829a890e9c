/*
 * Lets the player choose a grade and a count, crafts, and holds the result back until the
 * animation is over. A tap on a grade sets the largest count that can be paid for, and Refresh
 * brings the count into range and updates the buttons. Craft stores the crafted list in `rewards`,
 * which also marks that the show is running. Announce ends that state, whether the sequence
 * finished, was skipped, or the window closed.
 */
namespace UI.Inventory;

/// <summary>The Junk Drawer: makes lucky things of a chosen grade. They are the player's before the show begins.</summary>
public sealed partial class ExtraItemCraftWindow : PocketsScreen
{
    [Inject] readonly ExtraItemDisassembleMergeManager crafts = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    Grade selectedGrade;
    bool hasChosen;
    int craftCount;
    Sequence? sequence;

    /// <summary>Crafted, and not yet announced.</summary>
    List<ResourceRewardData>? rewards;

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        foreach (var view in selectViews) view.Clicked = () => SelectItems(view.Grade);
        decreaseBtn.Clicked = () => SetCount(craftCount - 1);
        increaseBtn.Clicked = () => SetCount(craftCount + 1);
        craftBtn.Clicked = Craft;
        skipBtn.Clicked = Skip;
    }

    protected override void HandleBackButton()
    {
        if (rewards != null) Skip();
        else base.HandleBackButton();
    }

    protected override void OnClose()
    {
        Announce();
        _ = saves.Save();
    }

    protected override void Refresh()
    {
        int available = crafts.GetMaxAvailableCraftCount(selectedGrade);
        // Material may have been spent since the count was set: a count of 5 with only 2 available
        // becomes 2.
        craftCount = Math.Clamp(craftCount, 0, available);
        decreaseBtn.Interactable = craftCount > 0;
        increaseBtn.Interactable = craftCount < available;
        craftCountText.Value = craftCount.Prettify();
        craftBtn.Interactable = hasChosen && crafts.CanCraftExtraItems(selectedGrade, craftCount);

        selectedEmpty.Active = !hasChosen;
        priceContainer.Active = hasChosen;
        resultRewardIcon.Active = hasChosen;
        resultRewardIcon.Show(RandomIcon, selectedGrade, "");
        selectedView.UpdateContent(selectedGrade, craftCount);
        foreach (var view in selectViews)
        {
            view.UpdateContent(view.Grade, 1);
            view.IsSelected = hasChosen && view.Grade == selectedGrade;
        }
    }

    void SelectItems(Grade grade)
    {
        selectedGrade = grade;
        hasChosen = true;
        resultRewardIcon.Pop();
        SetCount(crafts.GetMaxAvailableCraftCount(grade));
    }

    void SetCount(int count)
    {
        // May be out of range here, since Refresh clamps it before it is shown.
        craftCount = count;
        RefreshSoon();
    }

    void Craft()
    {
        // A second craft during the show would overwrite a list that has not been announced yet.
        if (rewards != null || !crafts.TryCraftExtraItems(selectedGrade, craftCount, out var crafted, silence: true)) return;
        rewards = crafted;
        skipBtn.Active = true;
        sounds.Play("Chest_Snd");
        // The pop from SelectItems may still be running and would compete with Reveal for the
        // icon's scale.
        resultRewardIcon.StopTweens(complete: true);
        // Announce is part of the sequence, so Skip relies on Complete reaching it.
        sequence = Reveal().Call(Announce);
    }

    void Skip() => sequence?.Complete();

    void Announce()
    {
        if (rewards is not { } crafted) return;
        // Cleared before the list is passed on, so that a further call, such as the one in
        // OnClose, returns early and nothing is announced twice.
        rewards = null;
        sequence = null;
        skipBtn.Active = false;
        crafts.OnCraftedItems(crafted);
    }
}
