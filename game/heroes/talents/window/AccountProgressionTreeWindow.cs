/*
 * Shows the module's rows as a scrolling ladder and opens the confirmations beside what was
 * tapped. Awake wires up the buttons and events once, OnShow fills the ladder and scrolls to where
 * the player can go on, and later changes to talents or resources only refresh it. The window
 * keeps no progress of its own: each refresh passes the module's rows on again.
 */
namespace UI.AccountProgression;

/// <summary>The evening classes: a ladder of talents, the highest level on top. Tapping one tells about it, and sells the next.</summary>
public sealed partial class AccountProgressionTreeWindow : CustomRenderWindow, INamedWindow
{
    [Inject] readonly AccountProgressionTreeModule tree = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly IReadOnlyList<ButtonAbility> buttonsAbility = null!;

    public string WindowName => "skillTree";
    public bool IsConfirmOpened => confirm.Active;
    public TreeConfirmationWindow CurrConfirmation => confirm;

    public bool Draggable
    {
        get => rows.Draggable;
        set => rows.Draggable = value;
    }

    /// <summary>The lowest talent of the ladder, while it is in view.</summary>
    public LevelAbilityTemplate? firstItem =>
        rows.FindAll<LevelAbilityTemplate>().FirstOrDefault(view => view.ActiveInTree && view.Talent == tree.ColumnsData[0].First.data[0]);

    public void ShowConfirmation(Element beside, TemplateData node, TreeType treeType) => confirm.SetupAndShow(beside, node, treeType);
    public void ShowButtonConfirmation(Element beside, ButtonAbility ability) => buttonConfirm.SetupAndShow(beside, ability);
    public void CloseConfirmation() => confirm.Active = buttonConfirm.Active = false;

    protected override void Awake()
    {
        close.Clicked = Close;
        foreach (var ability in buttonsAbility) buttons.Add(new ButtonAbilityTemplate(ability));
        Listen<AccountProgressionTreeUpdatedEvent>(_ => RefreshSoon());
        // Resources matter too, since they decide whether the next talent can be paid.
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void OnShow()
    {
        Refresh();
        // A talent of the second column that can be bought now wins over the current row of the
        // first.
        int level = !tree.CanUpgrade(TreeType.Second)
            ? tree.GetCurrProgress(TreeType.First).Level : tree.GetCurrProgress(TreeType.Second).NextLevel;
        // The highest level is on top, so the index of a row is the number of rows above its
        // level. With levels 1 to 10, level 7 has three above it and index 3.
        rows.ScrollToItem(tree.ColumnsData.Count(row => row.First.lvl > level));
    }

    protected override void OnClose() => might.UpdateMaxMight();

    protected override void HandleBackButton()
    {
        // The first press closes an open confirmation, and only the next one closes the window.
        if (confirm.Active || buttonConfirm.Active) CloseConfirmation(); else Close();
    }

    protected override void Refresh() => rows.Show([.. tree.ColumnsData.Reverse()]);
}
