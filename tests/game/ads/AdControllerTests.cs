/*
 * Checks the marks, notices, refusals and timing of an advertisement controller against a source
 * that answers on command. The theory plays a script of words: some start controller calls, others
 * settle the task the source handed out last, and the state is read once at the end. The two timed
 * tests take their controller from a running TestGame instead, so that retries and delays follow
 * the game's loop. Order matters throughout, because a call to the source replaces the completion
 * it will later be answered through.
 */
namespace Tests.Game.Ads;

public class AdControllerTests
{
    const string Unit = "unit";

    /// <summary>Answers when the test says so.</summary>
    sealed class Source(bool multiple = false) : IAndControllerProvider<string, int>, IAdsControllerRequester<int>
    {
        /// <summary>
        /// Load swaps in a new completion, so an answer has to be given after the call it is meant
        /// for. One given earlier would settle an object nobody waits on.
        /// </summary>
        public TaskCompletionSource<Callback<bool>> Loading = new();
        public TaskCompletionSource<Callback<int>> Display = new(), Closing = new();
        public int Loads;

        public bool CanShowMultiple => multiple;
        public bool CanCancelAfterShow => false;
        /// <summary>
        /// One object serves as provider and requester, so what a test settles or counts here is
        /// what the controller sees, and releasing has nothing to do.
        /// </summary>
        public IAdsControllerRequester<int> CreateRequester(string request) => this;
        public void ReleaseRequester(IAdsControllerRequester<int> requester) { }
        public Task<Callback<int>> Show() => (Display = new()).Task;
        public Task<Callback<int>> Reward() => (Closing = new()).Task;
        public Task<Callback<int>> Cancel() => Callback<int>.Failed("Not supported").AsTask();

        public Task<Callback<bool>> Load(CancellationToken ct)
        {
            Loads++;
            // The local keeps this attempt's completion, since a later Load replaces the field and
            // a late cancellation must not hit the newer attempt. TrySetCanceled is used because
            // the token may fire after an answer was given, when SetCanceled would throw.
            var answer = Loading = new();
            ct.Register(() => answer.TrySetCanceled(ct));
            return answer.Task;
        }
    }

    /// <summary>Marks: Proceeding, Loaded, Showing, Canceled. `told`: + and - for each change of loaded.</summary>
    [Theory]
    [InlineData("load", "P", "")]
    [InlineData("load loaded", "PL", "+")]
    [InlineData("load empty", "", "")]
    [InlineData("load timeout", "", "")]
    [InlineData("load throws", "", "", "broken")]
    [InlineData("load loaded load", "PL", "+", "Already loading")]
    [InlineData("show", "", "", "Not loading")]
    [InlineData("load show", "P", "", "Not loaded")]
    [InlineData("load loaded show", "PLS", "+")]
    [InlineData("load loaded show show", "PLS", "+", "Showing now")]
    [InlineData("load loaded show fails", "", "+-")]
    [InlineData("load loaded show crashes", "", "+-", "broken")]
    [InlineData("load loaded show displayed", "S", "+-")]
    [InlineData("load loaded show displayed closed", "", "+-")]
    [InlineData("multiple load loaded show displayed", "PLS", "+")]
    [InlineData("multiple load loaded show displayed closed", "PL", "+")]
    [InlineData("load cancel", "PC", "")]
    [InlineData("load cancel loaded", "PLC", "+")]
    [InlineData("load cancel loaded show", "PL", "+", "Was canceled")]
    [InlineData("load cancel cancel loaded show", "PLC", "+", "Was canceled")]
    [InlineData("load loaded cancel", "", "+-")]
    [InlineData("load loaded cancel load loaded", "PL", "+-+")]
    [InlineData("cancel", "", "", "Not loading")]
    public void Each_event_leaves_its_marks(string events, string marks, string told, string? refusal = null)
    {
        // The word is read here as a switch and stays in the script, which is why the steps below
        // hold an empty action for it.
        var source = new Source(events.StartsWith("multiple"));
        var controller = new AdsController<string, int>(source);
        string changes = "";
        controller.OnLoadedChanged += (_, isLoaded) => changes += isLoaded ? "+" : "-";
        List<Task> calls = [];
        // The async wrapper yields a Task that can be listed with the others, and keeps an
        // exception inside it instead of letting it escape from the step.
        async Task Cancel() => await controller.Cancel(Unit);
        var steps = new Dictionary<string, Action>
        {
            ["multiple"] = () => { },
            ["load"] = () => calls.Add(controller.Load(Unit)),
            ["show"] = () => calls.Add(controller.Show(Unit)),
            ["cancel"] = () => calls.Add(Cancel()),
            ["loaded"] = () => source.Loading.SetResult(Callback.Success),
            ["empty"] = () => source.Loading.SetResult(Callback.Failed.WithError("No fill")),
            ["timeout"] = () => source.Loading.SetCanceled(),
            ["throws"] = () => source.Loading.SetException(new IOException("broken")),
            ["displayed"] = () => source.Display.SetResult(Callback.Success),
            ["fails"] = () => source.Display.SetResult(Callback.Failed.WithError("no")),
            ["crashes"] = () => source.Display.SetException(new IOException("broken")),
            ["closed"] = () => source.Closing.SetResult(Callback.Success),
        };
        var loop = new MainLoop();
        foreach (string step in events.Split(' ')) loop.Do(steps[step]);

        bool[] has = [controller.IsProceed(Unit), controller.IsLoaded(Unit), controller.IsShowing(Unit), controller.IsCanceled(Unit)];
        // The letters are matched to the flags by position, so PLSC and the array must keep the
        // same order. With the first two flags true and the others false the result is "PL".
        Assert.Equal((marks, told), (string.Concat("PLSC".Where((_, i) => has[i])), changes));
        // Takes the first faulted call, unwraps the AggregateException and cuts the message at "
        // (" to drop its details. A canceled task is not faulted, so "load timeout" expects null
        // here.
        Assert.Equal(refusal, calls.Find(call => call.IsFaulted)?.Exception!.InnerException!.Message.Split(" (")[0]);
    }

