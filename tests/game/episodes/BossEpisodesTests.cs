/*
 * Loads a boss episode and a set that names it by its id, and checks that the set holds the very
 * object that a search for all EpisodeConfig finds, without a second copy.
 */
using Tests.Game.Economy;

namespace Tests.Game.Episodes;

public class BossEpisodesTests : EconomyTest
{
    [Fact]
    public void A_set_of_bosses_loads_and_its_episodes_count_among_all()
    {
        var definitions = Define(
            ("BossEpisodeConfig", """{ "Crab": { "id": "Crab", "levels": [{ "sceneName": "Pier" }], "diorama": "old_crabby" } }"""),
            ("BossEpisodesSet", """{ "Shore": { "setName": "Shore", "idForAnalytics": "shore", "episodes": ["Crab"] } }"""));
        var boss = Assert.Single(definitions.Get<BossEpisodesSet>("Shore").episodes);
        Assert.Same(boss, Assert.Single(definitions.GetAllOf<EpisodeConfig>()));
    }
}
