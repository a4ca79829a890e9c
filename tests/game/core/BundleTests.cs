/*
 * Tests how a scene packed in a bundle is downloaded, checked, cached, opened and closed, and what
 * the player sees when it cannot be had. The constructor copies the content to a temporary folder,
 * zips a changed scene into the server's files and writes a manifest that fits it. Each test then
 * damages or edits that copy before it starts a game or runs the content check, since both read
 * the files from there. `Enter` and `AwaitHome` wait for the loader to finish, the first for a
 * scene that loads and the second for a failure that leads back to the hub.
 */
using System.IO.Compression;
using Moments;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tests.Game.Core;

/// <summary>A game whose manifest lists one bundle, with a copy of the practice yard, which lies among its server's files.</summary>
public sealed class BundleTests : IDisposable
{
    const string Annex = "Annex_Scene";

    /// <summary>
    /// xUnit builds a new instance for each case, so each has its own copy and may change or delete
    /// files without touching the others.
    /// </summary>
    readonly string content = Directory.CreateTempSubdirectory("ironwake").FullName;
    /// <summary>
    /// `served` is the bundle as the server offers it; deleting it makes a download impossible.
    /// `manifest` keeps the text as first written, from which tests derive damaged versions.
    /// </summary>
    readonly string served, manifest;

    public BundleTests()
    {
        Folders.Copy(Path.Combine(AppContext.BaseDirectory, "content"), content);
        // The file name is made of bundle name, version and extension, and must agree with the
        // `BundleInfo` below: with version 4 the check looks for `an_nex.4.engine3d`.
        served = Path.Combine(
            Directory.CreateDirectory(Path.Combine(content, "server/files/bundles/Android")).FullName, "an_nex.3.engine3d");
        var yard = JObject.Parse(File.ReadAllText(Path.Combine(content, "definitions/levels/common/SceneData.json")))[BattleScene.Yard];
        ((JArray)yard!["objects"]!).Add(JObject.Parse("""
            { "name": "Lever", "what": { "behaviours": [{ "Kind": "SpecialPoint", "gameObjectsToActivate": ["Levr"] }] } }
            """));          // a misspelt name, which only the log and the check report
        // Both must be closed before the file is opened again, because the zip directory is
        // written on closing; size and checksum would otherwise describe an incomplete file.
        using (var zip = ZipFile.Open(served, ZipArchiveMode.Create))
        using (var entry = new StreamWriter(zip.CreateEntry($"SceneData/{Annex}.json").Open())) entry.Write(yard);
        using var file = File.OpenRead(served);
        var bundle = new BundleInfo
        {
            BundleName = "an_nex", Version = 3, Size = file.Length,
            Crc = AssetBundle.Checksum(file), AssetsInfo = [new() { AssetName = $"SceneData/{Annex}.json" }],
        };
        // Serialized without spaces, on which the replacements such as `Version":3` in the tests
        // below rely.
        manifest = JsonConvert.SerializeObject(new BundlesManifest { BundlesInfoDictionary = { [bundle.BundleName] = bundle } });
        File.WriteAllText(Path.Combine(content, "BundlesManifest.json"), manifest);
    }

    public void Dispose() => Directory.Delete(content, true);

    [Fact]
    public void A_scene_is_downloaded_once_and_then_played_from_the_cache()
    {
        var game = new TestGame(new InContent(content));
        Assert.False(game.Get<BundleResourceManager>().CanLoadSynchronously(Annex));
        Enter(game);
        Assert.Equal(Annex, game.Get<Level>().Scene.Id);
        Assert.Contains("an_nex_3/SceneData/Annex_Scene.json(0): SpecialPoint of \"Lever\"", Assert.Single(game.TakeFaults()).Text);
        game.Tester.Wait(2);

        // With the server's file gone, the second game can only play the scene from the cache.
        File.Delete(served);
        string cache = game.Get<BundleCache>().CachedBundlesDir;
        // An older version, a similar name, a part of a download and a stray file: the restart
        // must clear them all away and keep `an_nex_3`. The bundle's name has an underscore
        // itself, so the version is what follows the last one.
        foreach (var stale in new[] { "an_nex_2", "an_3", "an_nex_3.part", "junk" }) File.WriteAllText(Path.Combine(cache, stale), "");
        using var again = game.Restart(new InContent(content));
        Assert.Equal(["an_nex_3"], Directory.GetFiles(cache).Select(Path.GetFileName));
        Enter(again);
        Assert.Equal(Annex, again.Get<Level>().Scene.Id);
        Assert.Single(again.TakeFaults());
    }

