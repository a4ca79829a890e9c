namespace Engine.Content;

/// <summary>Finds texts that have outlived the definition they were written for.</summary>
public static class OrphanTexts
{
    /// <summary>Such as "Level9_Lock_desc" when other ids end in _Lock, but none is Level9_Lock.</summary>
    public static IEnumerable<string> Among(IEnumerable<string> keys, DefinitionsProvider all)
    {
        var kinds = all.Everything.Where(one => one.HasId && one.Id.Contains('_')).Select(one => LastPart(one.Id)).ToHashSet();
        return keys.Where(key => IdsIn(key).Any(id => kinds.Contains(LastPart(id))) && !IdsIn(key).Any(id => all.Find(id) != null));
    }

    /// <summary>All that could be an id with something after it, or with nothing.</summary>
    static IEnumerable<string> IdsIn(string key)
    {
        for (int end = key.IndexOf('_'); end >= 0 && end < key.Length;)
        {
            int next = key.IndexOf('_', end + 1);
            end = next < 0 ? key.Length : next;
            yield return key[..end];
        }
    }

    static string LastPart(string id) => id[(id.LastIndexOf('_') + 1)..];
}
