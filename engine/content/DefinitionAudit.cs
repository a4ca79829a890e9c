using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Content;

/// <summary>
/// Finds what would let the game start, but is wrong all the same: a name that names nothing, and a definition that nothing uses. One is
/// used if references lead to it from an IDefinitionRoot, or from an id that the code names.
/// </summary>
public sealed class DefinitionAudit
{
    readonly DefinitionsProvider all;
    readonly string folder;
    readonly Func<Asset, string, bool> exists;
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<Type, (MemberInfo Member, NamesAttribute? Names)[]> members = [];
    readonly List<(IAudited One, Definition Owner)> audited = [];
    readonly List<Fault> faults = [];
    readonly NullabilityInfoContext nullability = new();
    readonly MemberNames memberNames = new();
    bool hasGaps;

    /// <summary>By kind: the files in which its definitions are named.</summary>
    readonly Dictionary<Type, List<string>> referringFiles = [];

    DefinitionAudit(DefinitionsProvider all, string folder, Func<Asset, string, bool> exists) =>
        (this.all, this.folder, this.exists) = (all, folder, exists);

    /// <summary>For definitions that were read from `folder` without a fault.</summary>
    public static IReadOnlyList<Fault> Run(
        DefinitionsProvider all, string folder, Func<Asset, string, bool> exists, params string[] namedInCode)
    {
        var audit = new DefinitionAudit(all, folder, exists);
        foreach (var root in all.Everything.Where(d => d is IDefinitionRoot || namedInCode.Contains(d.Id))) audit.Visit(root, root);
        audit.ReportUnused();
        foreach (var (name, owner, fault) in audit.memberNames.Unknown(audit.seen)) audit.ReportName(name, owner, fault);
        audit.faults.AddRange(Spelling.FaultsIn(folder));
        foreach (var one in audit.seen.OfType<Definition>()) audit.RunAudit(one, tell => one.Audit(all, tell));     // also those in place
        foreach (var (one, owner) in audit.audited) audit.RunAudit(owner, one.Audit);
        return [.. audit.faults.Distinct().OrderBy(f => f.File, StringComparer.Ordinal).ThenBy(f => f.Line)];
    }

    void RunAudit(Definition owner, Action<Action<string>> audit)
    {
        try { audit(message => faults.Add(owner.FaultOf(message))); }
        catch (Exception) when (hasGaps) { }        // it stumbled over a gap, which is reported already
    }

    /// <summary>
    /// Reports unused definitions, with the file that names others of their kind. Those that only an unused one uses are left out.
    /// </summary>
    void ReportUnused()
    {
        var unused = all.Everything.Where(d => !seen.Contains(d)).ToList();
        foreach (var one in unused.ToArray())
        {
            if (!unused.Contains(one)) continue;
            var further = new DefinitionAudit(all, folder, exists);
            further.Visit(one, one);
            unused.RemoveAll(other => other != one && further.seen.Contains(other));
        }
        foreach (var one in unused)
        {
            var usual = referringFiles.GetValueOrDefault(one.GetType())?.CountBy(file => file).MaxBy(file => file.Value).Key;
            string hint = usual == null ? "" : $": name it, as others are in {usual}, or delete it";
            faults.Add(one.FaultOf($"nothing uses the {one.GetType().Name} \"{one.Id}\"{hint}"));
            Visit(one, one);
        }
    }

