namespace Engine.Content;

/// <summary>Finds texts that have outlived the definition they were written for.</summary>
public static class OrphanTexts
{
    /// <summary>
    /// Such as "Level9_Lock_desc" when there is no Level9_Lock, but others have a "..._Lock_desc". A text for the code alone may be called
    /// anything else.
    /// </summary>
    public static IEnumerable<string> Among(IEnumerable<string> keys, DefinitionsProvider all)
    {
        var byOwner = keys.ToLookup(key => StartsOf(key).LastOrDefault(id => all.Find(id) != null) ?? "");
        var endings = byOwner.Where(texts => texts.Key.Contains('_'))
            .SelectMany(texts => texts.Select(key => key[(texts.Key.LastIndexOf('_') + 1)..]))
            .CountBy(ending => ending).Where(ending => ending.Value > 1).Select(ending => ending.Key).ToHashSet();
        return byOwner[""].Where(key => StartsOf(key).Any(start => endings.Contains(key[(start.Length + 1)..])));
    }

    /// <summary>All beginnings of the key, up to an underscore, that could be an id.</summary>
    static IEnumerable<string> StartsOf(string key)
    {
        for (int end = key.IndexOf('_'); end >= 0; end = key.IndexOf('_', end + 1)) yield return key[..end];
    }
}
