/*
 * Plays the first visits to the dock by tapping only where the guiding hand points, and checks
 * what those taps achieved. Each moment prepares an account at a certain episode, with chosen
 * doors still unknown and just enough resources, and its Follow then alternates between meeting a
 * door, following the hand for a fixed number of taps and going back to the dock. The tap counts
 * are part of the test: Expect looks at the game's modules right after them, and ExpectNoHand
 * makes sure that the hand has then gone.
 */
namespace Moments;

/// <summary>A player who does nothing but follow the hand.</summary>
public abstract class NewcomerMoment : Moment
{
    public sealed override void Play(Tester tester)
    {
        tester.Wait(0.1f);
        Follow(tester);
    }

    protected abstract void Follow(Tester tester);

    /// <summary>
    /// The compiler fills in `what` with the condition's source text, so a failed
    /// Expect(guide.Target == null) reports "expected guide.Target == null". Callers pass the
    /// condition alone.
    /// </summary>
    protected static void Expect(
        bool condition, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(condition))] string what = "")
    {
        if (!condition) throw new InvalidOperationException($"expected {what}");
    }

    /// <summary>A player who has just won the episode before `episode`, and opened the first chest long ago.</summary>
    protected static void Return(Scope account, int episode, params string[] newDoors)
    {
        account.Reach(episode, knowsDoors: false);
        // The doors named here stay unknown and can still be introduced; all others count as met.
        // "Daily" is left unknown for every caller.
        account.KnowDoors(except: [.. newDoors, "Daily"]);
        // With the first chest already claimed, the hand has no cause to lead there, as it does in
        // the first arrival.
        account.Get<MetaChestsModule>().SetChestClaimed(1);
        account.Get<EpisodeStartStatisticModule>().OnEpisodeStarted(account.Episode(1).id);
    }

    /// <summary>
    /// A slot without an entry counts as level 0.
    /// </summary>
    protected static int MainSlotLevel(Tester tester) =>
        tester.Get<SlotsUpgradeModule>().GetLevelsBySlot().GetValueOrDefault(EquipType.MainWeapon);
}

/// <summary>The bell, the chest, and the way to the first episode.</summary>
public sealed class FirstArrivalMoment : NewcomerMoment
{
    public override void Prepare(Scope account) => account.Reach(1, knowsDoors: false);

    protected override void Follow(Tester tester)
    {
        tester.MeetDoor("IronBell_Door_title");
        var guide = tester.Find<UI.Guide.GuideWindow>();
        tester.WaitUntil(() => guide.Words.ActiveInTree);
        tester.WalkTo(4.8f, 0);
        // Checked after walking aside, while the words are up: their X must exceed half their
        // width, so words 200 wide need an X above 100 to stay clear of the left edge.
        Expect(guide.Words.CanvasPosition.X > guide.Words.Size.X / 2);
        tester.WalkTo(0, 0);
        tester.FollowHand(1);
        tester.Wait(1.5f);
        Expect(tester.Get<MetaChestsModule>().CheckChestClaimed(1));
        tester.BackToTheDock();
        tester.FollowHand(1);
        tester.SeeThePrizes();
        tester.Wait(1.5f);
        // Once the prizes are closed, the hand must have moved on to the start button of the
        // episode window.
        Expect(guide.Target == tester.Find<EpisodeSelectWindow>().StartButton);
        tester.Do(() => tester.Get<UiWindowsManager>().Show<UI.Settings.SettingsPanel>());
        // With the settings on top, the hand must point at nothing, even though the start button
        // is still waiting beneath.
        Expect(guide.Target == null);
        tester.Back();
        tester.Wait(1.5f);
    }
}

/// <summary>The hospital opens two doors, and the second waits for the first: gadget, slot level, merge.</summary>
public sealed class AfterTheHospitalMoment : NewcomerMoment
{
    public override void Prepare(Scope account)
    {
        Return(account, 2, "Gear", "GlueBench");
        account.Give("OvenGlove_Gad");
        account.Give("Riveter_Wpn");
        account.Get<GameResourcesModule>().Add("Coins_Res", 700);
        account.Get<GameResourcesModule>().Add("MainCard_Res", 9);
    }

