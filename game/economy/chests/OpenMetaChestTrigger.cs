namespace Meta.MetaChests;

/// <summary>
/// The place at the dock where the next chest stands. The chest hops while it can be opened: by its prompt, or by walking up to it.
/// </summary>
public sealed class OpenMetaChestTrigger : InteractionPointWithActivationOnApproach
{
    [Inject] readonly MetaChestsModule chests = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly View view = null!;

    /// <summary>Null while one is being opened.</summary>
    MetaChest? chest;
    Ref<MetaChestPrompt> prompt;
    Halo shine = null!;

    public override string? LockedTextKey => chest is { openLock: { } shut } && !locks.IsUnlocked(shut) ? shut.DescLocalizationKey : null;

    Model Model => ((DockStation)Node).Model;

    protected override void Start()
    {
        shine = Node.Add(new Body { Position = new(0, 0.7f, -0.8f) }).Add(new Halo(0xFFD24A, 2.1f, 0.6f, Dot.Rays) { Spin = 0.08f });
        PlaceNextChest();
    }

    protected override void OnMeasured()
    {
        base.OnMeasured();
        shine.Enabled = chest != null && locks.IsUnlocked(chest.openLock);
        Model.Motion = shine.Enabled ? "eager" : "idle";
    }

    protected override void Show()
    {
        if (chest == null) return;
        prompt = ui.Show<PromptsContainer>().Get<MetaChestPrompt>();
        prompt.Get!.Show(new(PromptPosition, chest, closeCallback: ShowWindowOnInteraction));
    }

    protected override void Hide()
    {
        prompt.Get?.Hide();
        prompt = default;
    }

    protected override async void ShowWindowOnInteraction()
    {
        if (chest == null || chests.Claim(chest) is not { } rewards) return;
        chest = null;
        Hide();
        StopPlayerMove();
        using (ui.Block()) await Burst();
        Publish(new RewardsClaimedEvent(rewards, RewardSource.OpenMetaChest));
        await Until(() => ui.IsHudOnTop);
        Model.Stop("open");
        PlaceNextChest();
    }

    void PlaceNextChest()
    {
        chest = chests.Next;
        if (chest == null)
        {
            Node.Destroy();
            return;
        }
        Model.Play("arrive");
        if (IsActive) Show();
    }

    async ValueTask Burst()
    {
        Model.Play("open");
        sounds.Play("Chest_Snd");
        await WaitReal(0.35f);          // in real time: input is blocked until it ends, so a pause must not stop it
        view.Effects.Play("dock_chest_burst", Position + new Vector3(0, 0.8f, 0.3f));
        await WaitReal(0.65f);
    }
}
