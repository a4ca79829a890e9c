namespace Moments;

/// <summary>Single runs and stages in the gear of a first try, without revives.</summary>
public static class Trials
{
    /// <summary>A whole run, as Penny with the Riveter unless others are named. A weapon comes in the grade of what it replaces.</summary>
    public sealed class Run(int episode, Skill skill, int seed, string? weapon = null, string? hero = null)
        : RunMoment(episode), ITrial<RunReport>
    {
        public RunReport Report { get; private set; } = null!;

        public override void Prepare(Scope account)
        {
            if (hero != null) account.Recruit(hero);
            base.Prepare(account);
            if (weapon == null) return;
            var slot = account.Get<DefinitionsProvider>().Get<InventoryItemConfigBase>(weapon).EquipType;
            account.Wear(weapon, account.Get<EquipmentModule>()[slot]!.ItemData.Grade);
        }

        public override void Play(Tester tester)
        {
            Enter(tester);
            Report = new Pilot(tester, seed, skill).PlayRun();
        }
    }

    /// <summary>
    /// The second stage of episode 3, with a few plain cards and up to two of the one
    /// in question. No others come, and the hero cannot lose.
    /// </summary>
    public sealed class Card(string? id, int seed) : RunMoment(3, stage: 2), ITrial<RunReport>
    {
        static readonly ParamModificatorBoosterData noExperience =
            new() { parameterType = ParamType.ExperienceModifier, modificationType = ModificatorType.Pct, value = -1 };

        public RunReport Report { get; private set; } = null!;

        public override void Play(Tester tester)
        {
            Enter(tester);
            tester.Get<BattleRunData>().freeRevives = 99;
            tester.Do(() => tester.Hero().AddEffect(noExperience));
            tester.TakeCards("1_Bolts", "1_Bolts", "2_Espresso", "8_Shocker");
            if (id != null)
                tester.TakeCards(
                    [.. Enumerable.Repeat(
                        id[..^"_QB".Length], Math.Min(2, tester.Get<DefinitionsProvider>().Get<QuickBuff>(id).maxCountPerSession))]);
            var pilot = new Pilot(tester, seed, Skill.Typical);
            pilot.PlayUntil(() => tester.Get<Level>().Find<ExitPoint>() is { IsOpen: true });
            Report = pilot.Report;
        }
    }
}

/// <summary>A moment that has something to tell when it has been played.</summary>
public interface ITrial<out TReport>
{
    TReport Report { get; }
}
