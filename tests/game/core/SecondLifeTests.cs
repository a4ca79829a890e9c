using System.Reflection;
using Moments;

namespace Tests.Game.Core;

/// <summary>Whatever comes from a pool begins each life as it began its first: nothing of the last one is left.</summary>
public sealed class SecondLifeTests : IDisposable
{
    const BindingFlags Hidden = BindingFlags.NonPublic | BindingFlags.Instance;

    static readonly FieldInfo home = typeof(Node).GetField("HomePool", Hidden)!, life = typeof(Owner).GetField("Life", Hidden)!;

    readonly TestGame game = new(new YardMoment());

    /// <summary>What fresh things show in the frames around the second. One that is used again may be a frame behind or ahead.</summary>
    readonly Dictionary<string, List<string>> neighbours = [];

    Tester Tester => game.Tester;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_is_used_again_begins_like_new()
    {
        Tester.Truce();
        var first = Fight(isFresh: true);
        var again = Fight(isFresh: true);
        var used = Fight(isFresh: false);
        var faults =
            from trait in used
            let before = first.GetValueOrDefault(trait.Key, [])
            where before.Count == 1 && before.SequenceEqual(again.GetValueOrDefault(trait.Key, []))
            let left = trait.Value.Except(before).Except(neighbours.GetValueOrDefault(trait.Key, []))
            where left.Any()
            select $"{trait.Key} is {string.Join(", ", left)} for {before[0]}";
        faults.AssertNone();
    }

    /// <summary>Everybody comes, fights, is hit and goes. Returns with what values each kind of thing began.</summary>
    Dictionary<string, List<string>> Fight(bool isFresh)
    {
        var pool = game.Get<ObjectPool>();
        var marks = game.Get<UnitMarks>();
        var definitions = game.Get<DefinitionsProvider>();
        var beginnings = new Dictionary<string, List<string>>();
        var frames = new Dictionary<(Node, int), int>();        // for each node and life, the frames so far
        if (isFresh) Tester.Do(() =>
        {
            pool.ClearPool();
            marks.Bars.Clear();
            marks.Texts.Clear();
        });
        foreach (var kinds in definitions.GetAllOf<EnemyTemplate>().Chunk(10))
        {
            Tester.Do(() =>
            {
                foreach (var (i, kind) in kinds.Index()) game.Get<EnemyFactory>().Spawn(kind, new(i % 5 - 2, 0, i / 5 * 2 - 3));
            });
            Watch(2);
            ForAll(Bother);
            Watch(0.1f);
            ForAll(enemy => enemy.GetDamage(Blow(1_000_000)));
            Watch(1);
            ForAll(enemy => enemy.AutoKill(silently: true));
            Watch(3);
        }
        foreach (var looks in definitions.GetAllOf<BoosterVfx>().Chunk(10))
        {
            BoosterVisual[] shown = [];
            Tester.Do(() => shown = [.. looks.Select(look => look.Show(pool, Tester.Hero()))]);
            Watch(0.2f);
            Tester.Do(() => Array.ForEach(shown, visual => visual.EndAfter(0)));
            Watch(1);
        }
        return beginnings;

        void Watch(float seconds)
        {
            for (float time = 0; time < seconds; time += 1 / 60f)
            {
                game.Host.Frame(1 / 60f);
                Look(game.Get<Node>());
                Look(marks);
            }
        }

        void Look(Node node)
        {
            if (!node.Active) return;
            // In its first frame only some things have moved on, so it is read in its second. Enemies are hidden for longer: their first
            // will do.
            var begun = (node, (int)life.GetValue(node)!);
            int frame = frames[begun] = frames.GetValueOrDefault(begun) + 1;
            if (home.GetValue(node) != null && frame <= 3)
            {
                string name = $"{node.GetType().Name} {node.Name} {node.Find<Model>()?.Shape}".TrimEnd();
                if (frame == (node is Enemy ? 1 : 2)) Note(node, name, beginnings);
                else if (isFresh && node is not Enemy) Note(node, name, neighbours);
            }
            for (int i = 0; i < node.Children.Count; i++) Look(node.Children[i]);
        }

        void Note(Node node, string name, Dictionary<string, List<string>> book)
        {
            // a Weapon's last aim and a Walker's last way say nothing before the next
            foreach (var part in node.FindAll<LifecycleObject>().Where(part => part.Node == node && part is not (Walker or Weapon)))
                foreach (var member in MembersOf(part).Where(member => member.Name != nameof(Node.SiblingIndex)))
                {
                    if (Read(part, member) is not { } value) continue;
                    string trait = $"{name}: {part.GetType().Name}.{member.Name}";
                    if (!book.TryGetValue(trait, out var values)) book[trait] = values = [];
                    if (!values.Contains(value)) values.Add(value);
                }
            foreach (var (i, child) in node.Children.Index())
                if (child.Active && home.GetValue(child) == null) Note(child, $"{name}/{i}", book);
        }
    }

    /// <summary>Does all to an enemy that may leave a trace in its next life.</summary>
    void Bother(Enemy enemy)
    {
        enemy.GetDamage(Blow(1));
        enemy.HandleImpulse(enemy.Position - Vector3.UnitX, 3, new() { throwHeight = 2, throwDistance = 1 });
        enemy.SetInvulnerability(60);
        enemy.CountOfDamageIgnores = 3;
        enemy.Mover.Avoids = false;
        enemy.RideOn(Tester.Hero());
    }

    Blow Blow(double damage) => new(damage, "test", "Player")
    {
        From = Tester.Hero(), KnockBackForce = 1, DefinitelyTakeDamageIfAlive = true, ShouldIgnoreDamageReceiveIgnore = true,
    };

    void ForAll(Action<Enemy> act) => Tester.Do(() =>
    {
        foreach (var enemy in game.Get<EnemiesContainer>().GetAvailableEnemies.ToArray()) act(enemy);
    });

    /// <summary>Of an enemy's parts only the public members: it stays hidden for a while, and the private ones are set by then.</summary>
    static IEnumerable<MemberInfo> MembersOf(LifecycleObject part) => part.Node.FindUp<Enemy>() != null && part is not Attachment
        ? part.GetType().GetMembers(BindingFlags.Public | BindingFlags.Instance)
        : part.GetType().GetMembers(BindingFlags.Public | BindingFlags.Instance)
            .Concat(part.GetType().GetFields(Hidden).Where(field => field.DeclaringType!.Assembly == typeof(Enemy).Assembly));

    static string? Read(LifecycleObject part, MemberInfo member)
    {
        try
        {
            object? value = member switch
            {
                FieldInfo field => field.GetValue(part),
                PropertyInfo { CanRead: true, PropertyType.IsByRefLike: false } property
                    when property.GetIndexParameters() is [] => property.GetValue(part),
                _ => null,
            };
            return value switch
            {
                string or bool or Enum or int or uint => $"{value}",
                float or double => $"{Math.Round(Convert.ToDouble(value), 1) + 0}",
                _ => null,
            };
        }
        catch (TargetInvocationException) { return null; }          // it has none yet
    }
}
