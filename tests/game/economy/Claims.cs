using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Tests.Game.Economy;

/// <summary>Something that could be claimed, and the call that gave it.</summary>
sealed record Claim(string Module, string Name, IReadOnlyList<IRewardCellData> Given);

/// <summary>
/// All that can be claimed in a game. No feature is listed: modules are found by their kind, and asked by what their methods are called and
/// take. CanClaim, HasRewards or ShouldShowPoi say that something waits; Claim, TryClaim or GetRewards give it.
/// </summary>
sealed class Claims(TestGame game)
{
    const int HighestOfOne = 1000, HighestOfMore = 40;

    static readonly int[] heights = [10, 100, 1000, 10_000, 100_000];

    static readonly Type[] modules = [.. typeof(IronwakeGame).Assembly.GetTypes().Where(type => !type.IsAbstract && StateOf(type) != null)];

    static readonly Regex question = new("^(CanClaim|CanGet|Has.*(Claim|Reward)|ShouldShowPoi)");
    static readonly Regex answer = new("^(Try)?(Claim|Collect|GetRewards?$)");

    /// <summary>`Part`: the module, or one of its lists of tasks.</summary>
    sealed record Holder(object Module, object Part, object State);

    /// <summary>Raises each saved number as long as that makes more wait to be claimed, and turns each switch that does.</summary>
    public void Earn()
    {
        foreach (var holders in Holders().GroupBy(holder => holder.State))
        {
            int waiting = Waiting();
            foreach (var number in SavedNumber.AllIn(holders.Key).ToList())
            {
                object best = number.Value;
                foreach (object more in best is bool ? [true] : heights.Select(height => Convert.ChangeType(height, best.GetType())))
                {
                    number.Write(more);
                    if (Waiting() is var now && now > waiting) (waiting, best) = (now, more);
                }
                number.Write(best);
            }
            (holders.Key as StateBase)?.SetChanged();

            int Waiting() => holders.Sum(holder => Calls(holder.Part, question).Count(call => call.Do() is true));
        }
    }

    /// <summary>Whatever can be had for nothing, bars before the tasks that fill them.</summary>
    public List<Claim> TakeAll()
    {
        List<Claim> taken = [];
        List<IRewardCellData> given = [];
        bool costs = false;
        using var gifts = game.Get<EventBroker>().Listen<Meta.GameResources.RewardsClaimedEvent>(e => given.AddRange(e.rewards));
        using var prices = game.Get<EventBroker>().Listen<GameResourceCountChanged>(e => costs |= e.Diff < 0);
        foreach (var holder in Holders().Where(holder => IsWithinReach(holder.Module)))
            foreach (var (name, ask) in Calls(holder.Part, answer))
            {
                ask();
                if (given.Count > 0 && !costs) taken.Add(new(holder.Module.GetType().Name, name, [.. given]));
                given.Clear();
                costs = false;
            }
        return taken;
    }

    /// <summary>The rewards of an offer can be had only from its window, and so not after the offer's end.</summary>
    bool IsWithinReach(object module) => module is not IBundleOfferMark mark
        || game.Get<DefinitionsProvider>().GetAllOf<BundleOfferBase>()
            .Any(offer => !game.Get<BundleOffersModule>().IsShown(offer) && mark.ShouldShowPoi(offer));

    List<Holder> Holders() =>
    [
        .. from type in modules
           let module = Generic(typeof(Scope), nameof(Scope.TryGet), type, game.Host.Scenes.Scope)
           where module != null
           from part in ListsOf(module, type).Prepend(module)
           select new Holder(module, part, StateOf(type)!.GetValue(module)!),
    ];

    IEnumerable<(string Name, Func<object?> Do)> Calls(object part, Regex name)
    {
        foreach (var method in part.GetType().GetMethods().Where(method => name.IsMatch(method.Name) && GivesOrTells(method)))
            foreach (object[] arguments in ArgumentsFor(method.GetParameters(), part))
                yield return ($"{method.Name}({string.Join(", ", arguments)})", () => method.Invoke(part, arguments));
        if (name != question) yield break;
        foreach (var property in part.GetType().GetProperties().Where(property => name.IsMatch(property.Name)))
            yield return (property.Name, () => property.GetValue(part));
    }

    /// <summary>A GetRewards that returns a list only shows them.</summary>
    static bool GivesOrTells(MethodInfo method) => method.ReturnType.IsValueType
        || !method.Name.StartsWith("Get") && !method.ReturnType.IsAssignableTo(typeof(Task));

    IEnumerable<object[]> ArgumentsFor(ParameterInfo[] parameters, object part)
    {
        IEnumerable<object[]> all = [[]];
        foreach (var parameter in parameters)
        {
            object[] values = ValuesOf(parameter.ParameterType, part, parameters.Length == 1 ? HighestOfOne : HighestOfMore);
            all = all.SelectMany(before => values.Select(value => (object[])[.. before, value]));
        }
        return all;
    }

    object[] ValuesOf(Type type, object part, int highest) =>
        type == typeof(int) ? [.. Enumerable.Range(0, highest + 1).Cast<object>()]
        : type == typeof(bool) ? [true]
        : type.IsEnum ? [.. Enum.GetValues(type).Cast<object>()]
        : type == typeof(TaskBase) && part is TaskList list ? [.. list.Tasks]
        : type.IsAssignableTo(typeof(Definition))
            ? (object[])Generic(typeof(DefinitionsProvider), nameof(DefinitionsProvider.GetAllOf), type, game.Get<DefinitionsProvider>())!
        : [];

    static object? Generic(Type owner, string method, Type argument, object on) =>
        owner.GetMethod(method)!.MakeGenericMethod(argument).Invoke(on, null);

    static PropertyInfo? StateOf(Type type)
    {
        for (var home = type; home != null; home = home.BaseType)
            if (home.IsGenericType && home.GetGenericTypeDefinition() == typeof(MetaModuleBase<>))
                return home.GetProperty("State", SavedNumber.Inner);
        return null;
    }

    /// <summary>The lists of tasks, wherever the module keeps them, also within classes of its own.</summary>
    static IEnumerable<TaskList> ListsOf(object holder, Type module)
    {
        for (var type = holder.GetType(); type != null; type = type.BaseType)
            foreach (var field in type.GetFields(SavedNumber.Inner))
                foreach (var list in In(field.GetValue(holder))) yield return list;

        IEnumerable<TaskList> In(object? held) => held switch
        {
            TaskList list => [list],
            IDictionary map => map.Values.Cast<object?>().SelectMany(In),
            TaskList[] lists => lists,
            { } own when own.GetType() is { IsNestedPrivate: true } kind && kind.DeclaringType == module && !kind.Name.StartsWith('<') =>
                ListsOf(own, module),
            _ => [],
        };
    }
}
