/*
 * Walks through the windows of bundle offers at the dock and takes a picture of each. Browsing
 * holds the shared steps: ShowBundle opens one offer and leaves it open, and LookAtBundles opens,
 * snaps and closes a row of them. The moments call these after a first wait, and go on by hand
 * where a window has to be tapped or shown in a second state.
 */
namespace Moments;

public static class Browsing
{
    /// <summary>
    /// The window stays open on return, so the caller has to close it or leave it by a tap before
    /// showing the next.
    /// </summary>
    public static BundleOfferBase ShowBundle(this Tester tester, string id)
    {
        var offer = tester.Def<BundleOfferBase>(id);
        tester.Do(() => tester.Get<BundleOffersDisplayManager>().ShowWindow(offer));
        tester.Wait(1.6f);
        return offer;
    }

    /// <summary>
    /// Each picture is named after the offer's id, so an id given twice would use the same name
    /// twice.
    /// </summary>
    public static void LookAtBundles(this Tester tester, params string[] ids)
    {
        foreach (string id in ids)
        {
            tester.ShowBundle(id);
            tester.Snap(id);
            tester.Back();
        }
    }
}

public sealed class BundlePostersMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.LookAtBundles("BakersDozen_Bundle", "PennysPockets_Bundle", "Snowman_Bundle", "LastTram_Bundle");
        tester.Tap(tester.Find<UI.Hub.HudDropdown>());
    }
}

public sealed class BundleWindowsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        // The override names the Rare grade of HotSauce_Wpn in both of its lists. It has to be
        // added before the bundle's window is first shown below.
        BundleOfferOverrideData third = new("MissingPiece_Rare", [new("HotSauce_Wpn", Grade.Rare)], [new("HotSauce_Wpn", Grade.Rare)]);
        tester.Get<BundleOffersModule>().AddBundleOverride(tester.Def<BundleOfferBase>("MissingPiece_Bundle"), third);
        tester.LookAtBundles("Hamper_Bundle", "ThreeOfAKind_Bundle",
            "KitchenDrawer_Bundle", "Stapler_Bundle", "MissingPiece_Bundle", "BiscuitFrame_Bundle");
        // Two more Rare pieces change what the player owns, so the same bundle is shown a second
        // time and snapped as "pair".
        for (int i = 0; i < 2; i++) tester.Get<GameResourcesModule>().Add("HotSauce_Wpn", 1, Grade.Rare);
        tester.ShowBundle("MissingPiece_Bundle");
        tester.Snap("pair");
        tester.Back();
        tester.ShowBundle("BiscuitFrame_Bundle");
        // Single throws unless the window holds exactly one avatar view, so a second one would
        // stop the moment here.
        tester.Tap(tester.Find<FrameBundleWindow>().FindAll<UI.Profile.AvatarView>().Single());
        tester.Snap("frame");
        tester.Back();
        tester.ShowBundle("ClubSale_Offer");
        tester.Snap("club");
        tester.Tap("TO THE CLUB");
        tester.Find<MonthlyCardsWindow>();
    }
}

public sealed class PickAndMixMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.ShowBundle("PickAndMix_Bundle");
        tester.Tap(tester.Find<VariableItemView>());
        tester.Snap("choice");
        // Cells counts from 0, so this taps the second choice. The panel is there only after the
        // tap on the variable item.
        tester.Tap(tester.Find<ChoosePanel>().Cells[1]);
    }
}

public sealed class DroneOffersMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.LookAtBundles("Kettle_Offer", "Teapot_Offer");
        tester.ShowBundle("TeapotTrial_Offer");
        tester.Snap("trial");
        tester.Tap("TRY IT");
    }
}
