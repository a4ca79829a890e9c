/*
 * Tests prompts and tooltips on the screen. Prompts come from a PromptsContainer that hands a
 * hidden one out again, so a reference held from before must lapse; tooltips are checked by their
 * computed position alone.
 */
using Moments;

namespace Tests.Game.Economy;

public class PromptTests : EconomyTest
{
    PromptsContainer Prompts => Game.Get<UiWindowsManager>().Show<PromptsContainer>();

    [Fact]
    public void A_prompt_is_hidden_once_and_then_used_again()
    {
        int hidden = 0;
        var prompt = Prompts.Get<LocalizedTextPrompt>();
        Ref<LocalizedTextPrompt> mine = prompt;
        prompt.Show(new(default));
        // Hide is called again during and after the first hiding, and just one of the four
        // callbacks may run.
        for (int i = 0; i < 4; i++)
        {
            prompt.Hide(() => hidden++);
            Game.Tester.Wait(0.2f);
        }
        Assert.Same(prompt, Prompts.Get<LocalizedTextPrompt>());
        // The second Get must bring another prompt, as the first is in use again.
        Assert.NotSame(prompt, Prompts.Get<LocalizedTextPrompt>());
        Assert.Equal((1, null), (hidden, mine.Get));
    }

    [Theory]
    [InlineData(PriceType.Resources, 30, true, 0)]
    [InlineData(PriceType.Resources, 29, false, 29)]
    [InlineData(PriceType.Free, 5, true, 5)]
    [InlineData(PriceType.Ad, 30, true, 30)]
    public void A_purchase_prompt_takes_its_price(PriceType type, int coins, bool bought, int left)
    {
        bool success = false;
        var prompt = Prompts.Get<PurchasePrompt>();
        prompt.Show(new(new(0, 2, 0), new PurchasePromptData(Price((Coins, 30)), type), null, () => success = true));
        Game.Tester.Wait();
        // The coins arrive after Show, so the prompt must notice the change.
        Ledger.Add(Coins, coins);
        Game.Tester.Wait();
        if (type == PriceType.Ad) Game.Tester.WatchAd();
        else Game.Tester.Tap(prompt);
        Assert.Equal((bought, left), (success, Ledger.Count(Coins)));
    }

    /// <summary>
    /// The tooltip is centred on x, and y moves by half its height plus 20: 500 + 100 + 20 = 620.
    /// At the side it keeps 200 + 24 = 224 from the edge. Without room above it goes below, 1800 -
    /// 120 = 1680, and 224 sideways towards the middle.
    /// </summary>
    [Theory]
    [InlineData(540, 500, 540, 620)]
    [InlineData(10, 500, 224, 620)]         // pushed in from the side
    [InlineData(300, 1800, 524, 1680)]      // no room above
    [InlineData(800, 1800, 576, 1680)]
    public void A_tooltip_stays_on_the_screen(float x, float y, float atX, float atY) =>
        Assert.Equal(new(atX, atY), TooltipExtensions.GetPositionBySize(new(x, y), new(400, 200), new(24), new(24, 20)));
}
