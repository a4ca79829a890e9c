/*
 * The three scripted tutorials are checked by the step that TutorialModule stores for each, where
 * 3 means completed. TutorialController decides which of them begins and passes from one step to
 * the next. The step elements sit in the talent window, show their objects when their turn comes
 * and report back when they are done. A new game has all three completed, so a test that needs a
 * tutorial to run must set its step back first.
 */
namespace Tests.Game.Tutorials;

public class ScriptedTutorialTests
{
    /// <summary>
    /// Tutorials are numbered from 1, so tutorial 1 is found at index 0 of the result.
    /// </summary>
    static int[] Steps(TestGame game) => [.. Enumerable.Range(1, 3).Select(game.Get<TutorialModule>().GetStep)];

    [Fact]
    public void All_are_done_from_every_start_on()
    {
        using var game = new TestGame();
        Assert.Equal([3, 3, 3], Steps(game));
        // The first is done, the second only begun and the third missing. Creating the module must
        // fill up this very object, as the check reads it and not the module.
        var stored = new TutorialState { tutorSteps = { [1] = 3, [2] = 1 } };
        _ = new TutorialModule(stored, game.Get<EventBroker>());
        Assert.Equal([3, 3, 3], stored.tutorSteps.Values);
    }

    /// <summary>
    /// They are gone through in order. In the first row the 2 of the first tutorial counts as
    /// completed and becomes 3, the second goes from 1 back to 0, and there it stops: the third
    /// keeps its 1.
    /// </summary>
    [Theory]
    [InlineData(new[] { 2, 1, 1 }, new[] { 3, 0, 1 })]
    [InlineData(new[] { 1, 2, 2 }, new[] { 0, 2, 2 })]
    [InlineData(new[] { 3, 2, 2 }, new[] { 3, 3, 3 })]
    public void The_first_that_is_not_completed_begins_anew(int[] stored, int[] expected)
    {
        using var game = new TestGame();
        foreach (var (index, step) in stored.Index()) game.Get<TutorialModule>().SetStep(index + 1, step);
        game.Get<TutorialController>().Start();
        Assert.Equal(expected, Steps(game));
    }

    [Fact]
    public void The_talent_steps_lead_one_after_the_other_and_let_the_ladder_go_again()
    {
        using var game = new TestGame();
        var tester = game.Tester;
        Button[] buttons = [.. Enumerable.Range(0, 3).Select(_ => new Button(default).Fill().Hidden())];
        AccountProgressionTreeWindow tree = null!;
        tester.Do(() =>
        {
            game.Get<GameResourcesModule>().Add("Coins_Res", 5000);
            tree = game.Get<UiWindowsManager>().Show<AccountProgressionTreeWindow>().With(buttons);
            tree.Add(new ClickFirstTalentStep(buttons[0]) { objects = [buttons[0]] });
            tree.Add(new UpgradeTalentStep(buttons[1]) { objects = [buttons[1]] });
            tree.Add(new CloseTalentsStep(buttons[2]) { objects = [buttons[2]] });
        });
        tester.Wait();
        Assert.DoesNotContain(buttons, button => button.Active);

        // Completing step 0 of tutorial 1 is what wakes the first step; until then all buttons are
        // hidden.
        tester.Do(() => game.Get<TutorialController>().SetCompleted(1, 0));
        foreach (var (step, button) in buttons.Index())
        {
            tester.Wait();
            Assert.Same(button, Assert.Single(buttons, shown => shown.Active));
            // The tree is held still during all three steps, and the question whether to buy is
            // open in the middle one only.
            Assert.Equal((false, step == 1), (tree.Draggable, tree.IsConfirmOpened));
            tester.Tap(button);
        }
        Assert.Equal((3, 1), (Steps(game)[0], game.Get<AccountProgressionTreeModule>().GetProgress(TreeType.First)));
        Assert.True(tree.Draggable && !tree.Open);
    }

    [Fact]
    public void A_step_that_is_completed_silently_is_stored_and_wakes_no_other()
    {
        using var game = new TestGame();
        var controller = game.Get<TutorialController>();
        var step = new CloseTalentsStep(new Button(default));
        int told = 0;
        game.Tester.Do(() =>
        {
            game.Get<UiWindowsManager>().Show<AccountProgressionTreeWindow>().Add(step);
            // In a new game this tutorial stands at 3 already, so without the 0 the check could
            // not tell whether the step was stored.
            game.Get<TutorialModule>().SetStep(step.TutorialNumber, 0);
            game.Host.Scenes.Scope.Listen<TutorialStepShownEvent>(_ => told++);
            step.SetCompleteSilent();
        });
        Assert.Equal((step.StepNumber, 0), (Steps(game)[0], told));
    }
}
