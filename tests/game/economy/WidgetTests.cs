/*
 * Checks single views and small windows as a player meets them: taps, holds, drags, animations,
 * colours and texts. Most tests put a view on Board, a bare window with two buttons, then let game
 * time pass with Wait and read the view's state. Input goes through Game.Tester or, for a held
 * finger, straight to the canvas. Waits matter: many animations only advance while game time runs,
 * so a check placed before its wait would see the starting state.
 */
using Art;
using Moments;

namespace Tests.Game.Economy;

using MoveBar = UI.Battles.MoveBar;

public class WidgetTests : EconomyTest
{
    /// <summary>
    /// Info opens the panel and Back closes it, so the panel's state tells which of the two a tap
    /// has reached. The buttons stand 600 apart and are 200 wide, so they do not overlap.
    /// </summary>
    sealed class Board : Window, ITooltipDataHolder
    {
        public readonly Button Info = new Button(default).Size(200).At(Center, -300), Back = new Button(default).Size(200).At(Center, 300);

        public Board() => this.With(Info, Back, new InfoPanel(Info, Back));

        public ITooltipDataList TooltipDataList { get; } = new TooltipDataList(new TooltipImageData("coin", 3));
    }

    /// <summary>
    /// A reward point that is its own owner and offers one setting. It can never be claimed, which
    /// leaves its tooltip as the only thing to look at.
    /// </summary>
    sealed class Prize(IRewardSetting setting) : RewardPoint, IWithRewards
    {
        public string SOId => "Prize";
        public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [[setting]];

        protected override (IReadOnlyList<IRewardSetting>?, IReadOnlyList<ResourceRewardData>, RewardSource, IWithRewards?) GetRewards() =>
            ([setting], [], RewardSource.Challenge, this);

        protected override bool CanGetRewards() => false;
        protected override bool IsCollected() => false;
        protected override void TryGetRewards() { }
    }

    UiWindowsManager Windows => Game.Get<UiWindowsManager>();

    [Fact]
    public void A_blocker_lets_taps_through_to_one_element_only()
    {
        var board = Windows.Show<Board>();
        // While the blocker is up, the tap on Back must be swallowed, so the panel that Info
        // opened stays open. The same tap closes it once the blocker is hidden.
        Windows.Show<ModalBlockerWindow>(w => w.SetParameters(board.Info));
        Game.Tester.Tap(board.Info);
        Game.Tester.Tap(board.Back);
        Assert.True(board.Find<InfoPanel>()!.Active);
        Windows.Hide<ModalBlockerWindow>();
        Game.Tester.Tap(board.Back);
        Assert.False(board.Find<InfoPanel>()!.Active);
    }

    [Fact]
    public void A_chest_s_tooltip_names_the_amount_that_it_gives()
    {
        // One possible set makes the amount certain: 3 picks of 22 are 66 gems. With two sets the
        // tooltip falls back to the gift, and its number is then the 40 picks, not an amount.
        var gems = new RewardsSet { list = [new(Res("Crystals_Res"), 22)] };
        var coins = new RewardsSet { list = [new(Res("Coins_Res"), 500)] };
        Assert.Equal([new TooltipImageData("gem", 66)], Tell(new RewardSetting(3, [gems])));
        Assert.Equal([new TooltipImageData("gift", 40)], Tell(new RewardSetting(40, [gems, coins])));        // nobody knows yet

        IReadOnlyList<TooltipData> Tell(IRewardSetting setting)
        {
            var prize = new Prize(setting);
            Windows.Show<Board>().With(prize);
            // The list is read only after the prize has lived on the board for a moment.
            Game.Tester.Wait(0.1f);
            return prize.TooltipDataList.DataList;
        }
    }

    /// <summary>
    /// The two durations enclose the delay: 0.2 seconds is still too short, 0.5 is long enough. In
    /// both cases nothing may remain after the release.
    /// </summary>
    [Theory]
    [InlineData(0.2f, false)]
    [InlineData(0.5f, true)]
    public void A_held_tooltip_comes_after_a_while_and_goes_with_the_finger(float seconds, bool shown)
    {
        var button = Windows.Show<Board>().Info;
        var input = Game.Host.Canvas.Input;
        button.Add(new TextTooltipTouchHandler());
        input.Pointer = button.CanvasPosition;
        input.Down = true;
        Game.Tester.Wait(seconds);
        Assert.Equal(shown, Windows.IsActive<TooltipView>());
        input.Down = false;
        Game.Tester.Wait();
        Assert.False(Windows.IsActive<TooltipView>());
    }

