/*
 * Opens windows directly, without playing up to the point where the game would show them. `Look`
 * handles one window from opening to removal, so that the next starts without it. Each moment
 * opens its last windows without `Look`, and they are still there when `Play` returns and `Proof`
 * looks once more.
 */
namespace Moments;

/// <summary>Windows that it takes luck, trouble or a developer's switch to get to, one after the other.</summary>
public abstract class SeldomSeenMoment : CustomerMoment
{
    /// <summary>
    /// The picture is named after the window's type, so showing one type twice in a moment would
    /// repeat the name.
    /// </summary>
    protected static void Look<T>(Tester tester, Action<T>? set = null) where T : Window, new()
    {
        tester.CloseAllPopUps();
        var window = tester.Open(set);
        tester.Snap(typeof(T).Name);
        tester.Do(window.Destroy);          // closing some of them ends the game
    }
}

public sealed class SmallSalesMoment : SeldomSeenMoment
{
    public override void Play(Tester tester)
    {
        Look<TokenOfferWindow>(tester);
        Look<HeroRouletteShopWindow>(tester);
        Look<LockPicksOfferWindow>(tester);
        Look<HealingChipOfferWindow>(tester);
        Look<ScissorsOfferWindow>(tester);
        Look<NoAdsOffer50Window>(tester);
        tester.Open<SingleBuyWindow>(w => w.SetParameters(tester.Def<BuyableLocksDefs>("Bunting_Buy")));
    }
}

public sealed class NoticesMoment : SeldomSeenMoment
{
    public override void Play(Tester tester)
    {
        Look<ExtraItemNoSlotsHintWindow>(tester);
        Look<LockedAvatarHintWindow>(tester, w => w.SetParameters("profile_avatar_locked", tester.Get<ITexts>()["Otto_Hero_title"]));
        Look<LockedFrameHintWindow>(tester, w => w.SetParameters("Won_E02_Lock_desc"));
        // Half of the canvas size puts the tooltip at the middle.
        Look<FrameRewardTooltipView>(
            tester, w => w.SetParameters(Canvas.Whole / 2, [new TooltipTextData("Biscuit_Frame_title", "Biscuit_Frame_desc")]));
        Look<ATTWindow>(tester);
        Look<SavesErrorWindow>(tester);
        tester.Open<BanWindow>();
    }
}

public sealed class OverlaysMoment : SeldomSeenMoment
{
    public override void Play(Tester tester)
    {
        Look<ModalBlockerWindow>(tester);
        // At 0.5 the screen stays above the 0.3 below which `Proofreader` skips an element and its
        // children.
        Look<FadeScreen>(tester, screen => screen.Alpha = 0.5f);
        Look<SkipTutorialWindow>(tester);
        tester.Open<SkipBundleOffersWindow>();
        // The panel is filled through the returned window after opening, and no `Look` follows to
        // remove it.
        var kills = tester.Open<KillCounterPanel>();
        kills.UpdateText(12, 30);
        kills.UpdateAutoKillText(1, "Snapper");
    }
}
