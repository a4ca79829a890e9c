/*
 * Measures a leaderboard filled to 100 rows, and the memory that boards and garden use when asked
 * for their marks. It waits for a round with the server, so that there is a group, and then fills
 * that group with made-up users. After timing the opening and the scrolling, it opens the garden,
 * starts its event and counts the bytes of one round of questions. GroupLike is public and builds
 * such groups from any existing one.
 */
using IronwakeServerShared.Services;

namespace Moments;

/// <summary>A full board, without the drawing; and what the boards and the garden ask of each frame at the dock.</summary>
public sealed class BoardFigure : Figure
{
    /// <summary>A group like that one, with so many rows, and the player in that place.</summary>
    public static GroupDataShared_V2 GroupLike(GroupDataShared_V2 like, int place, int rows) => new()
    {
        LeaderBoardVersion = like.LeaderBoardVersion, GroupId = like.GroupId,
        EndTime = like.EndTime, YourPlace = place, YourPoints = 1000 - place,
        Users = [.. Enumerable.Range(1, rows)
            .Select(n => new LeaderBoardUserDataShared_V2($"{n}", $"Number {n}", 1000 - n, null, null, n == place, false))],
    };

    public override void Measure(string content) => new CheerChartMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.Wait();
        // Without a finished round there might be no group yet, and the lines below rely on one.
        tester.AwaitRound();
        var boards = tester.Get<GlobalLeaderboardsModule>();
        var windows = tester.Get<UiWindowsManager>();
        var farm = tester.Get<FarmModule>();
        var group = boards.GetActualGroupDataShared(boards.LeaderboardType)!;
        // The group is changed in place, so the module itself holds the new rows. They run from
        // 999 points down to 900, and row 100 is the player's.
        group.Users = GroupLike(group, 100, 100).Users;
        // Only Users was taken from the made-up group, so the place is set separately to agree
        // with them.
        group.YourPlace = 100;
        Print("a board of 100 rows opens, the first time",
            $"{Time(() => { tester.Do(() => windows.Show<GlobalLeaderboardWindow>()); Frame(); }) * 1000:0} ms");
        // Takes the worst of 40 frames, two thirds of a second of play, in which the list moves
        // down to the player's row.
        Print("its longest frame, scrolling to the last row", $"{Enumerable.Range(0, 40).Max(_ => Time(Frame)) * 1000:0.0} ms");

        // Open and with an event running, so that the garden's questions are not answered early by
        // a closed door.
        tester.Do(() => game.Scenes.Scope.OpenDoors("RoofGarden"));
        tester.Do(() => tester.Get<TemporaryEventsModule>().StartNextEvent(GardenerMoment.Schedule));
        var offers = tester.Get<FarmOffersModule>();
        var manager = tester.Get<GlobalLeaderboardManager>();
        Print("boards and garden, asked for their marks", $"{Cost(Ask).Bytes} bytes");

        void Frame() => game.Frame(1 / 60f);

        // Does by hand what a frame at the dock would ask. The ticks get zero seconds, so no time
        // passes for them.
        void Ask()
        {
            ((ITick)farm).Tick(0);
            ((ITick)manager).Tick(0);
            // A single & evaluates both sides, so each property is read even if an earlier one is
            // false; && would leave some out of the figure.
            _ = farm.ShouldShowPoi & farm.ShouldShowTraderPoi & offers.ShouldShowPoi & farm.TimeLeft > TimeSpan.Zero;
            _ = boards.CanShowLeaderboard(boards.LeaderboardType) & ((UI.Hub.IStartWindow)manager).CanShow;
        }
    });
}
