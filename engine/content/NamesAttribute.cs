namespace Engine.Content;

/// <summary>
/// The kinds of things that content files refer to by name. Clips and cues (events of any clip) follow their shape: "snapper bite".
/// </summary>
public enum Asset { Text, Picture, Shape, Clip, Cue, Effect, Sound, Song, Definition }

/// <summary>
/// The string of this member, or each of its strings, names something that must exist; an empty one names nothing. Of a dictionary, these
/// are the keys. Only the content check reads this, also on computed members such as a title's key.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class NamesAttribute(Asset asset) : Attribute
{
    public Asset Asset => asset;

    /// <summary>The class of the definition that is named; null for other assets.</summary>
    public virtual Type? Kind => null;
}

/// <summary>The id of a definition, kept as a string. It counts as a use of that definition.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NamesAttribute<T>() : NamesAttribute(Asset.Definition)
{
    public override Type Kind => typeof(T);
}
