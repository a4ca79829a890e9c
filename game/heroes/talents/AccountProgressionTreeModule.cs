/*
 * Sells the talents and turns two saved counts into everything else: which are bought, which is
 * next, and what they add up to. The constructor flattens the rows of each column into a list in
 * the order of buying, so a count of n means that the first n entries are bought. Upgrade asks
 * GetCurrProgress for the next talent, spends its price and hands the new count to HackUpgrade.
 * That stores the count, sums up the statistics again and publishes the event on which the window
 * refreshes.
 */
namespace Meta.AccountProgression;

public readonly record struct AccountProgressionTreeUpdatedEvent(TreeType column);

/// <summary>How many talents of each column are bought.</summary>
public sealed class AccountProgressionTreeModuleState : StateBase, IWithVersionState
{
    public int Version => 1;
    [Within(0, 1000)] public int firstLvl { get; set; }
    [Within(0, 1000)] public int secondLvl { get; set; }
}

/// <summary>Both columns at one account level.</summary>
public readonly record struct TreeRow(LvlData First, LvlData? Second);

/// <summary>A column's current row, how many talents are bought there, whether the next one is open, that talent, and its row.</summary>
public readonly record struct TreeProgress(int Level, int Bought, bool Available, TemplateData? Next, int NextLevel);

/// <summary>Sells the talents, each column strictly in order, and knows what the bought ones add up to.</summary>
public sealed partial class AccountProgressionTreeModule : MetaModuleBase<AccountProgressionTreeModuleState>
{
    /// <summary>
    /// The index of a talent is the number of talents to buy before it, so the order of these lists
    /// gives the saved counts their meaning.
    /// </summary>
    readonly List<(TemplateData Node, int Level)> firstColumn, secondColumn;
    readonly AccountProgressionModule account;
    readonly GameResourcesModuleWithExchange resources;
    readonly SavesManager saves;
    readonly EventBroker events;
    readonly Log log;

    public AccountProgressionTreeModule(
        AccountProgressionTreeModuleState state, AccountProgressionModule account,
        AccountProgressionTreeData data, GameResourcesModuleWithExchange resources,
        SavesManager saves, EventBroker events, Log log) : base(state)
    {
        this.account = account;
        this.resources = resources;
        this.saves = saves;
        this.events = events;
        this.log = log;
        // Rows are driven by the first column: a level that it lacks gets no TreeRow, and a level
        // that only the second column lacks gets a null Second.
        ColumnsData = [.. data.perLvlDataFirstColumn.OrderBy(row => row.lvl)
            .Select(row => new TreeRow(row, data.perLvlDataSecondColumn.FirstOrDefault(r => r.lvl == row.lvl)))];
        firstColumn = Nodes(ColumnsData.Select(row => row.First));
        secondColumn = Nodes(ColumnsData.Select(row => row.Second).OfType<LvlData>());
        // Must follow both lists, since it reads the bought talents out of them.
        SumUp();

        static List<(TemplateData, int)> Nodes(IEnumerable<LvlData> rows) =>
            [.. rows.SelectMany(row => row.data.Select(node => (node, row.lvl)))];
    }

    /// <summary>The lowest level first.</summary>
    public IReadOnlyList<TreeRow> ColumnsData { get; }
    public int MaxAvailableLvlSection => account.CurrentLevel;
    public bool CanAnyUpgrade => CanUpgrade(TreeType.First) || CanUpgrade(TreeType.Second);

    public int GetProgress(TreeType treeType) => Column(treeType) == firstColumn ? State.firstLvl : State.secondLvl;
    /// <summary>
    /// The second column starts at the level of its first talent, or at 0 when it is empty, because
    /// the default tuple holds 0.
    /// </summary>
    public int GetFirstAvailableLevel(TreeType treeType) => Column(treeType) == firstColumn ? 1 : secondColumn.FirstOrDefault().Level;
    /// <summary>
    /// With a count of 3, the indexes 0 to 2 are bought and index 3 is next.
    /// </summary>
    public bool IsBought(TreeType treeType, TemplateData node) => Column(treeType).FindIndex(n => n.Node == node) < GetProgress(treeType);
    public bool CanUpgrade(TreeType treeType) =>
        GetCurrProgress(treeType) is { Available: true, Next: { } next } && resources.Has(next.price);

    /// <summary>The account level opens the rows of the first column; the second one has only its prices.</summary>
    public TreeProgress GetCurrProgress(TreeType treeType)
    {
        var column = Column(treeType);
        int progress = GetProgress(treeType);
        // Past the end this yields a null talent and level 0, which is how a column that is bought
        // out shows.
        var (next, nextLevel) = column.ElementAtOrDefault(progress);
        // Level is that of the last bought talent here, and 0 before the first purchase. NextLevel
        // tells where the next one lies.
        if (treeType == TreeType.Second) return new(column.ElementAtOrDefault(progress - 1).Level, 1, next != null, next, nextLevel);

        int level = next != null ? nextLevel : column.LastOrDefault().Level, bought = 0;
        // The saved count may be larger than the column, so the loop stops at whichever ends
        // first.
        for (int i = 0; i < Math.Min(progress, column.Count); i++)
            if (column[i].Level == level) bought++;
        // A row that was begun stays open even above the account level. At account level 3, a next
        // talent in row 4 is closed with none of that row bought, and open with one bought.
        // Available can also be true when Next is null, so callers test both.
        return new(level, bought, next != null && bought > 0 || level <= account.CurrentLevel, next, nextLevel);
    }

    public bool Upgrade(TreeType treeType)
    {
        log.Info("Upgrading");
        using var step = saves.InOneStep();
        // TrySpend comes last, so nothing is spent unless there is an open talent to sell.
        if (GetCurrProgress(treeType) is not { Available: true, Next: { } next }
            || !resources.TrySpend(next.price, "AccountProgressionUpgrade")) return false;
        HackUpgrade(treeType, GetProgress(treeType) + 1);
        log.Info("Upgrading true");
        return true;
    }

    /// <summary>Sets a column's progress without payment.</summary>
    public void HackUpgrade(TreeType treeType, int level)
    {
        level = Math.Clamp(level, 0, Column(treeType).Count);
        if (treeType == TreeType.First) State.firstLvl = level; else State.secondLvl = level;
        // The statistics are summed up before the event goes out, so that listeners already read
        // the new values.
        State.SetChanged();
        SumUp();
        events.Publish(new AccountProgressionTreeUpdatedEvent(treeType));
    }

    /// <summary>The might of the bought talents. `state`: another player's.</summary>
    public int GetUpgradedPower(AccountProgressionTreeModuleState? state = null) => Bought(state ?? State).Sum(node => node.power);

    public IEnumerable<BoosterEffectData> GetBoosters() =>
        secondColumn.Take(State.secondLvl).Select(n => n.Node.template)
            .OfType<AccountProgressionTreeTemplateBooster>().Select(t => t.boosterEffectData);

    /// <summary>
    /// Take accepts a count beyond the end of a column. The state is a parameter because
    /// GetUpgradedPower also sums up that of another player over the same columns.
    /// </summary>
    IEnumerable<TemplateData> Bought(AccountProgressionTreeModuleState state) =>
        firstColumn.Take(state.firstLvl).Concat(secondColumn.Take(state.secondLvl)).Select(n => n.Node);

    List<(TemplateData Node, int Level)> Column(TreeType treeType) => treeType switch
    {
        TreeType.First => firstColumn,
        TreeType.Second => secondColumn,
        _ => throw new ArgumentOutOfRangeException(nameof(treeType)),
    };
}
