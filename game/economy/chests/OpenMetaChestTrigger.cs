using Data.GameResources;
using Engine.World;
using Meta.GameResources;
using UI.Prompts;

namespace Meta.MetaChests;

/// <summary>The place at the dock where the next chest stands, with its prompt.</summary>
public sealed class OpenMetaChestTrigger : Body
{
    static readonly Vector3 promptHeight = new(0, 1.16f, 0);

    [Inject] readonly MetaChestsModule chests = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly View view = null!;

    readonly Model model;
    readonly Halo shine;

    public OpenMetaChestTrigger()
    {
        model = Add(new Model("dock_chest") { Motion = "idle" });
        shine = Add(new Body { Position = new(0, 0.4f, -0.5f) }).Add(new Halo(0xFFD24A, 1.3f, 0.6f, Dot.Rays) { Spin = 0.08f });
    }

    protected override void Start() => PutNext();

    void PutNext()
    {
        if (chests.Next is not { } chest)
        {
            Destroy();
            return;
        }
        (model.Motion, shine.Enabled) = ("idle", false);
        model.Play("arrive");
        var prompt = windows.Show<PromptsContainer>().Get<MetaChestPrompt>();
        prompt.Show(new(Position + promptHeight, chest,
            closeCallback: () => Open(chest, prompt), onTimerOff: () => (model.Motion, shine.Enabled) = ("eager", true)));
    }

    async void Open(MetaChest chest, MetaChestPrompt prompt)
    {
        prompt.Hide();
        if (chests.Claim(chest) is { } rewards)
        {
            using (windows.Block()) await Burst();
            Publish(new RewardsClaimedEvent(rewards, RewardSource.OpenMetaChest));
            await Until(() => windows.IsHudOnTop);
            model.Stop("open");
        }
        PutNext();
    }

    async ValueTask Burst()
    {
        model.Motion = "idle";
        model.Play("open");
        sounds.Play("Chest_Snd");
        await Wait(0.35f);
        view.Effects.Play("dock_chest_burst", Position + new Vector3(0, 0.5f, 0.2f));
        await Wait(0.65f);
    }
}
