namespace UI.Episodes;

/// <summary>Holds up what a new episode will unlock until the player has seen it, and then lays it into its panel.</summary>
public sealed class UnlockPreview : VisualTutorialWindowUI
{
    const float Widest = 920, LargestScale = 2;

    [Inject] readonly ILocalizationManager texts = null!;

    readonly Rows<Unlock, UnlockView> cards = new() { Touchable = false };
    IReadOnlyList<Unlock> prizes = [];

    public UnlockPreview() : base("episode_unlocks_locked") => IconGroup.With(cards.Row(UnlockGroupView.Gap));

    protected override float LandingScale => 1 / cards.Scale.X;
    protected override bool RaysTurn => false;

    public void SetParameters(UnlockGroupView panel, Action arrived)
    {
        SetParameters(new ShowData(FeatureNameText: "", Icon: null, panel.Cards, arrived, "episode_unlocks_ahead"));
        prizes = panel.Prizes;
        cards.Show([.. prizes.Select(prize => prize with { Open = true })]);
    }

    protected override void OnShow()
    {
        base.OnShow();
        cards.Scale = new(MathF.Min(LargestScale, Widest / cards.Size.X));

        // The next episode's card says what it is by itself.
        string[] names = [.. prizes.Where(prize => prize.EpisodeNumber < 0).Select(prize => "• " + texts.Localize(prize.NameKey))];
        if (names.Length > 0) Description.Value = string.Join('\n', names);
    }
}
