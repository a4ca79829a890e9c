/*
 * Pins down the helpers for text, numbers, time, random draws, collections, pools and node trees
 * with small inputs and exact results. Most tests call a helper directly and need no game; the
 * timer test drives a bare main loop by hand. Many rows stand at an edge, such as the last number
 * before an abbreviation, an empty list or the smallest integer.
 */
using System.Globalization;
using Newtonsoft.Json;

namespace Tests.Game.Util;

public class ToolboxTests
{
    /// <summary>
    /// Short forms begin at 10,000 unless forced and have three digits at most. 999,500 rounds up
    /// to 1000K and is therefore written as 1M. The smallest integer is a case of its own, because
    /// its positive counterpart does not fit into an int.
    /// </summary>
    [Theory]
    [InlineData(9999, false, "9999"), InlineData(10_000, false, "10K"),
        InlineData(-15_000, false, "-15K"), InlineData(100_500, false, "100K")]
    [InlineData(999_500, false, "1M"), InlineData(int.MinValue, false, "-2.15B"), InlineData(1500, true, "1.5K"), InlineData(0, true, "0")]
    public void Numbers_are_abbreviated(int value, bool force, string text) => Assert.Equal(text, value.Prettify(force));

    /// <summary>
    /// 183,845 s are 2 days, 3 hours, 4 minutes and 5 seconds. Once there are days the seconds are
    /// dropped, and the short form keeps just the two largest units.
    /// </summary>
    [Theory]
    [InlineData(3545, "59:05", "00h 59m"), InlineData(3723, "01:02:03", "01h 02m"), InlineData(183_845, "2d 03:04", "2d 03h")]
    public void Times_are_written(int seconds, string full, string brief)
    {
        TimeSpan time = JsonConvert.DeserializeObject<SerializedTime>($"{seconds}");
        Assert.Equal((full, brief), (time.Prettify("d"), time.PrettifyShort("d")));
    }

    /// <summary>
    /// The game's language decides, and the machine only refines it: German on a Swiss machine
    /// keeps the Swiss point, while German on an American one gets the comma.
    /// </summary>
    [Theory]
    [InlineData(LanguageType.de, "en-US", "1234,5"), InlineData(LanguageType.de, "de-CH", "1234.5")]
    [InlineData(LanguageType.en, "de-DE", "1234.5"), InlineData(LanguageType.en, "", "1234.5")]
    [InlineData(LanguageType.ptBr, "", "1234,5")]
    public void Numbers_are_written_in_the_language_of_the_game(LanguageType language, string machine, string text) =>
        Assert.Equal(text, 1234.5.ToString(CultureUtils.For(language, CultureInfo.GetCultureInfo(machine))));

    /// <summary>
    /// Both a symbol and a currency code are understood. An unknown currency gives an empty text,
    /// not an exception.
    /// </summary>
    [Theory, InlineData("$", "$1.99"), InlineData("GBP", "£1.99"), InlineData("???", "")]
    public void Prices_are_written_as_at_home(string currency, string text) =>
        Assert.Equal(text, CultureUtils.FormatPrice(currency, 1.99m, new Log()));

    /// <summary>
    /// A last digit of 9 is moved one away from zero, in both directions. A lone 9 stays, and so do
    /// numbers with another ending.
    /// </summary>
    [Fact]
    public void Scaled_counts_look_round() => Assert.Equal([30, -20, 9, 28], new[] { 29, -19, 9, 28 }.Select(n => n.RoundFromX9()));

    [Fact]
    public void A_pair_is_abbreviated_together() => Assert.Equal(("500", "4.29B"), (500u, uint.MaxValue).Prettify());

