using System.Security.Cryptography;
using System.Text;

namespace Core;

/// <summary>
/// Where the game's chance comes from. Every name has a stream of its own, since generators that begin with one seed draw the same numbers.
/// With `--seed` all of them repeat.
/// </summary>
public sealed class RandomStreams(StartOptions options)
{
    readonly int seed = options.Get("seed", Environment.TickCount);
    readonly Dictionary<string, Random> streams = [];

    /// <summary>
    /// The seed for the next scene's own generator. With `--seed` it is that number, so that the seed from a log plays its scene again.
    /// </summary>
    public int NextSceneSeed() => options.Get("seed", this["Scenes"].Next());

    /// <summary>The generator of that name. It is always the same one, which goes on where it was, also for the next account.</summary>
    public Random this[string name]
    {
        get
        {
            if (!streams.TryGetValue(name, out var stream)) streams[name] = stream = new(SeedOf(name));
            return stream;
        }
    }

    int SeedOf(string name) => BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{seed} {name}")));
}