    protected override void Follow(Tester tester)
    {
        var equipment = tester.Get<EquipmentModule>();
        tester.MeetDoor("LostProperty_Spot_title");
        // Gives the second door time to appear, and then makes sure that it has not: the bench is
        // introduced only after the first door's steps are done and the player is back at the
        // dock.
        tester.Wait(3);
        Expect(!tester.Get<UiWindowsManager>().IsActive<VisualTutorialWindowUI>());
        tester.FollowHand(5);
        // The five taps cover two tasks, putting on the gadget and raising the main slot from 0 to
        // 1, so both are checked together.
        Expect(equipment.IsEquipped(EquipType.ArmorGadget) && MainSlotLevel(tester) == 1);
        tester.ExpectNoHand();
        tester.BackToTheDock();
        tester.MeetDoor("bench_title");
        tester.FollowHand(5);
        // The merge must leave the weapon equipped at the higher grade, not merely lying in the
        // inventory.
        Expect(equipment.IsEquipped("Riveter_Wpn", Grade.Uncommon));
        tester.Wait(3);
        tester.Snap("merged");
        tester.BackToTheDock();
        tester.ExpectNoHand();
    }
}

/// <summary>The special weapon, the first hero level, and in the end Otto.</summary>
public sealed class AfterTheHarbourMoment : NewcomerMoment
{
    public override void Prepare(Scope account)
    {
        Return(account, 3, "Heroes");
        account.Give("PartyPopper_Spc");
        account.Get<GameResourcesModule>().Add("Coins_Res", 700);
        account.Get<GameResourcesModule>().Add("Sandwich_Res", 16);
    }

    protected override void Follow(Tester tester)
    {
        var skins = tester.Get<PlayerSkinsModule>();
        tester.MeetDoor("heroes_title");
        tester.FollowHand(3);
        Expect(tester.Get<EquipmentModule>().IsEquipped(EquipType.SpecialWeapon));
        tester.BackToTheDock();
        tester.FollowHand(4);
        Expect(tester.Get<SkinsProgressionModule>().GetDataForSkin(skins.GetCurrentSkin()).Level == 1);
        tester.BackToTheDock();
        // Otto's cards are added only after the hero level is done. Given in Prepare, they could
        // draw the hand to him too early.
        tester.Do(() => tester.Get<GameResourcesModule>().Add("OttoCard_Res", 20));
        tester.FollowHand(4);
        Expect(skins.GetCurrentSkin() is PlayerData { Id: "Otto_Hero" });
        tester.BackToTheDock();
        tester.ExpectNoHand();
    }
}

/// <summary>
/// An upgrade that is nothing new is pointed out only after a defeat, until it is bought or the player turns back, and never to one who has
/// bought several.
/// </summary>
public sealed class AfterADefeatMoment : NewcomerMoment
{
    public override void Prepare(Scope account)
    {
        Return(account, 2);
        // Slots start at level 1, so the upgrade is no longer new and the hand stays away until a
        // defeat. After it, three taps bring the main slot to 2.
        account.RaiseSlots(1);
        account.Get<GameResourcesModule>().Add("Coins_Res", 3000);
        account.Get<GameResourcesModule>().Add("MainCard_Res", 30);
    }

    protected override void Follow(Tester tester)
    {
        tester.ExpectNoHand();
        Lose();
        tester.FollowHand(3);
        Expect(MainSlotLevel(tester) == 2);
        tester.BackToTheDock();
        tester.ExpectNoHand();

        Lose();
        tester.FollowHand(1);
        tester.Find<InventoryWindow>();
        tester.Wait(1);
        // Turning back without buying is enough to end the advice that this defeat brought.
        tester.Back();
        tester.ExpectNoHand();

        // Now several levels are bought, and even a defeat must not bring the hand back.
        tester.Do(() => tester.Get<SlotsUpgradeModule>().HackUpgradeAll(3));
        Lose();
        tester.ExpectNoHand();

        // Opening the talents gives the hand something else to point out after the next defeat,
        // although the slots no longer do.
        tester.Do(() => tester.Game.Scenes.Scope.OpenDoors("Talents"));
        Lose();
        tester.FollowHand(1);
        tester.Find<AccountProgressionTreeWindow>();
        tester.BackToTheDock();
        tester.ExpectNoHand();

        void Lose()
        {
            // Stands for a lost battle without playing one. The defeat is published before the
            // dock is loaded, so that it is already known when the new scene decides where the
            // hand points.
            tester.Do(() => tester.Get<EventBroker>().Publish(new DefeatEvent(default)));
            tester.Do(() => tester.Get<SceneLoader>().LoadMeta());
            tester.Wait();
            tester.WaitForScene();
        }
    }
}