    [Fact]
    public void An_explanation_leaves_when_another_window_comes_in_front()
    {
        var board = Windows.Show<Board>();
        Windows.Show<TooltipView>(tip => tip.SetParameters(board.Info.CanvasPosition, board.TooltipDataList.DataList));
        // The tip has to outlast this wait, or its absence at the end would prove nothing about
        // the board's closing.
        Game.Tester.Wait(0.1f);
        Assert.True(Windows.IsActive<TooltipView>());
        // Here the window in front changes because the board closes, not because a new one opens.
        board.Close();
        Game.Tester.Wait(0.1f);
        Assert.False(Windows.IsActive<TooltipView>());
    }

    /// <summary>
    /// Offsets run from the middle of a picture 200 wide, with y upwards, so all four points lie
    /// inside the button's square. Only the alpha of the star under the point decides.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, 65, true)]           // the star's upper point
    [InlineData(0, -92, false)]         // between its feet
    [InlineData(90, 90, false)]
    public void A_button_in_the_shape_of_its_picture_lets_taps_beside_that_through(float x, float y, bool taken)
    {
        var board = Windows.Show<Board>();
        var star = new Picture("star", 200);
        // It covers Info exactly, so a tap that the star lets through finds Info beneath it.
        var button = board.Add(new Button(default).Size(200).At(Center, -300).With(star));
        button.Add(new UnclickableByAlpha(star, threshold: 0.5f));
        Assert.Same(taken ? button : board.Info, Game.Host.Canvas.Under(button.CanvasPosition + new System.Numerics.Vector2(x, y))[0]);
    }

    [Fact]
    public void The_row_of_lamps_arrives_lights_up_and_then_names_its_multiplier()
    {
        var row = Windows.Show<Board>().Add(new LevelRewards(from: new(20, 0)));
        var text = row.FindAll<Text>().Single();
        int Lit() => row.FindAll<Picture>().Count(lamp => lamp.Alpha > 0);
        // The returned task is dropped; the animation goes on by itself during the waits.
        Game.Tester.Do(() => _ = row.FirstAnim());
        Game.Tester.Wait(0.9f);
        // At 0.9 seconds the row is still arriving: no lamp is lit and the text is invisible. By
        // 2.4 seconds all five are lit.
        Assert.Equal((0, 0f), (Lit(), text.Alpha));
        Game.Tester.Wait(1.5f);
        Assert.Equal((5, "X1"), (Lit(), text.Value));
        Game.Tester.Do(() => _ = row.NextRewardAnim(3));
        Game.Tester.Wait(1);
        Assert.Equal("X3", text.Value);
    }

    [Fact]
    public void An_upright_strip_and_a_reversed_grid_run_the_other_way()
    {
        var board = Windows.Show<Board>();
        var strip = board.Add(new PossibleRewardsCarousel(upright: true));
        var grid = board.Add(new RewardsGridView(columns: 1, mostRows: 2, width: 200) { IsReverse = true }.At(Left));
        Game.Tester.Do(() => strip.Setup([Reward(Coins), Reward(Crystals)]));
        Game.Tester.Do(() => grid.UpdateContents([Reward(Coins), Reward(Crystals)], animate: false));
        Game.Tester.Wait();
        // The drag goes along y, which would not move a strip that runs sideways. After a second
        // to settle, the second cell must stand in the strip's middle within 2 units.
        Game.Tester.Drag(strip, new(0, 170));
        Game.Tester.Wait(1);
        var second = strip.FindAll<RewardCell>().Single(cell => cell.Data?.Id == Crystals);
        Assert.Equal(strip.CanvasPosition.Y, second.CanvasPosition.Y, tolerance: 2);
        // With a single column, order shows in y alone: reversed, the first cell lies below the
        // second.
        Assert.True(grid.Cells[0].CanvasPosition.Y < grid.Cells[1].CanvasPosition.Y);
    }