    /// <summary>
    /// What she has must not look like what she needs. 14,980 would round to 15K and is cut to
    /// 14.9K instead. 11,610 and 11,640 both read 11.6K, so the first goes down one more step to
    /// 11.5K. Equal amounts stay equal.
    /// </summary>
    [Theory]
    [InlineData(14_980, 15_000, "14.9K", "15K"), InlineData(249_700, 250_000, "249K", "250K"), InlineData(11_610, 11_640, "11.5K", "11.6K")]
    [InlineData(999_700, 1_000_000, "999K", "1M"), InlineData(15_000, 15_000, "15K", "15K"), InlineData(9998, 9999, "9998", "9999")]
    public void Too_little_does_not_look_like_enough(int has, int needs, string first, string second) =>
        Assert.Equal((first, second), (has, needs).Prettify());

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
        // Sixty rounds of four kinds of draw in one text. The range from the smallest to the
        // largest integer is wider than an int can hold, so it tests a separate way of drawing.
        static string Draws(Random r) =>
            string.Join(' ', Enumerable.Range(0, 60)
                .Select(_ => (r.Next(), r.Next(7), r.Next(int.MinValue, int.MaxValue), r.NextDouble())));
        var random = new DeterministicRandom(seed);
        Assert.Equal(Draws(new Random(seed)), Draws(random));
        // After 240 draws the generator is set back, and has to repeat its sequence from the
        // beginning.
        random.ResetBySeed(seed);
        Assert.Equal(Draws(new Random(seed)), Draws(random));
        random.ResetBySeed(seed);
        // The first double is stretched over the range from 2 to 10; five decimals suffice for a
        // float.
        Assert.Equal(2 + 8 * new Random(seed).NextDouble(), random.NextFloat(2, 10), 5);
    }

    /// <summary>
    /// `Place` keeps options apart, since records with equal values are equal and two options may
    /// have the same weight.
    /// </summary>
    sealed record Option(int Place, int Weight) : IRandomByWeight;

    /// <summary>
    /// Gives a fixed draw and counts how often it was asked.
    /// </summary>
    sealed class Loaded(double draw) : Random
    {
        public int Draws { get; private set; }
        public override double NextDouble() { Draws++; return draw; }
    }

    /// <summary>
    /// The draw is scaled by the sum of the weights that remain. With 1 and 3, 0.3 gives 1.2 and
    /// falls to the second, while 0.25 gives exactly 1 and still belongs to the first. Without the
    /// 9, 0.4 of 2 is 0.8 and picks the next option. If the weights are all 0 the first is taken,
    /// and with no option left the result is null.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 3 }, 0.3, -1, 1), InlineData(new[] { 1, 3 }, 0.25, -1, 0), InlineData(new[] { 0, 0 }, 0.9, -1, 0)]
    [InlineData(new[] { 9, 1, 1 }, 0.4, 0, 1), InlineData(new[] { 4 }, 0.5, 0, null), InlineData(new int[0], 0.5, -1, null)]
    public void A_weighted_pick_takes_one_draw(int[] weights, double draw, int excluded, int? picked)
    {
        var options = weights.Select((weight, i) => new Option(i, weight)).ToArray();
        var random = new Loaded(draw);
        // One draw is taken even when nothing can be picked, so a shared seeded sequence stays in
        // step.
        Assert.Equal(
            (picked, 1), (options.RandomElementByWeight(random, [.. options.Where(o => o.Place == excluded)])?.Place, random.Draws));
    }

    [Fact]
    public void A_date_in_the_data_has_its_month_first_and_is_UTC()
    {
        const string Text = "\"03/05/2025 14:07:09\"";
        var read = JsonConvert.DeserializeObject<UDateTime>(Text);
        Assert.Equal((new DateTime(2025, 3, 5, 14, 7, 9), DateTimeKind.Utc, Text),
            (read.dateTime, ((DateTime)read).Kind, JsonConvert.SerializeObject(read)));
        // 25 is no month; the text is refused and not read as day first.
        Assert.Throws<JsonSerializationException>(() => JsonConvert.DeserializeObject<UDateTime>("\"25/03/2025 14:07:09\""));
    }

    /// <summary>
    /// Five corners make three triangles, or nine indices, and all of them start at corner 0. The
    /// array is longer and filled with 9, so the last 9 shows that nothing is written past the end.
    /// </summary>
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
        // A tick adds 1 from the constructor's callback and 10 from this one, so 11 means that
        // both ran once.
        timer.AddCallBack(tick: _ => ticks += 10);
        void Play(int frames) { for (int i = 0; i < frames; i++) loop.Frame(0.25f); }
        // A stopped timer may start again, but the last `Invoke` meets a running one and must not
        // start a second run.
        loop.Do(() => { timer.Invoke(); timer.Stop(); timer.Invoke(); timer.Invoke(); });
        // 9 × 0.25 = 2.25 s hold two whole ticks, which gives 22. Two runs side by side would give
        // 44.
        Play(9);
        loop.TimeScale = 0;
        Play(20);
        // `Stop` returns the time of the completed ticks, 2 s, and the 20 paused frames have added
        // nothing.
        Assert.Equal((22, 2.0), (ticks, timer.Stop()));
    }

    [Fact]
    public void Queries_walk_what_they_are_given()
    {
        int[] numbers = [3, 4, 5];
        HashSet<int> odd = [7];
        odd.AddRange(numbers.WhereNot(n => n % 2 == 0));
        Assert.Equal([3, 5, 7], odd.Order());
        Assert.Equal((24, 2), (numbers.FastSum(n => 2 * n), numbers.ToDictionary(n => n).FastCount(entry => entry.Value > 3)));
        // Asking for more than there is gives what there is; the order is random and so is sorted
        // away.
        Assert.Equal(numbers, numbers.TakeRandom(50, new Random(1)).Distinct().Order());
        Assert.Equal("target", Assert.Throws<ArgumentNullException>(() => CollectionUtils.AddRange<int>(null!, null!)).ParamName);
    }

    [Fact]
    public void A_cached_text_is_made_once()
    {
        Func<string>[] texts =
            [() => IntToStringCache.GetPretty(12_345),
                () => IntToStringCache.GetFormatted("x{0}", 7), () => FloatToStringCache.GetString(1.5f)];
        Assert.Equal(["12.3K", "x7", "1.50"], texts.Select(text => text()));
        // Compares references: an equal text that was built anew would fail.
        Assert.All(texts, text => Assert.Same(text(), text()));
    }

    [Theory, InlineData(0, false, "+0"), InlineData(1.256f, true, "+1.26%"), InlineData(-0.5f, false, "-0.5")]
    public void A_change_is_written_with_its_sign(float value, bool isPct, string text) =>
        Assert.Equal(text, value.FixedStyleFloat().AddPctSign(isPct));

    /// <summary>
    /// A trailing slash leaves an empty name, and null is passed through.
    /// </summary>
    [Theory, InlineData("a/b/c.json", "c.json"), InlineData("c", "c"), InlineData("a/", ""), InlineData(null, null)]
    public void A_file_is_named_by_what_follows_the_last_slash(string? path, string? name) =>
        Assert.Equal(name, PathUtils.GetFileName(path));

    /// <summary>
    /// A wrong element type and broken text both give false, and so does `null`, although it is
    /// valid JSON.
    /// </summary>
    [Theory, InlineData("[1, 2]", true), InlineData("[1, \"two\"]", false), InlineData("[1", false), InlineData("null", false)]
    public void Foreign_text_is_read_without_throwing(string json, bool sound) =>
        Assert.Equal(sound, JsonUtils.TrySerializeFromJson<int[]>(json, out _));

    [Theory, InlineData(true, 7), InlineData(false, 1)]
    public void An_optional_setting_overrides_only_while_it_is_on(bool enabled, int expected)
    {
        int setting = 1;
        // The result says whether the setting was replaced; when the option is off, the variable
        // keeps its 1.
        Assert.Equal((enabled, expected), (new Optional<int>(7, enabled).TryOverride(ref setting), setting));
    }

    [Fact]
    public void Unix_times_count_from_1970_in_UTC()
    {
        var date = DateTimeUtils.ConvertFromUnixTimestamp(86_400.5);
        Assert.Equal((new DateTime(1970, 1, 2, 0, 0, 0, 500), DateTimeKind.Utc), (date, date.Kind));
        // The date is turned into local time first, so the way back has to take its `Kind` into
        // account.
        Assert.Equal(86_400.5, date.ToLocalTime().ConvertToUnixTimestamp().TotalSeconds);
    }

    [Fact]
    public void A_pool_gives_back_what_was_released_until_it_is_cleared()
    {
        using var pools = new ClassPoolManager();
        var list = pools.Get<List<int>>();
        pools.Release(list);
        Assert.Same(list, pools.Get<List<int>>());
        // The only pooled list is in use again at this point, so a new one has to be made.
        Assert.NotSame(list, pools.Get<List<int>>());
        pools.Release(list);
        // Drops the list released just before, which the next `Get` would otherwise return.
        pools.Clear<List<int>>();
        Assert.NotSame(list, pools.Get<List<int>>());
    }

    [Fact]
    public void Children_are_searched_depth_first_and_switched_together()
    {
        var root = new Node { Name = "x" };
        var deep = root.Add(new Node()).Add(new Node { Name = "x" });
        root.Add(new Node { Name = "x" });
        // The root has the same name but is not a result itself. The grandchild is found before
        // the second child, because the first branch is searched to its end.
        Assert.Same(deep, root.RecursiveFindChild("x"));
        Assert.Equal((true, false), (root.HasActiveChildren(), root.EnableOrDisableAllChildren(false).HasActiveChildren()));
    }
}
