/*
 * Starts a TestGame and checks texts, scene names and lists that its code computes, against the
 * definitions that the same game has loaded. Most checks walk over a whole kind of definition, so
 * new content of that kind is covered without a change here. The game lives as long as the test
 * instance and is disposed with it.
 */
using Tests.Game;

namespace Tests.Content;

/// <summary>Texts and scenes whose names are put together in code, where the content check does not see them.</summary>
public sealed class DescriptionTests : IDisposable
{
    readonly TestGame game = new();

    DefinitionsProvider Definitions => game.Get<DefinitionsProvider>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Statistics_and_lists_have_their_texts_and_every_gadget_tells_what_one_of_its_grades_brings()
    {
        var texts = game.Get<ILocalizationManager>();
        Assert.DoesNotContain(ParamUtils.GetLocalizationKeys()
            .Append(game.Get<AchievementsModule>().GetLocalizedTitleKey()!), texts.IsTextEmptyInEnglish);
        // One grade with an English text is enough for a gadget; its other keys may be empty.
        Assert.All(Definitions.GetAllOf<GadgetObject>(),
            gadget => Assert.Contains(gadget.GetGradeKeys(), key => !texts.IsTextEmptyInEnglish(key)));
    }

    [Fact]
    public void Every_dressing_of_the_dock_is_a_scene() =>
        Assert.All(SeasonEventModule.GetAllMetaSceneNames(), name => Assert.NotNull(Definitions.TryGet<Levels.SceneData>(name)));

    /// <summary>
    /// The order counts too, because Assert.Equal compares the two sequences item by item.
    /// </summary>
    [Fact]
    public void A_gadget_gives_the_boosters_of_its_grade_and_then_those_of_its_levels() =>
        Assert.All(Definitions.GetAllOf<GadgetObject>(), gadget => Assert.Equal(
            [.. gadget.MainBoosters(Grade.Epic), .. gadget.PerLevelStackableBoosters(Grade.Epic)],
            gadget.GetBoosters(Grade.Epic, level: 5).Select(given => given.Booster)));

    [Fact]
    public void A_hero_lists_the_statistics_that_she_starts_with()
    {
        var armor = new ParamModificatorBoosterData { parameterType = ParamType.Armor, modificationType = ModificatorType.Abs, value = 5 };
        var hero = new CharacterCharacteristics { MaxHealth = 1, FromStartBoosters = [armor] };
        // Single demands exactly one line: the armor of 5 appears, and MaxHealth must add none.
        Assert.Contains("5", Assert.Single(hero.GetAbilityValues()));
    }

    [Fact]
    public void A_sale_has_tasks_for_each_phase_and_none_beyond() => Assert.All(Definitions.GetAllOf<ResourceSpendQuestsConfig>(), sale =>
    {
        Assert.NotEmpty(sale.GetDayTasks(sale.StageRewards.Count - 1)!.Tasks);
        // The second call is reached only if the first gives null, so both must be null to pass.
        Assert.Null(sale.GetDayTasks(-1) ?? sale.GetDayTasks(sale.AllDaysTasks.Count));
    });
}
