/*
 * Puts two tabs into the hub, one for the skin window and one for the account progression tree. A
 * tab supplies its base class with a lock, a mark and an action. The lock is read from
 * definitions, the mark from the modules' present state, so one can change without the other.
 */
using Data.Locks;
using Data.Skins;
using Meta.AccountProgression;
using Meta.Skins;
using Meta.SkinsProgression;
using UI.AccountProgression;
using UI.Hub;
using UI.Skins;

namespace Heroes;

/// <summary>Leads to the crew.</summary>
public sealed class HeroesTab() : HubTab("helmet", "heroes_title", "Heroes_Door")
{
    [Inject] readonly PlayerSkinsModule skins = null!;
    [Inject] readonly SkinsProgressionModule progression = null!;
    [Inject] readonly DefaultPlayerData first = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override Lock? Lock => first.SkinsWindowLock;
    /// <summary>
    /// Either module is enough for the mark; the second is asked only when the first has nothing to
    /// show.
    /// </summary>
    protected override string? Mark => skins.ShouldShowPoi || progression.ShouldShowPoi() ? "!" : null;
    protected override void Open() => windows.Show<SkinSelectWindow>();
}

/// <summary>Leads to the evening classes.</summary>
public sealed class TalentsTab() : HubTab("talent_book", "talents_button", "Talents_Door")
{
    [Inject] readonly AccountProgressionTreeModule tree = null!;
    [Inject] readonly AccountProgressionTreeData data = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override Lock? Lock => data.windowLock;
    protected override string? Mark => tree.CanAnyUpgrade ? "!" : null;
    protected override void Open() => windows.Show<AccountProgressionTreeWindow>();
}
