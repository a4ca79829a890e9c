namespace Util;

/// <summary>A set in the game's data, written there as a list. What is listed twice counts once.</summary>
public class SerializableHashSet<T> : HashSet<T>;

public sealed class StringHashSet : SerializableHashSet<string>;
