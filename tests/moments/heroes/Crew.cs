/*
 * Shows the heroes on their pages, in rewards and in a fight. Recruit makes a hero the chosen one
 * while the account is being prepared, so the scene starts with that hero. LaterHeroesMoment only
 * previews heroes and needs none of them unlocked. The crowd moments share one script and differ
 * just in the id they pass on.
 */
namespace Moments;

public static class Crew
{
    /// <summary>The hero joins without invitations, and is chosen.</summary>
    public static PlayerBaseData Recruit(this Scope account, string id)
    {
        var skins = account.Get<PlayerSkinsModule>();
        var hero = account.Get<DefinitionsProvider>().Get<PlayerBaseData>(id);
        // Unlocks only a hero who is still locked, so it can be called for one the account already
        // has. Choosing comes after unlocking.
        if (!skins.IsUnlocked(hero)) skins.UnlockSkin(hero);
        skins.ChangeSkin(hero);
        return hero;
    }
}

/// <summary>The page of each hero who joins after Otto.</summary>
public sealed class LaterHeroesMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        foreach (var name in new[] { "Mira", "Fern", "Purl", "Waddle" })
        {
            var hero = tester.Get<DefinitionsProvider>().Get<PlayerBaseData>(name + "_Hero");
            // Opens the page with this hero previewed, without choosing him or her for the
            // account.
            tester.Open<SkinSelectWindow>(w => w.PreviewSkin = hero);
            tester.Snap(name);
            tester.Open<SkinInfoWindow>(w => w.PreviewSkin = hero);
            tester.Snap(name + "Stars");
            // Both windows are closed before the next name, so each hero's pages open over the
            // bare hub.
            tester.Do(tester.Get<UiWindowsManager>().HideAll);
            tester.Wait();
        }
    }
}

/// <summary>A legendary hero sparkles in the gear window and on his card, and invitations show whom they are for.</summary>
public sealed class InvitationsMoment : HubMoment
{
    public override void Prepare(Scope account) => account.Recruit("Waddle_Hero");

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Open<InventoryWindow>();
        tester.Snap("gear");
        tester.Open<SkinSelectWindow>();
        tester.Snap("crew");
        var cards = tester.Get<DefinitionsProvider>().GetAllOf<SkinCardResource>();
        // Offers five of every hero's card at once, so that all their faces stand in one grid.
        tester.Open<RewardsWindow>(w => w.SetParameters(cards.Select(card => new ResourceRewardData(card, 5))));
        tester.Wait(1);
        // Gathers the names of the pictures drawn in the grid. The check asks only that three of
        // them are there; others do not matter.
        var pictures = tester.Find<GiftGrid>().FindAll<Picture>().Select(picture => picture.Art).ToHashSet();
        if (!pictures.IsSupersetOf(["otto_icon", "otto_card", "waddle_figure"])) throw new InvalidOperationException("a face is missing");
    }
}

/// <summary>A hero stands in a crowd, and shows what she or he does about it.</summary>
public abstract class CrewInACrowdMoment(string hero) : YardMoment
{
    public override void Prepare(Scope account) => account.Recruit(hero);

    public override void Play(Tester tester)
    {
        tester.Wait();
        // Seven enemies in a row, from -3 to 3: Snappers at the even steps and Fidgets between
        // them, so four of one and three of the other.
        for (int i = 0; i < 7; i++) tester.Spawn(i % 2 == 0 ? "Snapper" : "Fidget", i - 3, 1);
        tester.Wait(1.2f);
        tester.Snap("coming");
        tester.Wait(1.2f);
    }
}

public sealed class MiraInACrowdMoment() : CrewInACrowdMoment("Mira_Hero");
public sealed class FernInACrowdMoment() : CrewInACrowdMoment("Fern_Hero");
public sealed class PurlInACrowdMoment() : CrewInACrowdMoment("Purl_Hero");
public sealed class WaddleInACrowdMoment() : CrewInACrowdMoment("Waddle_Hero");
