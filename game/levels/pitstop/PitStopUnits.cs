/*
 * Runs the angel and the shop of a pit stop. The shared Show switches the unit off, reports the
 * meeting, opens the window that the subclass supplies through ShowWindow, and removes the node
 * once that window is closed. The angel draws three cards for its window; the shop passes on its
 * items and records them as seen.
 */
namespace Levels;

/// <summary>Somebody at a pit stop: makes an offer when the hero comes near, once, and leaves when its window closes.</summary>
public abstract class PitStopUnit : OpenFullScreenInteractionPointBase
{
    [Inject] readonly View view = null!;

    /// <summary>
    /// Angel and shop stand so close together that the hero can reach both at once: one waits until the other's window is closed.
    /// </summary>
    protected override bool CanOpen => !ui.IsActive<ProgressionWindow>() && !ui.IsActive<ShopWindow>();

    protected abstract Window ShowWindow();

    protected override async void Show()
    {
        // Off before the wait, because the node stays in the scene until the window closes.
        Enabled = false;
        // PitStopLevelScenario finishes on this, so the exit does not wait for the window.
        Publish(new PitStopLevelScenario.PitStopInteraction());
        var window = ShowWindow();
        StopPlayerMove();
        await window.DisplayTask;
        view.Effects.Play("farewell", Position + Vector3.UnitY);
        Node.Destroy();
    }
}

/// <summary>Offers three cards.</summary>
public sealed class PitStopAngelUnit : PitStopUnit
{
    [Inject] readonly QuickBuffsController quickBuffs = null!;
    [Inject] readonly Random random = null!;

    readonly PitStopAngelData data;

    public PitStopAngelUnit(PitStopAngelData data)
    {
        this.data = data;
        activateRadius = data.activateRadius;
    }

    public List<(QuickBuff Buff, int Level)> PickRandomBuffs()
    {
        // With all cards of the third list at their maximum, one of them is drawn all the same, so
        // that list must not be empty.
        var fallback = Pick(data.thirdSlot, null) ?? data.thirdSlot.RandomElementByWeight(random)!;
        var first = Pick(data.firstSlot, null) ?? fallback;
        return [.. new[] { first, Pick(data.secondSlot, first) ?? fallback, fallback }.Select(buff => (buff, quickBuffs.GetLevel(buff)))];
    }

    protected override Window ShowWindow() =>
        ui.Show<ProgressionWindow>(
            w => w.SetParameters(new() { Buffs = PickRandomBuffs, ShowTakeAll = true, TitleKey = "pitstop_cards_title" }));

    QuickBuff? Pick(QuickBuff[] slot, QuickBuff? except) =>
        slot.Where(buff => buff != except && !quickBuffs.IsMaxLvl(buff)).ToArray().RandomElementByWeight(random);
}

/// <summary>Sells boosters.</summary>
public sealed class PitStopShopUnit : PitStopUnit
{
    const string ShopName = "PitStop Shop";

    [Inject] readonly ShopNotificationHelper memory = null!;

    readonly PitStopShopData data;

    public PitStopShopUnit(PitStopShopData data)
    {
        this.data = data;
        activateRadius = data.activateRadius;
    }

    protected override Window ShowWindow()
    {
        var window = ui.Show<ShopWindow>(w => w.SetParameters(new(ShopName, data.items) { TitleKey = "pitstop_shop_title" }));
        // Union keeps the keys seen earlier and adds each new one once.
        memory.SaveSeenItems(
            ShopName, [.. memory.GetSeenItemsForShop(ShopName).Union(data.items.Select(item => item.TitleLocalizationKey))]);
        return window;
    }
}