    [Fact]
    public void A_locked_tab_says_why_for_a_moment()
    {
        Game.Tester.Do(() => Game.Host.Scenes.Scope.Reach(2));       // there is no bar before the first tab opens
        Game.Tester.Do(() => Game.Host.Scenes.Scope.Give("OvenGlove_Gad"));
        Game.Tester.Wait();
        // The closed tabs are collected into an array first, so the taps cannot change the list
        // while it is walked.
        foreach (var tab in Game.Host.Canvas.FindAll<UI.Hub.HubTab>().Where(tab => !tab.IsOpen).ToArray())
        {
            Game.Tester.Tap(tab);
            // The popup must not cover the hub's bar, or the next tab could not be tapped. The
            // type name tells which tab failed.
            Assert.True(Windows.IsActive<TemporaryPopupWindow>() && Windows.IsHudOnTop, tab.GetType().Name);
        }
        Game.Tester.Wait(3);
        Assert.False(Windows.IsActive<TemporaryPopupWindow>());
    }

    [Fact]
    public void A_fade_calls_back_when_the_screen_is_dark()
    {
        var fade = Windows.Show<FadeScreen>();
        // Stays null until a callback runs, so a callback that never comes fails the check just as
        // one that comes too early, with the alpha still between 0 and 1.
        float? darkness = null;
        fade.FadeIn(() => darkness = fade.Alpha);
        Game.Tester.Wait(1);
        Assert.Equal(1, darkness);
        fade.FadeOut(() => darkness = fade.Alpha);
        Game.Tester.Wait(1);
        Assert.Equal(0, darkness);
    }

    /// <summary>
    /// Both kinds end at the hiding place of -500; they differ only in whether the pop-up is still
    /// active there.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_panel_slides_out_again_and_is_switched_off_unless_it_is_kept(bool kept)
    {
        var panel = new Element();
        var popUp = Windows.Show<Board>().Add(new PopUp(panel, hidePos: new(0, -500), betweenPos: new(0, 50), showPos: default));
        if (kept) popUp.DontDestroyOrDisable();
        popUp.ShowWindow();
        Game.Tester.Wait();
        Assert.Equal(0, panel.Position.Y);
        popUp.DisableWindow();
        Game.Tester.Wait();
        Assert.Equal((kept, -500), (popUp.Active, panel.Position.Y));
    }

    [Fact]
    public void A_sticky_button_appears_and_stays_down_until_it_is_let_up()
    {
        var button = new CustomButton("claim");
        var appear = new AnimateAppear();
        int arrivals = 0;
        // Set before the button joins the board, because nothing else in the test starts the
        // animation.
        appear.SetActionInFinished(() => arrivals++);
        Windows.Show<Board>().Add(button).Add(appear);
        Game.Tester.Wait();
        Game.Tester.Tap(button);
        Assert.Equal((1, true), (arrivals, button.IsPressed));
        button.SetUnpressed();
        Assert.False(button.IsPressed);
    }

    [Fact]
    public void What_gets_something_else_in_the_middle_of_a_movement_ends_with_that()
    {
        var board = Windows.Show<Board>();
        var figure = board.Add(new UI.Inventory.WeaponCharacteristicView());
        figure.Show(new("weapon_figure_damage", "0", 10, 10, IsAnimated: false));
        var slot = board.Add(new UI.Inventory.MergeSlot(200));
        var item = slot.Find<UI.Inventory.GameResourceInventoryElementWithLvl>()!;
        // Taken before anything moves, as the place where the item has to end up.
        var rest = item.CanvasPosition;
        // The second round interrupts the first after 0.1 seconds. If the item took its place in
        // mid-flight for its home, it would come to rest beside it.
        for (int time = 0; time < 2; time++)
        {
            figure.Show(new("weapon_figure_damage", "0", 20, 20, IsAnimated: true));
            slot.AnimateItemFrom(default);
            Game.Tester.Wait(0.1f);
        }
        // Given at once while the count towards 20 still runs; the old animation must not write
        // over the 15 in the second that follows.
        figure.Show(new("weapon_figure_damage", "0", 15, 15, IsAnimated: false));
        Game.Tester.Wait(1);
        Assert.Equal(rest, item.CanvasPosition);
        Assert.Contains(figure.FindAll<Text>(), text => text.Value == "15");
    }

