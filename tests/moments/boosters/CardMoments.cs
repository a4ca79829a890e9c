namespace Moments;

/// <summary>Ways to get at cards without earning them.</summary>
public static class Cards
{
    public static QuickBuff Card(this Tester tester, string name) => tester.Get<DefinitionsProvider>().Get<QuickBuff>(name + "_QB");

    /// <summary>The hero takes these, in this order.</summary>
    public static void TakeCards(this Tester tester, params string[] names) => tester.Do(() =>
    {
        foreach (var name in names)
            tester.Get<QuickBuffsController>().Choose(tester.Card(name), tester.Hero(), tester.Get<BoosterEffectsApplier>());
    });

    /// <summary>
    /// Sends in sturdy Grumbles from ahead and from the sides, which drop nothing, until there are so many. Always true, for use in a
    /// condition.
    /// </summary>
    public static bool KeepCrowd(this Tester tester, int count)
    {
        var all = tester.Get<DefinitionsProvider>();
        var random = tester.Get<Random>();
        for (int missing = count - tester.Get<EnemiesContainer>().GetAvailableEnemies.Count; missing > 0; missing--)
            tester.Do(() => tester.Get<EnemyFactory>().Spawn(
                all.Get<EnemyTemplate>(random.Pick(["Snapper_Enemy", "Snapper_Enemy", "Fidget_Enemy", "Backchat_Enemy", "Huff_Enemy"])),
                tester.Hero().Position + Bearing.Along(random.Between(110, 250)) * 6.5f,
                stackedBoosters: [(all.Get<BoosterEffectData>("Breakfast_Boost"), 30)], drop: new DropData()));
        return true;
    }

    /// <summary>Opens the choice of cards with just these.</summary>
    public static void Offer(this Tester tester, params string[] names) =>
        tester.Do(() => tester.Get<UiWindowsManager>().Show<ProgressionWindow>(w =>
        w.SetParameters(
            new(() => [.. names.Select(tester.Card).Select(card => (card, tester.Get<QuickBuffsController>().GetLevel(card)))]))));
}

/// <summary>A level is reached, a card is taken, and the next level offers a gold card.</summary>
public sealed class CardChoiceMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.TakeCards("5_Grenade", "5_Grenade", "5_Grenade", "5_Grenade", "3_TwoForOne", "9_Breakfast", "9_Breakfast");
        tester.Do(() => tester.Get<ExperienceController>().AddExp(100));
        tester.Wait(0.2f);
        tester.Snap("dealt");
        tester.Wait(0.5f);
        tester.Snap("offered");
        tester.Game.Input.Typed = "3";
        tester.Wait(0.3f);
        tester.Snap("taken");
        tester.Get<Levels.BattleRunData>().freeReRollsCount = 1;
        tester.Offer("9_Breakfast", "5_GrenadeEvo", "17_Skunk");
        tester.Wait(1.2f);
    }
}

/// <summary>The pictures of all cards, of two pick-ups and of the button for a new draw, large and small.</summary>
public sealed class CardIconsMoment : YardMoment
{
    sealed class Sheet : Window;

    public override void Play(Tester tester)
    {
        tester.Wait();
        string[] icons = [.. tester.Get<DefinitionsProvider>()
            .Get<QuickBuffsSet>("RunCards_Set").quickBuffs.Select(c => c.icon), "cocoa", "mystery_parcel", "reroll"];
        tester.Get<UiWindowsManager>().Show<Sheet>().With(Art.Kit.Panel().Fill().Column(40, Parts.Center).With(Grid(6, 160), Grid(17, 44)));
        tester.Wait();

        Element Grid(int columns, float size) => Parts.Grid(columns, 14).With([.. icons.Select(icon => new Picture(icon, size))]);
    }
}

/// <summary>All cards, three at a time, with the large figures that the best weapon gives them.</summary>
public sealed class EveryCardMoment : YardMoment
{
    public override void Prepare(Scope account)
    {
        account.Wear("Riveter_Wpn", Grade.Mythic);
        account.Get<AccountProgressionTreeModule>().HackUpgrade(TreeType.First, 99);
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        var all = tester.Get<DefinitionsProvider>().Get<QuickBuffsSet>("RunCards_Set").quickBuffs;
        foreach (var three in all.Chunk(3))
        {
            tester.Offer([.. three.Concat(all).Take(3).Select(card => card.Id[..^"_QB".Length])]);
            tester.Wait(1.2f);
            tester.Snap(three[0].id);
            tester.Game.Input.Typed = "1";          // the window stays open until a card is taken
            tester.Wait(1.2f);
        }
    }
}
