using Art.Shapes;
using Engine.World;
using Episodes;
using Meta.EpisodePassStatisctic;
using Meta.VisualTutorials;

namespace UI.Hub;

/// <summary>
/// The bell at the dock. Every episode won mends a share of it, and a tap rings it as well as it will ring by then.
/// Whole, it is shown to the player once more, has lost its crack, and hums over the dock by itself.
/// </summary>
public sealed class IronBell : Body
{
    const float HumEvery = 4;

    [Inject] readonly View view = null!;
    [Inject] readonly EpisodeEntry episodes = null!;
    [Inject] readonly EpisodePassStatisticModule passes = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly Model model;
    readonly Body middle;

    public IronBell()
    {
        model = Add(new Model("dock_bell"));
        middle = Add(new Body { Position = new(0, 2, 0) });
        middle.Add(new VisualTutorialGameObject("IronBell_Door", middle, "iron_bell", "IronBell_Door_title") { isRoom = false });
        var crown = middle.Add(new Body());
        crown.Add(new VisualTutorialGameObject("WholeBell_Door", crown, "whole_bell", "WholeBell_Door_title") { isRoom = false });
    }

    int All => episodes.MainSet.levelsOrderConfigs.Count;
    int Won => episodes.MainSet.levelsOrderConfigs.Count(episode => passes.Passed(episode.id));

    protected override void Start()
    {
        for (int i = Won * DockBell.Shards / All; i < DockBell.Shards; i++) model[$"shard{i}"].Size = -Vector3.One;
        if (Won > 0) middle.Add(new Halo(0xFFD24A, 1.2f, 0.2f * Won / All));
        windows.MakeTappable(middle.WorldPosition, new(150, 180), Ring);
        if (Won < All) return;
        model["crack"].Size = -Vector3.One;
        Hum();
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
        if (Won == All) view.Effects.Play("bell_peal", middle.WorldPosition);
        sounds.Play(Won == All ? "WholeBell_Snd" : Won > 0 ? "Bell_Snd" : "CrackedBell_Snd");
        windows.Show<TemporaryPopupWindow>(w => w.SetParameters(Won < All ? "bell_shards" : "bell_whole", Won, All));
    }
}
