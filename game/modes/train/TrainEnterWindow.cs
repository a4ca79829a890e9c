namespace UI.TrainEnter;

/// <summary>The train from above, running through the night. It scrolls to the carriage that has something to claim or to fight.</summary>
public sealed partial class TrainEnterWindow : CustomRenderWindow, IBlockingJoystickWindow
{
    const float ScrollSeconds = 1;

    [Inject] readonly TrainEnterModule train = null!;

    /// <summary>Jumps to the carriage instead of scrolling there, for the return from a battle.</summary>
    public bool ImmediateScroll { get; set; }

    CarriageElementView Current => cells.Cells[^(train.GetIndexOfFirstUnclaimedRewardOrLastOpenedLevel() + 1)];

    protected override void Awake()
    {
        close.Clicked = Close;
        Listen<CarriageRewardsClaimedEvent>(_ => Setup(ScrollSeconds));
    }

    protected override void OnShow() => Setup(ImmediateScroll ? 0 : ScrollSeconds);

    protected override void HandleEnterKey() => Current.PressButton();

    void Setup(float seconds)
    {
        cells.Show([CarriageElementView.Engine, .. train.GetCarriagesNumbers()]);
        int cellsAbove = cells.Cells.Count - 1 - train.GetIndexOfFirstUnclaimedRewardOrLastOpenedLevel();
        scroll.ScrollTo(scroll.Pad.Top + (cellsAbove + 0.5f) * CarriageElementView.Length - scroll.Size.Y * 0.6f, seconds);
    }
}
