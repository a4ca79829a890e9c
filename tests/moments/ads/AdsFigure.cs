/*
 * Measures what ad buttons cost: the bytes that a frame of the dock spends with twenty of them,
 * and the time from a press to the first picture of a break. Both parts open ButtonsWindow through
 * a Tester, but only the second draws.
 */
namespace Moments;

sealed class AdsFigure : Figure
{
    sealed class ButtonsWindow : Window
    {
        public ButtonsWindow() => this.With(Buttons = Grid(columns: 2, gap: 24).With([.. Enumerable.Range(0, 20).Select(_ => Offer())]));

        public Element Buttons { get; }

        static AdvertisementContainer Offer() => new AdvertisementContainer().Do(button => button.Setup("revive", null));
    }

    public override void Measure(string content)
    {
        new HubMoment().Start(content, game =>
        {
            var tester = new Tester(game);
            var window = tester.Open<ButtonsWindow>();
            Action frame = () => game.Frame(1e-5f);         // so short that no clock of the dock moves on
            long Bytes() => Enumerable.Range(0, 3).Min(_ => Cost(frame).Bytes);           // what happens once is not the cost of a frame
            long with = Bytes();
            // The window stays open and only its grid is switched off, so the two figures differ
            // by the buttons alone.
            window.Buttons.Active = false;
            Print("a frame of the dock with twenty ad buttons", $"{with} bytes, {Bytes()} without them");
        });
        InWindow(content, 540, new UI.Hub.HubScene(), window =>
        {
            var tester = new Tester(window.Game);
            var button = tester.Open<ButtonsWindow>().Find<AdvertisementContainer>()!;
            tester.WaitForAd();
            // Loading the advertisement and drawing the dock once come before the clock starts, so
            // neither is timed.
            window.Draw();
            double seconds = Time(() =>
            {
                // Clicked directly, because Tap would add the frames that it waits through.
                tester.Do(button.AdsButton.Click);
                tester.AwaitBreak();
                window.Draw();
            });
            Print("from the press to the first picture of the first break", $"{seconds * 1e3:0} ms");
        });
    }
}
