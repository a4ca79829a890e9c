/*
 * Follows a choice of cards from the experience that earns it to the moment the battle goes on.
 * Experience raises a level event, the progression window pauses the game and offers cards, and
 * the controller of quick buffs records what is taken. Most tests reach the window by a bonus
 * level; others show it directly with a prepared hand. Cards take input only once the window is
 * ready, so tests wait for that, or press early on purpose to see the key ignored.
 */
using Moments;

namespace Tests.Game.Boosters;

public sealed class CardChoiceTests : BoosterBench
{
    QuickBuffsController Cards => Game.Get<QuickBuffsController>();
    UiWindowsManager Windows => Game.Get<UiWindowsManager>();
    bool IsPaused => Game.Get<PauseManager>().IsPause;

    [Theory]
    [InlineData(new[] { 9 }, 0, 0.9f)]
    [InlineData(new[] { 35, 0 }, 1, 0)]             // what goes beyond a level is lost
    [InlineData(new[] { 10, 15 }, 1, 0.75f)]
    [InlineData(new[] { 10, 20, 99, 99 }, 3, 1)]    // the last level
    public void Experience_becomes_levels(int[] gains, int level, float progress)
    {
        var events = new EventBroker(new());
        // The rows are given out of order and must be sorted. The need of 10.9 counts as 10, since
        // 9 points give a progress of 0.9. In the third case 10 points complete level 1, and 15 of
        // the next 20 give 0.75.
        var experience = new ExperienceController(new() { Rows = [new(3, 30), new(1, 10.9f), new(2, 20)] }, events);
        var told = new List<int>();
        events.Listen<NewLevelReachedEvent>(reached => told.Add(reached.NewLevel));
        foreach (int gain in gains) experience.AddExp(gain);
        // A bonus level is announced like an earned one, hence level + 1 events, even beyond the
        // last row. It leaves the progress as it was.
        experience.AddBonusLvl();
        Assert.Equal(Enumerable.Range(1, level + 1), told);
        Assert.Equal(progress, experience.NormalizedProgressToNextLevel, 3);
    }

    [Fact]
    public void Offers_differ_while_they_can_and_leave_out_what_is_full_or_locked()
    {
        QuickBuff[] set = [Tester.Card("5_Grenade"), Tester.Card("3_TwoForOne"), Tester.Card("4_Elbows"), Tester.Card("5_GrenadeEvo")];
        // Compared as sets because the draw is random. The gold card is missing, as its conditions
        // are not met yet.
        Assert.Equal(set[..3].ToHashSet(), Offered().ToHashSet());
        Tester.TakeCards("4_Elbows", "5_Grenade", "5_Grenade", "5_Grenade", "5_Grenade");
        // One Elbows and four Grenades are full, so the only card left fills all three places.
        Assert.Equal([set[1], set[1], set[1]], Offered());
        Tester.TakeCards("3_TwoForOne");
        Assert.Contains(set[3], Offered());

        IEnumerable<QuickBuff> Offered() => Cards.TakeThreeRandom(set).Select(offer => offer.Buff);
    }

