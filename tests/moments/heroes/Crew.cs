using Data.Skins;
using Meta.Skins;
using UI.Skins;

namespace Moments;

public static class Crew
{
    /// <summary>The hero joins without invitations, and is chosen.</summary>
    public static PlayerBaseData Recruit(this Scope account, string id)
    {
        var (skins, hero) = (account.Get<PlayerSkinsModule>(), account.Get<DefinitionsProvider>().Get<PlayerBaseData>(id));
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
            tester.Open<SkinSelectWindow>(w => w.PreviewSkin = hero);
            tester.Snap(name);
            tester.Open<SkinInfoWindow>(w => w.PreviewSkin = hero);
            tester.Snap(name + "Stars");
            tester.Do(tester.Get<UiWindowsManager>().HideAll);
            tester.Wait();
        }
    }
}

/// <summary>A hero stands in a crowd, and shows what she or he does about it.</summary>
public abstract class CrewInACrowdMoment(string hero) : YardMoment
{
    public override void Prepare(Scope account) => account.Recruit(hero);

    public override void Play(Tester tester)
    {
        tester.Wait();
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
