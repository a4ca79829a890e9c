namespace UI.Inventory;

/// <summary>
/// Rewards with lucky things among them, which can be looked at and taken apart on the spot. What is given meanwhile joins them.
/// </summary>
public sealed class ExtraItemRewardsWindow : Window
{
    [Inject] readonly ExtraItemDisassembleMergeManager crafts = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly List<IRewardCellData> rewards = [];
    readonly RibbonPanel frame;
    readonly ExtraItemRewardsGridView grid;
    readonly Button dismantleAllBtn, closeButton;
    readonly Text closeText;
    Action? closeCallbacks;

    public ExtraItemRewardsWindow() => this.With(
        Backdrop(),
        new Button(default) { Clicked = Close }.FillScreen(),
        frame = new RibbonPanel("lucky_box_icon", "rewards_title").Holding(
            grid = new ExtraItemRewardsGridView(ShowItem),
            dismantleAllBtn = Button(Tone.Red, "disassemble_all").Size(436, 110),
            // The last button, as in other windows with rewards, or else a player who taps quickly would take all of them apart.
            closeButton = Button(Tone.Green).Size(540, 136).With(closeText = new(Skin.Title.On(Tone.Green)))));

    public IReadOnlyList<IRewardCellData> GetItems() => rewards;

    /// <summary>`wereClaimed`: the player has pressed a button for them already, so that this one only says thanks.</summary>
    public void SetParameters(IEnumerable<IRewardCellData> given, Action? closeCallback = null, bool wereClaimed = true)
    {
        closeCallbacks += closeCallback;
        closeText.Say(wereClaimed ? "rewards_thanks" : "claim");
        if (!Open) rewards.Clear();
        rewards.AddRewards(given.Where(reward => reward.Count > 0).SelectMany(SplitItems));
    }

    protected override void Awake()
    {
        dismantleAllBtn.Clicked = () => crafts.Disassemble(rewards, silence: true);
        closeButton.Clicked = Close;
        Listen<ExtraItemDisassembledEvent>(Handle);
        Listen<WindowClosed>(e => { if (e.Window == this) CallBack(); });
    }

    protected override void OnShow()
    {
        if (rewards.Count == 0)
        {
            Close();
            return;
        }
        sounds.Play("Reward_Snd");
        grid.UpdateContents(rewards);
    }

    protected override void Refresh() => dismantleAllBtn.Active = crafts.GetRewardsForDisassemble(rewards).Count > 0;
    protected override void HandleEnterKey() => Close();
    protected override void Appear() => frame.Arrive();
    protected override Tween? Vanish() => this.FadeTo(0, 0.15f);

    /// <summary>A reward of several lucky things names only the last of them. The others lie before it in the ledger.</summary>
    IEnumerable<IRewardCellData> SplitItems(IRewardCellData reward)
    {
        if (reward is not { Resource: ExtraItemObject, Count: > 1 }) return [reward];
        var owned = resources.GetAllUnStackableResources().Select(item => item.Guid).ToList();
        int end = owned.IndexOf(reward.Guid) + 1;
        if (end < reward.Count) return [reward];
        return owned[(end - reward.Count)..end].Select(guid => new ResourceRewardData(reward.Resource, 1, guid, reward.Grade));
    }

    void CallBack()
    {
        var waiting = closeCallbacks;
        closeCallbacks = null;
        waiting?.Invoke();
    }

    void ShowItem(IRewardCellData item) => windows.Show<ExtraItemWindow>(w => w.SetParameters(
        new(item) { extraItemsAction = GetItems, disassembleRewardsClaimSilence = true, closeCallback = RefreshSoon }));

    void Handle(ExtraItemDisassembledEvent done)
    {
        if (rewards.RemoveAll(reward => done.extraItems.Any(gone => gone.Guid == reward.Guid)) == 0) return;
        rewards.AddRewards(done.rewards);
        sounds.Play("Poof_Snd");
        grid.UpdateContents(rewards, animate: false);
        RefreshSoon();
    }
}

/// <summary>A grid of rewards in which a tap on a lucky thing calls `tapped`. All other cells behave as they do elsewhere.</summary>
public sealed class ExtraItemRewardsGridView(Action<IRewardCellData> tapped) : RewardsGridView(columns: 4, mostRows: 3)
{
    protected override ResourceItemView MakeCell(IRewardCellData reward, float size)
    {
        var cell = base.MakeCell(reward, size);
        if (reward.Resource is ExtraItemObject)
        {
            cell.ShouldShow = false;
            cell.Clicked = () => tapped(reward);
        }
        return cell;
    }
}