    [Fact]
    public void Two_levels_at_once_are_two_choices_and_the_battle_waits_through_them_and_a_reroll()
    {
        Game.Get<BattleRunData>().freeReRollsCount = 2;
        double time = Game.Host.Loop.GameTime;
        Tester.Do(Game.Get<ExperienceController>().AddBonusLvl);
        Tester.Do(Game.Get<ExperienceController>().AddBonusLvl);
        var window = Windows.Get<ProgressionWindow>()!;
        // The window is not ready yet, so neither this key nor Back may choose or close anything.
        Press("1");
        Tester.Back();
        Assert.Equal(0, Cards.TotalLvlUps);

        Tester.WaitUntil(() => window.IsReady);
        Tester.Tap("Shuffle");
        // The cards are being dealt again, so the button cannot be tapped and the second free
        // shuffle is not spent.
        Assert.Throws<InvalidOperationException>(() => Tester.Tap("Shuffle"));
        Tester.WaitUntil(() => window.IsReady);
        var first = window.Cards[1].Buff;
        Press("d2");        // the letter is a direction that is still held
        // Comes while the card just taken is still on its way, and must not count as the second
        // choice.
        Press("3");
        Assert.Equal([(first, 1)], Cards.GetActiveQuickBuffs());

        Tester.WaitUntil(() => window.IsReady);
        Tester.Tap(window.Cards[0]);
        Wait(1);
        // Game time equals the value from before the first level, so the pause held through both
        // choices, the shuffle and the second after the window closed. It ends only when the
        // player steers, below.
        Assert.Equal(
            (2, 1, false, time), (Cards.TotalLvlUps, Game.Get<BattleRunData>().freeReRollsCount, window.Alive, Game.Host.Loop.GameTime));
        Game.Host.Input.Move = System.Numerics.Vector2.UnitX;
        Wait(0.3f);
        Assert.True(!IsPaused && Hero.IsInvulnerable);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_steers_again_while_the_card_still_flies_is_not_asked_to_do_so(bool withFinger)
    {
        Tester.Do(Game.Get<ExperienceController>().AddBonusLvl);
        Tester.WaitUntil(() => Windows.Get<ProgressionWindow>()!.IsReady);
        Press("1");
        // Long enough for the choice to be accepted, short enough for the card to be still in
        // flight.
        Wait(0.3f);
        var input = Game.Host.Input;
        input.Pointer = Tester.Find<Joystick>().RestingPlace;
        input.Down = withFinger;
        if (!withFinger) input.Move = System.Numerics.Vector2.UnitX;
        Wait(0.1f);
        // The finger came down on the joystick's resting place, and this pull of 80 to the right
        // is what steers. Without a finger the pointer is not down, and Move does the steering.
        input.Pointer += new System.Numerics.Vector2(80, 0);
        float from = Hero.Position.X;
        Wait(1);
        Assert.True(!IsPaused && Hero.Position.X > from + 0.5f);
    }

    [Fact]
    public void Taking_all_is_one_choice_and_skips_a_card_that_fills_up()
    {
        Game.Get<Scope>().Reach(4);
        Game.Get<BattleRunData>().freeReRollsCount = 1;
        var once = Tester.Card("4_Elbows");
        var often = Tester.Card("1_Bolts");
        Tester.Do(
            () => Windows.Show<ProgressionWindow>(w => w.SetParameters(new(() => [(often, 0), (once, 0), (once, 0)], ShowTakeAll: true))));
        Wait(1);
        Tester.Tap("Take all");
        Assert.Equal([(often, 1), (once, 1)], Cards.GetActiveQuickBuffs());
        Assert.Equal(1, Cards.TotalLvlUps);
    }

    /// <summary>
    /// Cards 1, 2 and 3 are on show when the shuffle is asked for. In the first row 135 would bring
    /// back two of them and 456 none. In the second row the draws bring back three, two and one, so
    /// 145 is the best to be had.
    /// </summary>
    [Theory]
    [InlineData("135 456", "456")]
    [InlineData("123 125 145", "145")]          // card 1 comes in every draw
    public void A_shuffle_brings_as_few_refused_cards_as_it_can(string draws, string shown)
    {
        Game.Get<BattleRunData>().freeReRollsCount = 1;
        string[] names = ["", "1_Bolts", "2_Espresso", "3_TwoForOne", "4_Elbows", "5_Grenade", "6_Bouncy"];
        // The hand on show is put in front of the draws. The last draw is never removed, so
        // further tries get it again instead of an empty queue.
        var next = new Queue<string>(draws.Split(' ').Prepend("123"));
        Tester.Do(() => Windows.Show<ProgressionWindow>(
            w => w.SetParameters(new(() => Hand(next.Count > 1 ? next.Dequeue() : next.Peek())))));
        Wait(1);
        Tester.Tap("Shuffle");
        Assert.Equal(Hand(shown).Select(offer => offer.Buff), Windows.Get<ProgressionWindow>()!.Cards.Select(card => card.Buff));

        // Each digit is an index into the names, and the empty first name makes digit 1 mean card
        // 1.
        List<(QuickBuff Buff, int Level)> Hand(string cards) => [.. cards.Select(card => (Tester.Card(names[card - '0']), 0))];
    }

    [Fact]
    public void Without_a_card_to_offer_the_battle_just_goes_on()
    {
        Tester.Do(() => Windows.Show<ProgressionWindow>(w => w.SetParameters(new(() => Cards.TakeThreeRandom([])))));
        Assert.False(IsPaused);
    }

    /// <summary>
    /// Steps the game just once after typing and does not wait for the window, so a caller decides
    /// whether the key comes too early.
    /// </summary>
    void Press(string key)
    {
        Game.Host.Input.Typed = key;
        Wait();
    }

    [Fact]
    public void The_counter_adds_free_shuffles_to_those_for_advertisements()
    {
        Game.Get<Scope>().Reach(4);
        Game.Get<BattleRunData>().freeReRollsCount = 2;
        Game.Get<BattleRunData>().adsReRollsCount = 1;
        Tester.Do(Game.Get<ExperienceController>().AddBonusLvl);
        Wait(1);
        // Two free shuffles and one of the two for advertisements are left: 2 + (2 - 1) = 3, out
        // of 2 + 2 = 4. One counter holds what is left, the other what is used.
        Assert.Contains(Windows.Get<ProgressionWindow>()!.FindAll<Text>(), text => text.Value == "3/4 left in this run");
    }

    [Fact]
    public void Taken_cards_are_listed_in_the_order_of_their_set()
    {
        QuickBuff[] set = [Tester.Card("5_Grenade"), Tester.Card("3_TwoForOne"), Tester.Card("4_Elbows")];
        // Drawn only to make this set known to the controller; the offers themselves are not used.
        // The cards are then taken against the order of the set.
        Cards.TakeThreeRandom(set);
        Tester.TakeCards("4_Elbows", "5_Grenade");
        Assert.Equal([(set[0], 1), (set[2], 1)], Cards.GetActiveQuickBuffs());
    }

    [Fact]
    public void The_request_to_go_on_waits_under_cards_that_come_after_it()
    {
        Tester.Do(() => Windows.Show<ContinueWindow>(w => w.SetParameters(withCloseBtn: true)));
        Tester.Do(Game.Get<ExperienceController>().AddBonusLvl);
        Wait(1);
        Tester.Tap(Windows.Get<ProgressionWindow>()!.Cards[0]);
        Wait(1);
        // The earlier window was covered, not closed, and is on top again once the card is chosen.
        Assert.Equal((1, true), (Cards.TotalLvlUps, Windows.Top is ContinueWindow));
    }
}