    [Fact]
    public void Small_views_show_what_they_are_given()
    {
        var board = Windows.Show<Board>();
        var price = board.Add(new PriceElementView());
        var grid = board.Add(new RewardsGridView(4, 2));
        var prompt = new UI.Prompts.LocalizedTextPrompt();
        price.Setup(Res(Coins), 12_500, enough: false);
        grid.UpdateContents([Reward(Coins), Reward(Weapon)]);
        // The grid puts them in an order of its own: the weapon comes first although the coins
        // were given first.
        Assert.Equal([Weapon, Coins], grid.Cells.Select(cell => cell.Data!.Id));
        grid.Clear();
        Assert.Empty(grid.Cells);
        Assert.Equal("12.5K", price.Find<Text>()!.Value);
        var card = (SkinCardResource)Res("OttoCard_Res");
        board.Add(new ResourceItemView(200)).Setup(Reward(card.Id));
        Game.Tester.Wait(0.1f);
        Assert.Contains(board.FindAll<Picture>(), picture => picture.ActiveInTree && picture.Art == card.Icon);       // in its corner
        board.Add(prompt).SetText("claim");
        Assert.Equal(Game.Get<ILocalizationManager>().Localize("claim"), prompt.Find<Text>()!.Value);
    }

    /// <summary>
    /// Split, only the owned part gets the red tag. Unsplit, a shortage turns the whole text red
    /// through its style, so the ending has no tag. With 5 of 5 the owned part is tagged although
    /// split is off, and the style is not red. The format applies to the owned number, not to the
    /// price.
    /// </summary>
    [Theory, InlineData(3, true, "<color=\"#FF6A6AFF\">x3</color>/5"), InlineData(3, false, "x3/5"), InlineData(5, false, "</color>/5")]
    public void What_is_owned_may_turn_red_alone_and_is_quieter_than_the_price(int owned, bool split, string ends)
    {
        var text = new PriceElementView { splitByColors = split, format = "x{0}" }.Setup(Res(Coins), owned, 5).Find<Text>()!;
        Assert.EndsWith(ends, text.Value);
        Assert.Equal(!split && owned < 5, text.Style.Top == Skin.Lack);
    }

    [Fact]
    public void What_the_player_lacked_the_price_of_is_for_sale_as_soon_as_he_has_it()
    {
        // The views are opened once, before the money changes, so upgrade, level, entry and deal
        // have to follow the ledger by themselves. Only good is shown anew in each round.
        var price = new PriceData.PriceElement(Res(Crystals), 50);
        var machine = Game.Get<DefinitionsProvider>().Get<IdleGeneratorConfig>("PennyPress");
        var upgrade = Windows.Show<IdleGeneratorUpgradeWindow>(w => w.SetParameters(new(machine, () => { }))).Find<PriceButton>()!;
        var level = Windows.Show<ConfirmBuyUnlockWindow>(w => w.SetParameters(price, level: 1)).Find<PriceButton>()!;
        var entry = Windows.Show<Board>().Add(new EnterCostView(Skin.Title));
        entry.Show(price);
        var deal = Windows.Get<Board>()!.Add(new PriceButton(Tone.Gold));
        deal.Setup(price);
        var good = Windows.Get<Board>()!.Add(new UI.Shop.ShopPriceButton());
        foreach (int owned in new[] { 49, 50 })
        {
            // Adds the difference, so the ledger holds exactly 49 and then 50, one below the price
            // and right at it.
            Ledger.Add(Res(Crystals), owned - Ledger.Count(Crystals));
            Game.Tester.Wait();
            bool isRed = entry.Find<Text>()!.Style.Top == Skin.Lack, isEnough = owned == 50;
            Assert.Equal((isEnough, isEnough, !isEnough), (upgrade.Interactable, level.Interactable, isRed));
            good.Show(price, isAlternative: false);
            foreach (Button button in new Button[] { deal, good })
                Assert.Equal((true, !isEnough), (button.Interactable, button.Grey));        // too dear, it still answers
        }
    }

