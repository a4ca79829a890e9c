using Newtonsoft.Json;

namespace Tests.Game.Util;

public class ToolboxTests
{
    [Theory]
    [InlineData(9999, false, "9999"), InlineData(10_000, false, "10.0K"), InlineData(-15_000, false, "-15.0K"), InlineData(100_500, false, "100K")]
    [InlineData(999_500, false, "1.0M"), InlineData(int.MinValue, false, "-2.15B"), InlineData(1500, true, "1.5K"), InlineData(0, true, "0")]
    public void Numbers_are_abbreviated(int value, bool force, string text) => Assert.Equal(text, value.Prettify(force));

    [Theory]
    [InlineData(3545, "59:05", "00h 59m"), InlineData(3723, "01:02:03", "01h 02m"), InlineData(183_845, "2d 03:04", "2d 03h")]
    public void Times_are_written(int seconds, string full, string brief)
    {
        TimeSpan time = JsonConvert.DeserializeObject<SerializedTime>($"{seconds}");
        Assert.Equal((full, brief), (time.Prettify(), time.PrettifyShort()));
    }

    [Theory, InlineData("$", "$1.99"), InlineData("GBP", "£1.99"), InlineData("???", "")]
    public void Prices_are_written_as_at_home(string currency, string text) => Assert.Equal(text, CultureUtils.FormatPrice(currency, 1.99m, new Log()));

    [Fact]
    public void Scaled_counts_look_round() => Assert.Equal([30, -20, 9, 28], new[] { 29, -19, 9, 28 }.Select(n => n.RoundFromX9()));

    [Fact]
    public void A_pair_is_abbreviated_together() => Assert.Equal(("500", "4.29B"), (500u, uint.MaxValue).Prettify());

    [Theory, InlineData(TimeIn.Milliseconds, 0.5), InlineData(TimeIn.Minutes, 30_000), InlineData(TimeIn.Days, 43_200_000)]
    public void A_number_is_a_time_in_its_unit(TimeIn unit, double seconds) =>
        Assert.Equal(seconds, TimeDisplayAttribute.GetTimeSpan(500, unit).TotalSeconds);

    [Fact]
    public void Only_a_file_below_the_content_has_a_path_in_the_project()
    {
        Assert.Equal("Assets/a.json", PathUtils.AssetsRelativePath("/game/content/a.json", "/game/content"));
        Assert.Throws<ArgumentException>(() => PathUtils.AssetsRelativePath("/home/a.json", "/game/content"));
    }

    /// <summary>The runtime's seeded generator is the same algorithm, and so can vouch for ours.</summary>
    [Theory, InlineData(0), InlineData(-77), InlineData(int.MinValue)]
    public void A_seed_gives_its_sequence_again_and_again(int seed)
    {
        static string Draws(Random r) =>
            string.Join(' ', Enumerable.Range(0, 60).Select(_ => (r.Next(), r.Next(7), r.Next(int.MinValue, int.MaxValue), r.NextDouble())));
        var random = new DeterministicRandom(seed);
        Assert.Equal(Draws(new Random(seed)), Draws(random));
        random.ResetBySeed(seed);
        Assert.Equal(Draws(new Random(seed)), Draws(random));
    }

    sealed record Option(int Place, int Weight) : IRandomByWeight;

    sealed class Loaded(double draw) : Random
    {
        public int Draws { get; private set; }
        public override double NextDouble() { Draws++; return draw; }
    }

    [Theory]
    [InlineData(new[] { 1, 3 }, 0.3, -1, 1), InlineData(new[] { 1, 3 }, 0.25, -1, 0), InlineData(new[] { 0, 0 }, 0.9, -1, 0)]
    [InlineData(new[] { 9, 1, 1 }, 0.4, 0, 1), InlineData(new[] { 4 }, 0.5, 0, null), InlineData(new int[0], 0.5, -1, null)]
    public void A_weighted_pick_takes_one_draw(int[] weights, double draw, int excluded, int? picked)
    {
        var (options, random) = (weights.Select((weight, i) => new Option(i, weight)).ToArray(), new Loaded(draw));
        Assert.Equal((picked, 1), (options.RandomElementByWeight(random, [.. options.Where(o => o.Place == excluded)])?.Place, random.Draws));
    }

    [Fact]
    public void A_date_in_the_data_has_its_month_first_and_is_UTC()
    {
        const string Text = "\"03/05/2025 14:07:09\"";
        var read = JsonConvert.DeserializeObject<UDateTime>(Text);
        Assert.Equal((new DateTime(2025, 3, 5, 14, 7, 9), DateTimeKind.Utc, Text), (read.dateTime, ((DateTime)read).Kind, JsonConvert.SerializeObject(read)));
        Assert.Throws<JsonSerializationException>(() => JsonConvert.DeserializeObject<UDateTime>("\"25/03/2025 14:07:09\""));
    }

    [Fact]
    public void A_polygon_becomes_a_fan() =>
        Assert.Equal([0, 2, 1, 0, 3, 2, 0, 4, 3, 9], PolygonTriangulation.GetFilledTriangles([9, 9, 9, 9, 9, 9, 9, 9, 9, 9], 5));

    [Fact]
    public void A_timer_stands_still_in_a_pause_and_never_runs_twice()
    {
        var loop = new MainLoop();
        using var owner = Scope.Application(loop, _ => { });
        int ticks = 0;
        var timer = new TaskTimer(owner, TimeSpan.FromSeconds(1), onTick: _ => ticks++);
        void Play(int frames) { for (int i = 0; i < frames; i++) loop.Frame(0.25f); }
        loop.Do(() => { timer.Invoke(); timer.Stop(); timer.Invoke(); timer.Invoke(); });
        Play(9);
        loop.TimeScale = 0;
        Play(20);
        Assert.Equal((2, 2.0), (ticks, timer.Stop()));
    }
}
