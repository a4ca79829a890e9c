namespace Levels;

/// <summary>The Jam Jar in a level. Rewards that were not taken are kept and offered again.</summary>
public sealed class OpenCoreRouletteWithPrompt : SealedPoint<CoreRoulettePrompt>
{
    [Inject] readonly RewardSaveModule rewardSaveModule = null!;

    public required CoreRoulette coreRoulette;
    public bool deactivateSelfOnBuy = true;

    public CoreRouletteData Data => field ??= new(
        rewardSaveModule.GetReward(coreRoulette, coreRoulette.FreeReward, RewardSource.CoreRoulette)[0],
        coreRoulette.AdsAlternativePrice,
        rewardSaveModule.GetRewards(coreRoulette, coreRoulette.AdsRewards, RewardSource.CoreRoulette, split: true));

    protected override void Present(CoreRoulettePrompt prompt) => prompt.Show(new(PromptPosition, Data, Visited));

    void Visited()
    {
        Hide();
        SetActive(openWhenBuy, true);
        rewardSaveModule.RemoveReward(coreRoulette, coreRoulette.FreeReward);       // the next jar rolls its own, which grows with the town
        if (Data is { WasAdsClaimed: true, WasFreeClaimed: true })
        {
            SetActive(hideWhenBuy, false);
            rewardSaveModule.RemoveAllRewards(coreRoulette);
            Enabled = !deactivateSelfOnBuy;
        }
        ReleaseEnemies();
        ui.Show<ContinueWindow>(w => w.SetParameters(withCloseBtn: true));
    }
}
