using Art.Shapes;

namespace UI.Hub;

/// <summary>How many shards the bell last showed; null until the first visit to the dock since the game was started.</summary>
public sealed class BellMemory
{
    public int? Shards { get; set; }
}

/// <summary>
/// The bell at the dock. Each episode won brings a shard, which flies there once no window is open; a tap rings the bell. Once it is
/// whole, it has no crack, hums by itself, and is introduced to the player again.
/// </summary>
public sealed class IronBell : Body
{
    const float HumEvery = 4, QuietSeconds = 0.6f;

    [Inject] readonly View view = null!;
    [Inject] readonly EpisodeEntry episodes = null!;
    [Inject] readonly EpisodePassStatisticModule passes = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly BellMemory memory = null!;
    [Inject] readonly SceneLoader scenes = null!;
    [Inject] readonly Player hero = null!;

    readonly Model model;
    readonly Body middle;

    public IronBell()
    {
        model = Add(new Model("dock_bell"));
        middle = Add(new Body { Position = new(0, 2, 0) });
        middle.Add(new VisualTutorialGameObject("IronBell_Door", middle, "iron_bell", "IronBell_Door_title") { isRoom = false });
        var crown = middle.Add(new Body());
        crown.Add(new VisualTutorialGameObject("WholeBell_Door", crown, "whole_bell", "WholeBell_Door_title")
        {
            isRoom = false, endsStory = true,
        });
    }

    int EpisodeCount => episodes.MainSet.levelsOrderConfigs.Count;
    int WonCount => episodes.MainSet.levelsOrderConfigs.Count(episode => passes.Passed(episode.id));

    protected override void Start()
    {
        if (WonCount > 0) middle.Add(new Halo(0xFFD24A, 1.2f, 0.2f * WonCount / EpisodeCount));
        windows.MakeTappable(middle.WorldPosition, new(150, 180), Ring);
        if (WonCount < EpisodeCount)
        {
            ShowNewShard();
            return;
        }
        model["crack"].Size = -Vector3.One;
        Hum();
    }

    async void ShowNewShard()
    {
        var plate = windows.Show<PromptsContainer>().Get<BellPlate>();
        plate.Show(new(WorldPosition + new Vector3(0, 4.3f, 0)));
        ShowShards(memory.Shards ?? WonCount, plate);
        if (memory.Shards >= WonCount) return;

        do
        {
            await Until(IsSeen);
            await Wait(QuietSeconds);      // two pop-ups have a short gap between them
        }
        while (!IsSeen());
        sounds.Play("Chest_Snd");
        await plate.Fly(hero.Position + new Vector3(0, 3.6f, 0), middle.WorldPosition);
        ShowShards(WonCount, plate);
        model.Play("ring");
        view.Effects.Play("bell_peal", middle.WorldPosition);
        sounds.Play("Bell_Snd");

        bool IsSeen() => windows.IsHudOnTop && !windows.IsBlocked && !scenes.IsLoading && DockScreen.Shows(view, WorldPosition);
    }

    void ShowShards(int count, BellPlate plate)
    {
        memory.Shards = count;
        plate.ShowCount(count, EpisodeCount);
        for (int i = 0; i < DockBell.Shards; i++)
            model[$"shard{i}"].Size = i < count * DockBell.Shards / EpisodeCount ? default : -Vector3.One;
    }

    async void Hum()
    {
        while (true)
        {
            view.Effects.Play("bell_hum", middle.WorldPosition);
            await Wait(HumEvery);
        }
    }

    void Ring()
    {
        model.Play("ring");
        if (WonCount == EpisodeCount) view.Effects.Play("bell_peal", middle.WorldPosition);
        sounds.Play(WonCount == EpisodeCount ? "WholeBell_Snd" : WonCount > 0 ? "Bell_Snd" : "CrackedBell_Snd");
        windows.Show<TemporaryPopupWindow>(
            w => w.SetParameters(WonCount < EpisodeCount ? "bell_shards" : "bell_whole", WonCount, EpisodeCount));
    }
}