    [Fact]
    public void The_check_looks_into_the_scenes_in_bundles()
    {
        string grind = Path.Combine(content, "definitions/modes/gigagrind/GigaGrindConfig.json");
        var written = JObject.Parse(File.ReadAllText(grind));
        // One scene lies in the bundle and the other nowhere. Only the second may be reported as
        // missing, while the fault inside the first shows that the bundle was opened.
        foreach (string scene in new[] { Annex, "Annexe_Scene" })
            ((JArray)written.SelectToken("$..LevelsPool")!).Add(new JObject { ["sceneName"] = scene });
        File.WriteAllText(grind, written.ToString());
        var faults = IronwakeGame.Check(content, new IronwakeServer.EmbeddedServer(playerFolder: "", content));
        Assert.Equal(
            [
                "SpecialPoint of \"Lever\": gameObjectsToActivate names the object \"Levr\", which is not there",
                "there is no SceneData \"Annexe_Scene\"",
            ],
            faults.Select(fault => fault.Message).Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// Each row spoils one thing. The second puts a 1 before the digits of the size, so 2345 would
    /// become 12345, and the expected text stops after that first digit. The third changes the name
    /// in the entry but leaves the dictionary key. The fourth adds an asset in another folder whose
    /// bare name is the same.
    /// </summary>
    [Theory]
    [InlineData("Version\":3", "Version\":4", "an_nex needs the file server/files/bundles/Android/an_nex.4.engine3d")]
    [InlineData("Size\":", "Size\":1", "an_nex has the Size 1")]
    [InlineData("BundleName\":\"an_nex\"", "BundleName\":\"annex\"", "\"an_nex\" cannot be the name of this bundle")]
    [InlineData("AssetsInfo\":[", "AssetsInfo\":[{\"AssetName\":\"Annex_Scene.json\"},", "\"Annex_Scene\" is listed twice")]
    public void The_check_tells_of_bundles_that_no_player_could_load(string written, string changed, string fault)
    {
        File.WriteAllText(Path.Combine(content, "BundlesManifest.json"), manifest.Replace(written, changed));
        var told = Assert.Single(IronwakeGame.Check(content, new IronwakeServer.EmbeddedServer(playerFolder: "", content)));
        Assert.StartsWith($"BundlesManifest.json(0): {fault}", $"{told}");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void No_run_is_begun_and_paid_whose_last_stage_cannot_be_had(bool isDrawn)
    {
        string path = Path.Combine(content, "definitions/episodes/EpisodeConfig/E04_Promenade.json");
        var written = JObject.Parse(File.ReadAllText(path));
        ((JArray)written["levels"]!).Add(new JObject { ["sceneName"] = Annex });
        File.WriteAllText(path, written.ToString());
        File.Delete(served);
        using var game = new TestGame(new InContent(content));
        bool paid = false;
        // A drawn run brings its scenes in the request, while an episode takes them from its
        // definition, so both sources have to be looked through.
        BattleRequest request = isDrawn
            ? new(new(EpisodeType.GigaGrind, null)) { Scenes = [BattleScene.Yard, Annex] }
            : new(new(EpisodeType.EpisodeDefault, game.Get<DefinitionsProvider>().Get<EpisodeConfig>("E04_Promenade")));
        request = request with { MayShowInterstitial = false, Fee = new(() => true, () => paid = true, () => { }) };
        game.Tester.Do(() => game.Get<BattleEntry>().TryStart(request));
        AwaitHome(game);
        Assert.False(paid);
        Assert.True(game.Get<UiWindowsManager>().IsActive<UI.ErrorWindow>());
        Assert.NotEmpty(game.TakeFaults());
    }

    [Theory, InlineData("at the start"), InlineData("in a list"), InlineData("by resource"), InlineData("ahead of its use")]
    public void A_bundle_is_fetched_beforehand_and_can_be_closed_again(string how)
    {
        var eager = BundlesManifest.Parse(manifest);
        eager.LoadOnStartBundlesList.Add("an_nex");
        File.WriteAllText(Path.Combine(content, "BundlesManifest.json"), JsonConvert.SerializeObject(eager));
        using var game = new TestGame(new InContent(content));
        var bundles = game.Get<BundleResourceManager>();
        var list = new LoadBundlesListTask(bundles, [bundles.GetBundleInfoForResource(Annex)!]);
        // Sizes are rounded up to whole kilobytes, so 1001 bytes show as 2kB.
        Assert.Equal((0, $"0kB/{(new FileInfo(served).Length + 999) / 1000}kB"), (list.GetNormalizedProgress(), list.GetStatusMessage()));
        game.Tester.Await(async () =>
        {
            await (how switch
            {
                "at the start" => bundles.DownloadBundlesOnStart(),
                "in a list" => list.Load(default),
                "by resource" => bundles.DownloadResourceBundle(Annex, default),
                _ => bundles.Preload(Annex, default),
            });
            return true;
        });
        // The list task reports only its own loading and stays at 0 when the bundle comes another
        // way. Only `Preload` also opens the bundle; the other three just put it in the cache.
        Assert.Equal((how == "in a list" ? 1 : 0, how == "ahead of its use"),
            (list.GetNormalizedProgress(), bundles.IsBundleLoaded("an_nex")));
        Assert.Equal(File.ReadAllBytes(served), File.ReadAllBytes(bundles.GetBundlePathByResName(Annex)));
        Assert.Equal([3], game.Get<BundleCache>().GetAllCachedBundles()["an_nex"]);

        string name = Path.GetFileNameWithoutExtension(Assert.Single(bundles.GetBundleResources("an_nex")).AssetName);
        // Both ways to the scene must give the same object, not two copies.
        Assert.Same(bundles.Load<SceneData>(name), game.Get<DefinitionsProvider>().Get<SceneData>(Annex));
        Assert.Null(game.Tester.Await(() => bundles.LoadAsync<SceneData>("unknown", default)));
        bundles.UnloadBundle("an_nex");
        // Closing the bundle takes its scenes from the definitions as well.
        Assert.Null(game.Get<DefinitionsProvider>().TryGet<SceneData>(Annex));
    }

    [Theory, InlineData("missing"), InlineData("changed"), InlineData("longer")]
    public void A_bundle_that_cannot_be_had_leads_home_and_the_player_is_told(string how)
    {
        var bytes = File.ReadAllBytes(served);
        // Flipping one bit keeps the length, so only the checksum can reveal the change; "longer"
        // adds a byte to this and no longer has the listed size.
        bytes[^1] ^= 1;
        if (how == "missing") File.Delete(served);
        else File.WriteAllBytes(served, how == "longer" ? [.. bytes, 0] : bytes);
        using var game = new TestGame(new InContent(content));
        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new BattleScene(Annex)));
        AwaitHome(game);
        Assert.True(game.Get<UiWindowsManager>().IsActive<UI.ErrorWindow>());
        Assert.Empty(game.Get<BundleCache>().GetDownloadedBundles(BundlesManifest.Parse(manifest)));
        Assert.NotEmpty(game.TakeFaults());
    }

    [Fact]
    public void A_newer_manifest_takes_the_place_of_a_damaged_one_unless_it_names_paths()
    {
        string folder = Directory.CreateDirectory(Path.Combine(content, "server/files/manifests")).FullName;
        File.WriteAllText(Path.Combine(folder, "BundlesManifest.2.json"), manifest);
        // The replacement turns the bundle's name into a path leading out of its folder, for which
        // the whole manifest is refused and null comes back.
        File.WriteAllText(Path.Combine(folder, "BundlesManifest.3.json"), manifest.Replace("an_nex", "../SaveData/key"));
        using var game = new TestGame(new InContent(content));
        var manifests = game.Get<AssetBundleManifestCache>();
        // A torn text is stored as version 2, so that `Load` has to replace it with the server's,
        // as the local file shows afterwards.
        manifests.SaveAndClearUnExist("{ torn", 2);
        Assert.Single(game.Tester.Await(() => manifests.Load(2, timeout: 60))!.BundlesInfoDictionary);
        Assert.Null(game.Tester.Await(() => manifests.Load(3, timeout: 60)));
        Assert.Equal(manifest, File.ReadAllText(manifests.GetLocalManifestPath(2)));
        Assert.Equal(2, game.TakeFaults().Length);
        // This is the standard check value of CRC-32 for the digits 1 to 9.
        Assert.Equal(0xCBF43926, AssetBundle.Checksum(new MemoryStream("123456789"u8.ToArray())));
    }

    static void AwaitHome(TestGame game)
    {
        // The download runs in real time but the pauses in game time, so both clocks have to move
        // on for the loader to give up.
        game.Tester.WaitInRealTimeUntil(() =>
        {
            game.Tester.Wait(0.2f);         // the pauses between the attempts
            return !game.Get<SceneLoader>().IsLoading;
        });
        Assert.IsType<UI.Hub.HubScene>(game.Host.Scenes.Scene);
    }

    static void Enter(TestGame game)
    {
        var loader = game.Get<SceneLoader>();
        game.Tester.Do(() => loader.LoadScene(new BattleScene(Annex)));
        game.Tester.WaitInRealTimeUntil(() => !loader.IsLoading);
    }
}
