/*
 * Shows the hub's hero pages, from Otto's invitation to his star, and then the account's level and
 * talents. HeroesMoment, HeroLevelMoment and HeroStarsMoment form a chain: each Play runs its base
 * first and goes on from the page where that ended. A change to an earlier script therefore moves
 * the start of the later ones. AccountLevelMoment and TalentsMoment stand alone.
 */
namespace Moments;

/// <summary>Otto on the podium.</summary>
public sealed class OttoAtTheDockMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.Recruit("Otto_Hero");
    }

    public override void Play(Tester tester)
    {
        // The wait is timed to catch Otto in the middle of his wave.
        tester.Wait(1.1f);
        tester.Snap("waving");
        tester.Wait(2);
    }
}

/// <summary>The crew, with Otto eight invitations short; then he gets them and joins.</summary>
public class HeroesMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        // With 12 cards he is eight short of the 20 he needs. Play adds 30 later, which makes 42
        // and is more than enough.
        account.Get<GameResourcesModule>().Add("OttoCard_Res", 12);
        account.Get<GameResourcesModule>().Add("Sandwich_Res", 180);
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() => tester.Get<UiWindowsManager>().Show<SkinSelectWindow>());
        tester.Wait();
        Look(tester, "penny");
        tester.Tap("Otto Crumb");
        Look(tester, "invited");
        tester.Do(() => tester.Get<GameResourcesModule>().Add("OttoCard_Res", 30));
        tester.Wait(0.1f);
        tester.Tap("Invite");
    }

    /// <summary>
    /// The hook through which this script takes its pictures. A subclass that only needs the steps
    /// overrides it.
    /// </summary>
    protected virtual void Look(Tester tester, string name) => tester.Snap(name);
}

public class HeroLevelMoment : HeroesMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Tap("Train");
        // Four levels here; HeroStarsMoment counts on from 4 to 9, which makes ten in all.
        // Changing this number means changing that loop's start.
        for (int level = 0; level < 4; level++) tester.Tap("Level up");
        tester.Wait(1);
    }

    /// <summary>
    /// Left empty so that the inherited steps run without taking HeroesMoment's pictures again.
    /// </summary>
    protected override void Look(Tester tester, string name) { }
}

/// <summary>At the highest level without a star; then he gets one.</summary>
public sealed class HeroStarsMoment : HeroLevelMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        for (int level = 4; level < 10; level++) tester.Tap("Level up");
        tester.Snap("capped");
        tester.Tap("Next star");
        tester.Tap("Next star");
        tester.Wait(1);
    }
}

public sealed class AccountLevelMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() => tester.Get<AccountProgressionModule>().AddExp(100));
        // The window is not opened by this script: it has to come up by itself once the experience
        // is added.
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<AccountLvlRewardWindow>);
        tester.Wait(2);
    }
}

/// <summary>At level 7 with some classes passed; the next one is bought.</summary>
public sealed class TalentsMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.BeOfLevel(7);
        account.OpenDoors("Talents");
        // Raises the first tree by 11 and the second by 2 before the hub loads, so the page opens
        // with some classes already passed.
        account.Get<AccountProgressionTreeModule>().HackUpgrade(TreeType.First, 11);
        account.Get<AccountProgressionTreeModule>().HackUpgrade(TreeType.Second, 2);
    }

    public override void Play(Tester tester)
    {
        tester.Wait(1);
        tester.Snap("hub");
        tester.Tap(tester.Find<TalentsTab>());
        // The talent to buy is read from the module's progress and then matched to its node, so
        // the script keeps working if the number of passed classes changes.
        var next = tester.Get<AccountProgressionTreeModule>().GetCurrProgress(TreeType.First).Next;
        tester.Tap(tester.Find<LevelAbilityTemplate>(node => node.Talent == next));
        tester.Snap("asking");
        tester.Tap("Learn");
    }
}
