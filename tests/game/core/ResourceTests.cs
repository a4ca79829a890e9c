/*
 * Checks how resources are found by name, kept, described and let go. The provider tests put small
 * private classes behind the real ones: Shelf counts its loads, so a test can tell an answer from
 * memory from a new fetch. The tests of definitions and of pools run a whole TestGame instead, and
 * the one about languages writes its own content folder.
 */
namespace Tests.Game.Core;

public sealed class ResourceTests
{
    /// <summary>Has one thing, and counts how often that was fetched.</summary>
    sealed class Shelf(string thing, bool isAtHand) : IResourceProvider
    {
        public int Loads { get; private set; }

        public bool Exist(string name) => name == "cake";
        /// <summary>
        /// False for an unknown name too, so a caller has to ask Exist as well to tell "not here"
        /// from "not at once".
        /// </summary>
        public bool CanLoadSynchronously(string name) => isAtHand && Exist(name);
        public Task Preload(string name, CancellationToken token) => Task.CompletedTask;
        public Task<T?> LoadAsync<T>(string name, CancellationToken token) where T : class => Task.FromResult(Load<T>(name));

        public T? Load<T>(string name) where T : class
        {
            // Counted before the cast, so a request for the wrong type counts as a load although
            // it yields null.
            Loads++;
            return thing as T;
        }
    }

    [Fact]
    public async Task What_must_be_fetched_is_passed_over_unless_one_may_wait()
    {
        Shelf far = new("far", isAtHand: false), near = new("near", isAtHand: true);
        var both = new CompositeResourceProvider([far, near]);
        // The far shelf comes first in the list. Load passes over it because it cannot answer at
        // once, while LoadAsync may wait and takes it.
        Assert.Equal(("near", "far"), (both.Load<string>("cake"), await both.LoadAsync<string>("cake", CancellationToken.None)));
        // A name that exists but must be waited for fails differently from one that no shelf has,
        // as the next two checks show.
        Assert.Throws<InvalidOperationException>(() => new CompositeResourceProvider([far]).Load<string>("cake"));
        Assert.Throws<KeyNotFoundException>(() => both.Load<string>("pie"));
        await Assert.ThrowsAsync<KeyNotFoundException>(() => both.Preload("pie", CancellationToken.None));
    }

    [Fact]
    public async Task A_cache_and_a_reference_load_once_until_they_are_cleared()
    {
        var shelf = new Shelf("near", isAtHand: true);
        var cached = new CachedResourceProvider(shelf);
        Assert.Equal("near", await cached.LoadAsync<string>("cake", CancellationToken.None));
        Assert.Null(cached.Load<Uri>("cake"));
        cached.Dispose();
        // One load before Dispose and one after it make two, so the request for a Uri was answered
        // without the shelf. The tuple is evaluated from left to right, so Loads is read after the
        // Load beside it.
        Assert.Equal(("near", 2), (cached.Load<string>("cake"), shelf.Loads));

        // The same shelf goes on counting, from the two loads above.
        var reference = new AssetReference<string>("cake");
        await reference.LoadAsync(shelf);
        Assert.Equal(("near", "near", 4), (reference.Load(shelf), reference.Load(shelf), shelf.Loads));
        reference.Clear();
        Assert.Equal(("near", 5), (reference.Load(shelf), shelf.Loads));
    }

    [Fact]
    public void The_game_gives_its_definitions_and_its_art_by_name()
    {
        using var game = new TestGame();
        var provider = new ByResourcesResourceProvider(game.Get<DefinitionsProvider>(), game.Get<IArt>());
        Assert.Equal(BattleScene.Yard, provider.Load<SceneData>(BattleScene.Yard)!.Id);
        Assert.NotNull(provider.Load<Shape>("snapper"));
        // The name is known, but as a Shape: asking for another type gives null and does not
        // throw.
        Assert.Null(provider.Load<SceneData>("snapper"));
        Assert.False(provider.Exist("Unheard"));
    }

    [Fact]
    public void Extra_information_comes_from_those_who_know_that_kind()
    {
        var manager = new ResourceExtraInfoManager();
        var data = new Dictionary<string, string>();
        manager.Register(new Lengths());
        manager.Process("cake", data);
        manager.Process(7, data);
        // The "4" is the length of "cake". The number 7 added nothing, since Lengths refuses
        // whatever is not a string.
        Assert.Equal("4", Assert.Single(data).Value);
    }

    sealed class Lengths : IResourceExtraInfoProvider
    {
        public bool CanProvideFor(object resource) => resource is string;
        public void Provide(object resource, Dictionary<string, string> data) => data.Add("Length", $"{resource.CastTo<string>()!.Length}");
    }

    [Theory, InlineData(false, "Tea"), InlineData(true, "<color=\"#FF0000FF\">#tea</color>")]
    public void What_a_language_lacks_is_English_for_players_and_red_for_testers(bool isTester, string shown)
    {
        var content = Directory.CreateTempSubdirectory();
        File.WriteAllText(Path.Combine(content.CreateSubdirectory("texts/en").FullName, "all.json"), """{ "tea": "Tea" }""");
        // The folder for German exists but holds no texts, so the language can be chosen and "tea"
        // is still lacking.
        content.CreateSubdirectory("texts/de");
        var texts = new LocalizationManager(new(content.FullName, ""), new(), new(new StartOptions(isTester ? ["--dev"] : [])), new());
        texts.ChangeLanguage(LanguageType.de);
        // Deleted before the check, so Localize has to work with what was read by then, and the
        // folder goes even if the check fails.
        content.Delete(recursive: true);
        Assert.Equal(shown, texts.Localize("tea"));
    }

    [Fact]
    public void When_memory_is_tight_the_pools_drop_what_waits_and_keep_what_is_in_use()
    {
        using var game = new TestGame();
        var nodes = game.Get<ObjectPool>();
        var classes = game.Get<ScopedClassPoolManager>();
        var waiting = nodes.Get<Body>();
        var used = nodes.Get<Body>();
        var list = classes.Get<List<int>>();
        waiting.Release();
        classes.Release(list);
        // At this moment the node in waiting and the list are back in their pools, and used is
        // still out.
        game.Tester.Do(() => game.Host.Loop.Events.Publish(new LowMemory()));
        game.Tester.Wait();
        // Released only after the warning, so the pool has to take it back and hand out the same
        // node again.
        used.Release();
        Assert.Null(waiting.Parent);
        Assert.Same(used, nodes.Get<Body>());
        Assert.NotSame(list, classes.Get<List<int>>());
    }
}
