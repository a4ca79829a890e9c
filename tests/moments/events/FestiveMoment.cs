/*
 * Sets up players for festival days: the base class fixes the seed, the date, the dressed hub and
 * the account, and the two subclasses choose the festival. A Play calls Arrive before it walks or
 * taps.
 */
namespace Moments;

/// <summary>A player of level 14, at noon on a day of a festival.</summary>
public abstract class FestiveMoment(DateTime today, string dressing) : Moment
{
    public const int Year = 2090;

    public override bool HoldsFestivals => true;
    public override Scene FirstScene => new HubScene(dressing);

    public override StartOptions StartedWith => new("--seed", "1");
    public override DateTime StartDate => today;

    public override void Prepare(Scope account)
    {
        account.Reach(3);
        account.BeOfLevel(14);
        // Seasons without a start lock are skipped; the others are forced open, so the date alone
        // need not unlock them.
        foreach (var season in account.Get<DefinitionsProvider>().GetAllOf<GlobalSeasonEventConfig>())
            if (season.StartLock is { } shut) account.Get<LocksResolver>().ForceOpen(shut);
        account.Get<GameResourcesModule>().Add("Coins_Res", 5000);
    }

    /// <summary>Closes the start window, and whatever else comes up.</summary>
    public static void Arrive(Tester tester) => tester.CloseAllPopUps();
}

public abstract class LanternNightMoment() : FestiveMoment(new(Year, 10, 12, 12, 0, 0), SeasonEventModule.MetaSceneHalloween);

public abstract class SnowedInMoment() : FestiveMoment(new(Year, 12, 1, 12, 0, 0), SeasonEventModule.MetaSceneChristmas);