    void Visit(object? value, Definition owner)
    {
        if (value is Blueprint blueprint) value = blueprint.MakeAny();
        if (value is null or string or Enum || value.GetType().IsPrimitive || !seen.Add(value)) return;
        if (value is Definition { Place.File: not null } definition)
        {
            if (definition != owner && definition.HasId) NoteReference(definition.GetType(), owner.Place.File);
            owner = definition;
        }
        if (value is IAudited one) audited.Add((one, owner));
        if (value is IEnumerable items)
            foreach (var item in items is IDictionary map ? map.Keys.Cast<object>().Concat(map.Values.Cast<object>()) : items)
                Visit(item, owner);
        else if (value.GetType().Assembly == owner.GetType().Assembly)
            foreach (var (member, names) in MembersOf(value.GetType()))
            {
                if (!TryRead(member, value, owner, out var held)) continue;
                if (GapIn(member, held) is { } gap)
                {
                    hasGaps = true;
                    faults.Add(owner.FaultOf($"a {value.GetType().Name} {gap} \"{member.Name}\""));
                }
                if (names == null || held is IDictionary) Visit(held, owner);
                if (names != null) foreach (string? name in NamesIn(held)) CheckName(name, names, owner);
            }
    }

    /// <summary>
    /// Finds empty lists that are `required`, and values that are missing for a record's constructor. The reader lets both pass.
    /// </summary>
    string? GapIn(MemberInfo member, object? held)
    {
        if (held is ICollection { Count: 0 } && member.IsDefined(typeof(RequiredMemberAttribute))) return "needs something in its";
        if (held != null) return null;
        var declared = member is FieldInfo field ? nullability.Create(field) : nullability.Create((PropertyInfo)member);
        return declared.ReadState == NullabilityState.NotNull ? "needs its" : null;
    }

    static IEnumerable<string?> NamesIn(object? held) => held switch
    {
        IDictionary map => map.Keys.Cast<string?>(),
        IEnumerable<string?> several => several,
        _ => [(string?)held],
    };

    void NoteReference(Type kind, string file)
    {
        if (!referringFiles.TryGetValue(kind, out var files)) referringFiles[kind] = files = [];
        files.Add(file);
    }

    /// <summary>False when the member is made from the definition's id, as a text's key can be, and the definition has none.</summary>
    bool TryRead(MemberInfo member, object holder, Definition owner, out object? held)
    {
        held = null;
        try { held = member is FieldInfo field ? field.GetValue(holder) : ((PropertyInfo)member).GetValue(holder); }
        catch (TargetInvocationException e) when (e.InnerException is NoIdException fault)
        {
            faults.Add(owner.FaultOf($"{fault.Message}, which its {member.Name} needs"));
            return false;
        }
        return true;
    }

    void CheckName(string? name, NamesAttribute names, Definition owner)
    {
        if (string.IsNullOrEmpty(name)) return;
        if (names is NamesMemberAttribute ofMember) memberNames.Add(ofMember, name, owner);
        else if (names.Kind == null && exists(names.Asset, name)) return;
        else if (names.Kind != null && all.Find(name) is { } named && names.Kind.IsInstanceOfType(named)) Visit(named, owner);
        else if (names.Kind == null || all.Find(name) != null || !exists(Asset.Definition, name))
            ReportName(name, owner, $"there is no {names.Kind?.Name ?? names.Asset.ToString().ToLowerInvariant()} \"{name}\"");
    }

    void ReportName(string name, Definition owner, string fault) => faults.Add(new(owner.Place.File, LineOf(name, owner), fault));

    /// <summary>Where the name is written; for a computed one, where its definition begins.</summary>
    int LineOf(string name, Definition owner)
    {
        var (file, start) = owner.Place;
        string path = Path.Combine(folder, file);
        if (!File.Exists(path)) return start;       // it came in an archive
        int at = Array.FindIndex(File.ReadAllLines(path), Math.Max(0, start - 1), line => line.Contains($"\"{name}\""));
        return at < 0 ? start : at + 1;
    }

    /// <summary>Those that a file can fill, and computed ones that name something.</summary>
    (MemberInfo, NamesAttribute?)[] MembersOf(Type type) => members.TryGetValue(type, out var known) ? known : members[type] =
    [
        .. from member in type.GetMembers(BindingFlags.Public | BindingFlags.Instance)
           let names = member.GetCustomAttribute<NamesAttribute>()
           where names != null || member is FieldInfo || member is PropertyInfo { GetMethod: not null, SetMethod.IsPublic: true }
           select (member, names),
    ];
}
