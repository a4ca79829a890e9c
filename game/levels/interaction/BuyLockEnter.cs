namespace Levels;

/// <summary>Sells something once and for good. What that opens is decided by the locks that ask for it.</summary>
public sealed class BuyLockEnter() : InteractionPointBase
{
    [Inject] readonly BoughtLocksModule boughtLocksModule = null!;

    public BuyableLocksDefs? lockDef;
    public bool isAdsInGame;

    readonly string? lockId;
    Ref<PurchasePrompt> purchasePrompt;

    public BuyLockEnter(string lockId) : this() => this.lockId = lockId;

    protected override bool CanOpen => lockDef != null && !boughtLocksModule.IsBought(lockDef.Id);

    protected override void Awake() => lockDef ??= lockId == null
        ? null : Node.Scope.Get<DefinitionsProvider>().Get<BuyableLocksDefs>(lockId);

    /// <summary>It may be sold elsewhere, too.</summary>
    protected override void Start() => Listen<ItemBoughtEvent>(e =>
    {
        if (e.Id == lockDef?.Id) Hide();
    });

    protected override void Show()
    {
        purchasePrompt = ui.Show<PromptsContainer>().Get<PurchasePrompt>();
        purchasePrompt.Get!.Show(new(PromptPosition, lockDef!, Buy, successCallback: OnBought, isAdsInGame));
    }

    bool Buy() => boughtLocksModule.Buy(lockDef!.Id);

    /// <summary>The prompt has called Buy itself where the price is in resources.</summary>
    void OnBought()
    {
        if (lockDef!.Type != PriceType.Resources) Buy();
        Hide();
    }

    protected override void Hide()
    {
        purchasePrompt.Get?.Hide();
        purchasePrompt = default;
    }
}