    [Fact]
    public void A_preload_waits_ever_longer_gives_up_after_its_budget_and_is_not_begun_twice()
    {
        using var game = new TestGame();
        var source = new Source();
        var controller = game.Get<AdsEnvironment>().CreateController(source);
        List<double> attempts = [];
        double start = game.Host.Loop.RealTime;
        Task preload = null!;
        game.Tester.Do(() => preload = controller.Preload([new AdsPreloadRequest<string>(Unit, 10, 30)]));
        game.Tester.WaitUntil(seconds: 40, condition: () =>
        {
            // Notes the time of a new load, rounded to half seconds so that the length of a frame
            // does not matter: 11.1 becomes 11.
            if (source.Loads > attempts.Count) attempts.Add(Math.Round((game.Host.Loop.RealTime - start) * 2) / 2);
            // Asks again at each check while the first preload runs. If that began a second one,
            // extra loads would break the expected times.
            if (!preload.IsCompleted) game.Tester.Do(() => controller.Preload(new AdsPreloadRequest<string>(Unit, 10, 30)));
            return preload.IsCompleted;
        });
        // An attempt lasts 10 s without an answer, then comes a pause of 1 s and next of 1.5 s: 0
        // + 10 + 1 = 11, and 11 + 10 + 1.5 = 22.5. The third is still waiting when the 30 s run
        // out.
        Assert.Equal([0, 11, 22.5], attempts);
        Assert.Collection(game.TakeFaults(),
            fault => Assert.EndsWith("gave up after 30 s", fault.Text),
            fault => Assert.EndsWith("03: no answer in 10 s", fault.Text));
    }

    [Theory]
    [InlineData(0.5f, false, 1.5f)]
    [InlineData(3, false, -1)]
    [InlineData(0.5f, true, 1.5f)]
    public void The_time_of_a_load_counts_against_the_delay(float loadSeconds, bool joinsPreload, float timeToShow)
    {
        using var game = new TestGame();
        var source = new Source();
        var controller = game.Get<AdsEnvironment>().CreateController(source);
        // NaN stands for "not announced" and cannot pass the comparison below.
        float announced = float.NaN;
        controller.OnRequestStart += data => announced = data.TimeToShow;
        if (joinsPreload) game.Tester.Do(() => controller.Preload([new AdsPreloadRequest<string>(Unit, 10, 30)]));
        game.Tester.Do(() => controller.Request(Unit, delay: 2, loadAfterShow: true));
        game.Tester.Wait(loadSeconds);
        game.Tester.Do(() => source.Loading.SetResult(Callback.Success));
        // Longer than the 1.5 s that may remain of the delay, so the show has begun and Display is
        // the completion that the later step must settle.
        game.Tester.Wait(1.6f);
        // The announced time is the delay less the loading time: 2 - 0.5 = 1.5, and 2 - 3 = -1,
        // which is passed on as a negative number.
        Assert.Equal(timeToShow, announced, 0.05f);
        // Still one load, also where a preload was already under way: the request joins it.
        Assert.Equal(1, source.Loads);

        game.Tester.Do(() => source.Display.SetResult(Callback.Success));
        game.Tester.Do(() => source.Closing.SetResult(Callback.Success));
        // Closing brings the second load, as loadAfterShow asks.
        Assert.Equal(2, source.Loads);
    }
}
