/*
 * Draws one pocket and plays its motions. Setup reads the slot's grade and item from the modules
 * and redraws everything, with a pop and a sound if a new item has arrived since the last call.
 * The window combines the tweens returned here to show an upgrade step, and AnimateScale calls
 * Setup in the middle of its motion. A tap goes first to OnEquipped, and opens the item or gives a
 * hint only if that did not use it.
 */
namespace UI.Inventory;

/// <summary>
/// One pocket: sewn shut, empty or full, with the best grade that it takes. A line on its rim marks those that the next step raises.
/// </summary>
public sealed class ExtraItemEquipmentSlot : Element
{
    /// <summary>
    /// A slot of 200 shows the plate with its grade; one of 100 shows only lock, item and lines.
    /// </summary>
    const float AnimFillDuration = 0.35f, FadeDuration = 0.2f, SmallestWithDetails = 150;

    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly ExtraItemModule pockets = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly GameResourceInventoryElement cell;
    readonly Picture locked;
    readonly Box gradeSlotIcon, fade;
    readonly Text gradeText;
    readonly Bar nextUpgradeLine, brightLine;
    readonly Sparkles sparkles;
    readonly bool showsDetails;
    /// <summary>
    /// isInFade is the state that the fade is heading for, not its present alpha. wasShown turns
    /// true at the first Setup and stays so.
    /// </summary>
    bool isInFade, wasShown;

    public ExtraItemEquipmentSlot(EquipType equipType, float size)
    {
        EquipType = equipType;
        showsDetails = size >= SmallestWithDetails;
        this.Size(size).With(
            new Button(Skin.Well with { FaceAlpha = 0.7f, Radius = 32, LineWidth = 5, Line = Skin.Ink })
            {
                Clicked = ShowProgressionUI,
            }.Fill().With(
                Icon("slot_pocket", size * 0.52f).Tinted(0x7C8FDC).Faded(0.6f),
                locked = Icon("lock", size * 0.3f + 16)),
            cell = new GameResourceInventoryElement(size) { Clicked = ShowProgressionUI }.Hidden(),
            gradeSlotIcon = new Box(default) { Touchable = false }
                .Size(size + 44, 44).At(Bottom, 0, -22).With(gradeText = Small().Wide(size + 26)),
            nextUpgradeLine = Progress(Tone.Green).Size(size - 60, 26).At(Top, 0, -10).Hidden(),
            brightLine = Progress(Tone.Gold).Size(size - 60, 26).At(Top, 0, -10).Hidden(),
            fade = new Box(Skin.Dim with { Radius = 32, FaceAlpha = 0.7f }) { Touchable = false }.Fill().Faded(0),
            sparkles = new Sparkles(10, size));
    }

    public EquipType EquipType { get; }

    /// <summary>Asked first at each tap. True: it has used the tap.</summary>
    public Func<EquipType, bool>? OnEquipped { get; set; }

    /// <summary>
    /// Makes new slots at each call, one for each extra type, in the order of
    /// EquipTypeExtensions.Slots.
    /// </summary>
    public static ExtraItemEquipmentSlot[] All(float size) =>
        [.. EquipTypeExtensions.Slots.Where(type => type.IsExtraType()).Select(type => new ExtraItemEquipmentSlot(type, size))];

    public void Setup()
    {
        bool isOpen = pockets.TryGetGradeOfSlot(EquipType, out var best);
        locked.Active = !isOpen;
        gradeSlotIcon.Active = isOpen && showsDetails;
        gradeSlotIcon.Style = Skin.Cell((int)best.MainGrade()).Field with { Radius = 20, Line = Skin.Ink, LineWidth = 4, Stripes = 0 };
        gradeText.Say("pocket_takes", texts.Localize(best.GetLocalizationKey()));

        var item = equipment[EquipType];
        // Null for an empty slot and also for an item whose definition is not an ExtraItemObject;
        // both are drawn as empty.
        var kind = item == null ? null : definitions.TryGet<ExtraItemObject>(item.ItemData.DefId);
        // Must be worked out before the cell is changed below, as it compares with what the cell
        // showed until now. Empty to A and A to B count as arrivals; A to A and A to empty do not.
        // The first Setup never counts, so opening the window makes no noise.
        bool arrived = wasShown && kind != null && (!cell.Active || cell.Item.inventoryData != item);
        cell.Active = kind != null;
        wasShown = true;
        if (kind != null) cell.Show(new ResourceData(kind, 1, false, item, equipped: true));
        if (!arrived) return;
        cell.Pop();
        sparkles.Burst();
        sounds.Play("Equip_Snd");
    }

    /// <summary>
    /// Fills the green line if the next step raises this pocket. Otherwise it leaves the line as it
    /// is; only AnimateLinesReverseFill hides it.
    /// </summary>
    public void TryAnimateNextUpgradeLine()
    {
        if (pockets.TryGetNextStep(out var next) && next.UpdateSlotDataStep.Any(entry => entry.EquipType == EquipType))
            AnimateLineFill(forBrightLine: false);
    }

    /// <summary>
    /// Empties the line before filling it, so it can be played again on a line already full. The
    /// tween is returned for callers that wait for it.
    /// </summary>
    public Tween AnimateLineFill(bool forBrightLine)
    {
        var line = forBrightLine ? brightLine : nextUpgradeLine;
        line.Active = true;
        line.Value = 0;
        return line.DOFillAmount(1, AnimFillDuration);
    }

    /// <summary>
    /// Drives both lines by one value, from full at t = 0 to empty and hidden at t = 1, whichever
    /// of them was showing before.
    /// </summary>
    public Tween AnimateLinesReverseFill() => this.Animate(AnimFillDuration, t =>
    {
        brightLine.Value = nextUpgradeLine.Value = 1 - t;
        brightLine.Active = nextUpgradeLine.Active = t < 1;
    });

    /// <summary>It shrinks away and comes back with its new grade.</summary>
    public Tween AnimateScale(float pause) => this.Sequence()
        .Append(this.ScaleTo(0, 0.2f, Ease.InCubic))
        .Call(Setup)
        .Wait(pause)
        .Call(() => sparkles.Burst())
        .Append(this.ScaleTo(1, 0.35f, Ease.OutBack));

    /// <summary>Greyed out, it takes no taps.</summary>
    public void AnimateFade(bool faded)
    {
        // Without this, a repeated call would start the same fade over again.
        if (isInFade == faded) return;
        isInFade = faded;
        // An older fade still running would pull the alpha the other way.
        fade.StopTweens();
        fade.FadeTo(faded ? 1 : 0, FadeDuration);
    }

    /// <summary>
    /// Greys the pocket if it cannot take the wanted grade, and clears it if it can.
    /// </summary>
    public void UpdateAnimateFadeState(Grade wanted) => AnimateFade(!pockets.CanEquipToSlot(EquipType, wanted));

    void ShowProgressionUI()
    {
        // The handler is asked even when the pocket is greyed. During a pick an unfit pocket gets
        // false from it and stops at isInFade, so its tap does nothing.
        if (OnEquipped?.Invoke(EquipType) == true || isInFade) return;
        // With no item in the cell, the lock tells a pocket not yet opened from an empty one.
        if (cell.Active) windows.Show<ExtraItemWindow>(w => w.SetParameters(new(cell.Item)));
        else windows.ShowHint(locked.Active ? "pocket_sewn" : "pocket_empty");
    }
}