    /// <summary>
    /// Being shut greys what the button draws, but the price and the advertisement keep their
    /// colours; of all pictures drawn only the star may be noted.
    /// </summary>
    [Fact]
    public void A_shut_button_keeps_the_colours_of_what_it_costs()
    {
        var painter = new Colourist();
        var canvas = new Canvas(painter, Windows.Show<Board>().Canvas!.Texts, new());
        var price = new PriceElementView().Setup(Res(Coins), 3, enough: false);
        canvas.Add(new Button(default) { Interactable = false }).With(new Picture("star", 50), price, new AdvertisementContainer());
        canvas.Draw();
        Assert.Equal(["star"], painter.Greyed);
    }

    /// <summary>
    /// Naming IPainter again lets this explicit method replace the inherited one for calls through
    /// the interface. Pictures are only noted here, and the rest is left to the base class.
    /// </summary>
    sealed class Colourist() : HeadlessPainter(IronwakeGame.Art), IPainter
    {
        public List<string> Greyed { get; } = [];

        void IPainter.Picture(in Spot spot, string art, in PictureStyle style)
        {
            if (spot.Grey) Greyed.Add(art);
        }
    }

    [Theory, InlineData(GraphicQuality.Mid, false), InlineData(GraphicQuality.High, true)]
    public void Crowded_windows_throw_shadows_only_in_high_quality(GraphicQuality quality, bool shadows)
    {
        // Set before the shop is shown, so that its boxes are made under the chosen quality.
        Game.Get<IGameSettingsProvider>().Quality = quality;
        var shop = Windows.Show<UI.Shop.MetaShopWindow>();
        Game.Tester.Wait();
        // A few shadows, up to five, are allowed in medium quality as well.
        Assert.Equal(shadows, shop.FindAll<Box>().Count(box => box.Style.Shadow > 0) > 5);
    }

    [Fact]
    public void Prompts_say_when_they_are_shown_and_whose_progress_they_show()
    {
        var prompts = Windows.Show<UI.Prompts.PromptsContainer>();
        int shown = 0;
        var points = new List<Owner?>();
        var bar = prompts.Get<UI.Prompts.ProgressPrompt>();
        var first = new Element();
        var second = new Element();
        // Raised only when the point differs from the one before: three showings with first, first
        // and second give two events, while showCallback runs all three times.
        bar.OnPointChanged += points.Add;
        foreach (var point in new[] { first, first, second }) bar.Show(new(default, point: point) { showCallback = () => shown++ });
        Assert.Equal([first, second], points);
        Assert.Equal(3, shown);
    }

    /// <summary>
    /// The second argument is the margin: x = -5 is raised to 20, and y = 9000 is lowered to 30
    /// below the top of the canvas.
    /// </summary>
    [Fact]
    public void A_tooltip_for_a_touch_beyond_the_edge_points_inside_the_screen() =>
        Assert.Equal(new(20, Canvas.Whole.Y - 30), TooltipExtensions.GetClampedScreenPosition(new(-5, 9000), new(20, 30)));

    [Fact]
    public void The_move_bar_lights_the_marks_that_it_has_passed_and_changes_its_colour_gradually()
    {
        var bar = Windows.Show<Board>().Add(new MoveBar());
        // The order in which the bar adds its boxes matters here: 1 is the fill, 2 and 3 are the
        // marks.
        var boxes = bar.FindAll<Box>().ToArray();
        var fill = boxes[1];
        var lower = boxes[2];
        var upper = boxes[3];
        HashSet<uint> colors = [];
        foreach (float value in new[] { 0.1f, 0.5f, 0.5f, 0.5f, 0.5f })
        {
            bar.SetFillAmount(value, maxReached: false);
            Game.Tester.Wait(0.3f);
            colors.Add(fill.Style.Bottom);
        }
        // Five samples with three colours mean the one at 0.1, one on the way and the final one,
        // which repeats. A sudden change would give only two. At 0.5 the lower mark is passed and
        // the upper is not.
        Assert.Equal((3, true), (colors.Count, lower.Alpha > upper.Alpha));
    }
}
