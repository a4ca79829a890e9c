using Moments;
using UI;

namespace Tests.Game.Economy;

public class WidgetTests : EconomyTest
{
    sealed class Board : Window, ITooltipDataHolder
    {
        public readonly Button Info = new Button(default).Size(200).At(Center, -300), Back = new Button(default).Size(200).At(Center, 300);

        public Board() => this.With(Info, Back, new InfoPanel(Info, Back));

        public ITooltipDataList TooltipDataList { get; } = new TooltipDataList(new TooltipImageData("coin", 3));
    }

    UiWindowsManager Windows => Game.Get<UiWindowsManager>();

    [Fact]
    public void A_blocker_lets_taps_through_to_one_element_only()
    {
        var board = Windows.Show<Board>();
        Windows.Show<ModalBlockerWindow>(w => w.SetParameters(board.Info));
        Game.Tester.Tap(board.Info);
        Game.Tester.Tap(board.Back);
        Assert.True(board.Find<InfoPanel>()!.Active);
        Windows.Hide<ModalBlockerWindow>();
        Game.Tester.Tap(board.Back);
        Assert.False(board.Find<InfoPanel>()!.Active);
    }

    [Theory]
    [InlineData(0.2f, false)]
    [InlineData(0.5f, true)]
    public void A_held_tooltip_comes_after_a_while_and_goes_with_the_finger(float seconds, bool shown)
    {
        var (button, input) = (Windows.Show<Board>().Info, Game.Host.Canvas.Input);
        button.Add(new TextTooltipTouchHandler());
        (input.Pointer, input.Down) = (button.CanvasPosition, true);
        Game.Tester.Wait(seconds);
        Assert.Equal(shown, Windows.IsActive<TooltipView>());
        input.Down = false;
        Game.Tester.Wait();
        Assert.False(Windows.IsActive<TooltipView>());
    }

    [Fact]
    public void A_locked_tab_says_why_for_a_moment()
    {
        Game.Tester.Do(() => Game.Host.Scenes.Scope.Reach(2));       // there is no bar before the first tab opens
        Game.Tester.Do(() => Game.Host.Scenes.Scope.Give("OvenGlove_Gad"));
        Game.Tester.Wait();
        Game.Tester.Tap(Game.Tester.Find<UI.Hub.HubTab>(tab => tab.IsLocked));
        Assert.True(Windows.IsActive<TemporaryPopupWindow>() && Windows.IsHudOnTop);
        Game.Tester.Wait(3);
        Assert.False(Windows.IsActive<TemporaryPopupWindow>());
    }

    [Fact]
    public void A_fade_calls_back_when_the_screen_is_dark()
    {
        var fade = Windows.Show<FadeScreen>();
        float? darkness = null;
        fade.FadeIn(() => darkness = fade.Alpha);
        Game.Tester.Wait(1);
        Assert.Equal(1, darkness);
    }
}
