/*
 * Puts the views of rewards, belongings, prices and skulls on one sheet, and drags the carousel to
 * show that it moves. WeaponRewardMoment plays the same sheet first, then uses the weapon popup
 * that the sheet has added to itself. What the views show comes from the game's definitions and
 * the account's resources, and is filled in when the sheet is shown.
 */
using Art;

namespace Moments;

/// <summary>The ways to show what a chest holds.</summary>
public class ChestViewsMoment : HubMoment
{
    public override void Prepare(Scope account) => account.Get<GameResourcesModule>().Add("Coins_Res", 900);

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() => tester.Get<UiWindowsManager>().Show<Sheet>());
        tester.Wait();
        tester.Drag(tester.Find<PossibleRewardsCarousel>(), new(-340, 0));
        tester.Wait(1);
    }

    sealed class Sheet : PanelWindow
    {
        [Inject] readonly DefinitionsProvider definitions = null!;
        [Inject] readonly GameResourcesModule resources = null!;

        readonly PossibleRewardsCarousel strip = new();
        readonly RewardPanel panel = new();
        readonly Rows<GameResourcesModule.ResourceData, ResourceCell> belongings = new();
        readonly CurrencyObj price = new(Skin.Heading);
        /// <summary>
        /// Four skulls that know their index and the total, so the two 4s must stay equal.
        /// </summary>
        readonly SkullView[] skulls = [.. Enumerable.Range(0, 4).Select(i => new SkullView(i, 4))];

        public Sheet() => Frame("rewards_title", width: 940).With(strip, panel, belongings.Row(gap: 16), Row(gap: 24).With(skulls), price);

        protected override void OnShow()
        {
            ResourceRewardData[] all = [.. definitions.GetAllOf<GameResource>().Select(resource => new ResourceRewardData(resource, 25))];
            strip.Setup(all);
            // The first three also fill the panel, so there must be at least three resources
            // defined.
            panel.ShowResources(all[..3]);
            // Added before the belongings are read, so that the list can include the weapon.
            resources.Add("DoorKnocker_Wpn", 1, Grade.Rare);
            belongings.Show([.. resources.GetAllResources().TakeLast(4)]);
            price.Setup(new PriceData.PriceElement(all[0].resource, 12_500));
            foreach (var skull in skulls) skull.UpdateState(0.75f);
            Add(new WeaponRewardPopup());
        }
    }
}

/// <summary>A weapon comes with enough cards for its slot's next level.</summary>
public sealed class WeaponRewardMoment : ChestViewsMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        var weapon = new ResourceRewardData(tester.Get<DefinitionsProvider>().Get<GameResourceBase>("HotSauce_Wpn"), 1, Grade.Epic);
        // Sheet is private to the base class, so it is found as a PanelWindow. Single throws
        // unless it holds exactly one popup.
        var popup = tester.Find<PanelWindow>().FindAll<WeaponRewardPopup>().Single();
        void Win() => tester.Do(() => popup.Animate(weapon, () => tester.Get<GameResourcesModule>().Add("MainCard_Res", 1)));
        // The first win is cut short: a tap after 0.2 seconds must close the popup within one
        // second. The second is left to play undisturbed.
        Win();
        tester.Wait(0.2f);
        tester.Tap(popup);
        tester.WaitUntil(() => !popup.IsOpen, seconds: 1);
        Win();
        tester.Wait(2);
    }
}
