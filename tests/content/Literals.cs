/*
 * Reads the string literals from the metadata of the two assemblies that hold these types, and
 * gathers them without duplicates.
 */
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Art;

namespace Tests.Content;

/// <summary>All strings that stand in the code of the game and its art.</summary>
static class Literals
{
    public static HashSet<string> Read() =>
        [.. new[] { typeof(IronwakeGame), typeof(GameSounds) }.SelectMany(type => In(type.Assembly.Location))];

    static IEnumerable<string> In(string assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly));
        var reader = file.GetMetadataReader();
        // The default handle asks for the first string, and a nil handle marks the end.
        for (var at = reader.GetNextHandle(default(UserStringHandle)); !at.IsNil; at = reader.GetNextHandle(at))
            yield return reader.GetUserString(at);
    }
}
