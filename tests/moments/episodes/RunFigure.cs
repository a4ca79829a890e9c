namespace Moments;

/// <summary>A crowd of 60 that is filled up as fast as the hero thins it, under the whole screen of a battle.</summary>
public sealed class CrowdedRunMoment() : RunMoment(3)
{
    const int Crowd = 60;

    public override void Play(Tester tester)
    {
        Enter(tester);
        Fight(tester, new(tester), 6);
    }

    public static void Fight(Tester tester, Pilot pilot, int seconds)
    {
        tester.Hero().Health!.CanIgnoreDamage = true;
        for (int i = 0; i < seconds; i++)
        {
            tester.SpawnCrowd(Crowd - tester.Get<EnemiesContainer>().EnemiesCount);
            pilot.PlayFor(1);
        }
    }
}

/// <summary>What the player waits for around a run, and what a crowded battle costs without a screen.</summary>
public sealed class RunFigure : Figure
{
    public override void Measure(string content)
    {
        var moment = new CrowdedRunMoment();
        moment.Start(content, game =>
        {
            var tester = new Tester(game);
            tester.Wait();
            var loader = tester.Get<SceneLoader>();
            tester.Do(() => tester.Get<Episodes.EpisodeEntry>()
                .TryStart(game.Scenes.Scope.Episode(3), Data.Episodes.EpisodeType.EpisodeDefault));
            Print("start to the first controllable frame", $"{Load():0.00} s");

            var pilot = new Pilot(tester);
            CrowdedRunMoment.Fight(tester, pilot, 20);
            const int Seconds = 30;
            double before = game.Loop.GameTime, took = Time(() => CrowdedRunMoment.Fight(tester, pilot, Seconds));
            Print("battle of 60 with HUD, cards and pilot", $"{(game.Loop.GameTime - before) / took:0} x real time");

            tester.Get<BattleRunData>().currentLevelDataIndex++;
            tester.Do(() => loader.LoadScene(new BattleScene(tester.Get<BattleRunData>().CurrentLevelData!.sceneName)));
            Print("stage change", $"{Load():0.00} s");

            // The fade's own length, and the work done behind it.
            double Load()
            {
                double start = game.Loop.RealTime, work = Time(() => tester.WaitUntil(() => !loader.IsLoading));
                return game.Loop.RealTime - start + work;
            }
        });
    }
}
