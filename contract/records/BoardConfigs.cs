/*
 * Holds the rules of a leaderboard and puts them on the wire so that the reader learns which kind
 * it got. The plain and the periodical config are packed as maps keyed by property name, and the
 * periodical one inherits the plain one's members. Where only the abstract base is declared, the
 * formatter wraps the record in a pair whose tag selects the type to unpack.
 */
using MessagePack.Formatters;

namespace IronwakeServerShared.Services;

/// <summary>The rules of a leaderboard, of either kind.</summary>
public abstract class LeaderBoardConfig;

[MessagePackObject(keyAsPropertyName: true)]
public class LeaderBoardsConfigShared : LeaderBoardConfig
{
    public const string BaseType = "Base";

    /// <summary>The default of MaxVersion. It sets no limit, or else the next version of the game would find no boards.</summary>
    public static readonly Version NoMaxVersion = new(1, 1, 1, 1);

    public int LeaderBoardVersion { get; set; }
    public string? Type { get; set; } = BaseType;
    public DateTime From { get; set; }
    public DateTime UsersFillEndTime { get; set; }
    public TimeSpan GroupActiveTime { get; set; }
    public TimeSpan CooldownForUser { get; set; }
    public virtual int TargetGroupSize { get; set; }
    public int MinSizeToShow { get; set; }
    public Version? MinVersion { get; set; } = new(0, 0, 0, 0);
    public Version? MaxVersion { get; set; } = NoMaxVersion;
    public LeaderBoardsRewards? Rewards { get; set; }
    public TimeSpan MinAccountLifeTime { get; set; }
    public TimeSpan MaxAccountLifeTime { get; set; }
    public int MinGroupsCountInHistory { get; set; }
    public int MaxGroupsCountInHistory { get; set; } = -1;
}

/// <summary>A board that comes again after each Period, with everybody in one group.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class LeaderBoardsPeriodicalConfigShared : LeaderBoardsConfigShared
{
    public TimeSpan Period { get; set; }
    /// <summary>
    /// The getter ignores what was stored, and the empty setter lets a received value be assigned
    /// without effect.
    /// </summary>
    public override int TargetGroupSize { get => 1_000_000; set { } }
}

/// <summary>[tag, record]. The library's own unions write the tag in one byte; ours has five.</summary>
public sealed class LeaderBoardConfigFormatter : IMessagePackFormatter<LeaderBoardConfig?>
{
    const int Periodical = 1, Plain = 2;

    public void Serialize(ref MessagePackWriter writer, LeaderBoardConfig? value, MessagePackSerializerOptions options)
    {
        // The periodical type is tested first, then the plain one by exact type, so any other
        // subclass goes out as nil instead of losing its own members under the plain tag.
        if (value is LeaderBoardsPeriodicalConfigShared periodical) Write(ref writer, Periodical, periodical, options);
        else if (value?.GetType() == typeof(LeaderBoardsConfigShared)) Write(ref writer, Plain, (LeaderBoardsConfigShared)value, options);
        else writer.WriteNil();
    }

    public LeaderBoardConfig? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        if (reader.TryReadNil()) return null;
        if (reader.ReadArrayHeader() != 2)
            throw new MessagePackSerializationException($"Invalid Union data was detected. Type:global::{typeof(LeaderBoardConfig)}");
        // Counts this level against the nesting limit; the decrement below gives it back for
        // values read later.
        options.Security.DepthStep(ref reader);
        LeaderBoardConfig? config = null;
        switch (reader.ReadInt32())
        {
            case Periodical: config = MessagePackSerializer.Deserialize<LeaderBoardsPeriodicalConfigShared>(ref reader, options); break;
            case Plain: config = MessagePackSerializer.Deserialize<LeaderBoardsConfigShared>(ref reader, options); break;
            // An unknown tag, say 3, gives null, but its record must still be consumed or the
            // reader would stop inside the pair.
            default: reader.Skip(); break;
        }
        reader.Depth--;
        return config;
    }

    static void Write<T>(ref MessagePackWriter writer, int tag, T member, MessagePackSerializerOptions options)
    {
        writer.WriteArrayHeader(2);
        // WriteInt32 keeps the full width: tag 1 becomes D2 00 00 00 01, where Write would shorten
        // it to 01.
        writer.WriteInt32(tag);
        MessagePackSerializer.Serialize(ref writer, member, options);
    }
}
