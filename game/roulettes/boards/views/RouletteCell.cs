namespace UI.Roulettes;

/// <summary>A cell of the ring. It glows as the light passes, and is ticked off when the light stops on it.</summary>
public sealed class RouletteCell : Element
{
    const float GlowSeconds = 0.5f, SelectSeconds = 0.2f, SelectedScale = 1.2f;

    readonly RewardResourceItemViewWithClaimedIcon view;
    readonly Element glow, innerGlow;
    readonly Sparkles vfxOnSelect = new(12, 190);

    public RouletteCell(int index, float size)
    {
        Index = index;
        this.Size(size).With(
            glow = new Box(new(Skin.Highlight, Skin.Highlight, Skin.White, 6, 44)).Size(size + 30).Faded(0),
            view = new(size),
            innerGlow = new Box(new(Skin.White, Skin.Highlight, 0, 0, 32) { FaceAlpha = 0.45f }).Size(size).Faded(0),
            vfxOnSelect);
    }

    public int Index { get; }

    /// <summary>As far as the player has seen: the saved board knows a roll's cells before the light gets there.</summary>
    public bool IsClaimed => view.IsClaimed;

    public void Init(IRouletteModule module, PaidRoulette roulette, bool claimed)
    {
        var (reward, setting) = module.GetRewardToShow(roulette, Index);
        if (setting == null) view.UpdateContent(reward);
        else view.UpdateContent(roulette, setting, RewardSource.Roulette);
        view.IsClaimed = claimed;
    }

    public Tween AnimateGlow()
    {
        glow.StopTweens();
        return glow.Animate(GlowSeconds, t => glow.Alpha = innerGlow.Alpha = 1 - t, Ease.OutCubic);
    }

    /// <summary>Ends when its light has gone out.</summary>
    public Tween AnimateSelected()
    {
        view.IsClaimed = true;
        vfxOnSelect.Burst();
        this.Sequence().Append(this.ScaleTo(SelectedScale, SelectSeconds / 2)).Append(this.ScaleTo(1, SelectSeconds / 2));
        return AnimateGlow();
    }
}
