/*
 * Lays out small interface parts side by side so that one picture shows many of them: the hub's
 * menu, the prompts that float over the world, and a sheet of buttons, prices, cells and lamps.
 * The prompts and the sheet are made inside the game's loop, and a wait follows before anything is
 * tapped or seen. The sheet builds itself in Awake from injected definitions and starts its lamps
 * in Start.
 */
using Art;
using static Art.Kit;

namespace Moments;

public sealed class HubMenuMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        // The button is known by its picture, so renaming the art `hub_menu` breaks this search.
        tester.Tap(tester.Find<Button>(button => button.Find<Picture>()?.Art == "hub_menu"));
    }
}

/// <summary>Prompts of all kinds, with the hub's own screen hidden.</summary>
public sealed class PromptsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var windows = tester.Get<UiWindowsManager>();
        var coins = tester.Get<GlobalCurrencySettings>().softCurrency;
        tester.Game.Loop.Do(() =>
        {
            // The HUD is made invisible, not closed. It must exist by now, as the `!` takes for
            // granted.
            windows.Get<ResourcesHud>()!.Alpha = 0;
            var prompts = windows.Show<PromptsContainer>();
            // The index sets the place: i - 1 puts the three prompts at x = -1, 0 and 1. The count
            // of 0 goes with the free one.
            foreach (var (i, (count, type)) in new[]
            {
                (250u, PriceType.Resources), (900_000u, PriceType.Resources), (0u, PriceType.Free)
            }.Index())
                prompts.Get<PurchasePrompt>()
                    .Show(new(new(i - 1, 3.7f, 0), new PurchasePromptData(new PriceData(coins, count), type), null, null));
            prompts.Get<IconPrompt>().Show(new(new(1.1f, 2.3f, 0), "gift", null, null));
            prompts.Get<IndicatorPrompt>().Show(new(new(-9, 6, 0), overrideIcon: "chest"));
            prompts.Get<IndicatorPrompt>().Show(new(new(0, 0, 30), overrideIcon: "skull", overrideBackground: Tone.Red));
            // Do hands back the prompt itself, so it is shown first and its bar set to 0.6 after
            // that.
            prompts.Get<ProgressPrompt>().Do(p => p.Show(new(new(0, 3.1f, 0)))).UpdateProgressBar(0.6f);
            prompts.Get<LocalizedTextPrompt>().Do(p => p.Show(new(new(1, 0, 0)))).SetText(null, "00:42");
        });
        tester.Wait();
    }
}

/// <summary>The small shared parts, and the window that explains things.</summary>
public sealed class WidgetsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Game.Loop.Do(() => tester.Get<UiWindowsManager>().Show<Sheet>());
        tester.Wait();
        tester.Tap("Music");
        tester.Tap(tester.Find<HeaderWithTooltip>());
        tester.Snap("sheet");
        // Comes after the picture, because the info window would lie over the sheet.
        tester.Game.Loop.Do(() => tester.Get<UiWindowsManager>().ShowInfo("daily_text"));
        tester.Wait();
    }

    sealed class Sheet : Window
    {
        [Inject] readonly DefinitionsProvider definitions = null!;

        readonly LevelRewards lamps = new(from: new(-200, 0), animSpeed: 2000);

        /// <summary>
        /// The contents need `definitions`, which is injected and so not yet there for a
        /// constructor.
        /// </summary>
        protected override void Awake()
        {
            // Fifteen cards fill three rows of the five-column grid.
            var cards = definitions.GetAllOf<GameResource>().Take(15);
            // Two resources in one price, to show a button that asks for both.
            var price = new PriceData(
                [new(definitions.Get<GameResource>("Coins_Res"), 1330), new(definitions.Get<GameResource>("MainCard_Res"), 9)]);
            var panel = Panel().Pad(40).Column(gap: 32).With(
                Row(gap: 20).With(
                    new CustomButton("settings_music"), new CustomButton("settings_sound"), new HeaderWithTooltip("trophy", "hub_dock")),
                new PriceButton(Tone.Green, "claim").Do(button => button.Setup(price)),
                Grid(columns: 5, gap: 12)
                    .With([.. cards.Select(card => new ResourceItemView(170).Setup(new ResourceRewardData(card, 25)))]),
                Icon("sparkle", 120).Do(spark => spark.Add(new ColorChangeByTime(Skin.Highlight, Skin.Gain, 1))),
                lamps);
            Add(new PopUp(panel, new(0, -1500), new(0, 300), default)).ShowWindow();
        }

        /// <summary>
        /// Awake has put the lamps into the panel, so their first animation can be seen.
        /// </summary>
        protected override async void Start() => await lamps.FirstAnim();
    }
}
