using IronwakeServerShared.Services;

namespace Meta.Mail;

public sealed class LocalizedMessage
{
    public required LanguageType LanguageType { get; init; }
    public required string Message { get; init; }
}

/// <summary>
/// The texts of a feature's letters, and how long the letters are kept. Each letter holds a copy of the texts in all languages, because it
/// may outlive this definition.
/// </summary>
public sealed class LocalMailItem : Definition
{
    public required SerializedTime ExpiresTimeFromNow { get; init; }
    public required IReadOnlyList<LocalizedMessage> MessageHeader { get; init; }
    public required IReadOnlyList<LocalizedMessage> Message { get; init; }

    /// <summary>
    /// A letter with these rewards. They are not scaled again when it is claimed. An IEventResource is left out, because it ends with its
    /// event. Null when nothing is left.
    /// </summary>
    public MailItem? Write(IEnumerable<IRewardCellData> rewards, DateTime now)
    {
        List<ItemData> lines =
        [
            .. from reward in rewards
               where reward.Resource is not IEventResource
               select new ItemData { id = reward.Resource.Id, grade = reward.Grade.ToString(), count = reward.Count },
        ];
        if (lines.Count == 0) return null;
        return new()
        {
            Date = now,
            ExpiresDate = now + (TimeSpan)ExpiresTimeFromNow,
            MessageHeader = LocalMailModule.CreateMessageString(MessageHeader),
            Message = LocalMailModule.CreateMessageString(Message),
            Items = lines,
        };
    }

    /// <summary>Like Write, with the result in the form that an IUnclaimedRewardsToMailModule needs.</summary>
    public bool TryWrite(IEnumerable<IRewardCellData> rewards, DateTime now, out List<MailItem> mailItems)
    {
        mailItems = Write(rewards, now) is { } letter ? [letter] : [];
        return mailItems.Count > 0;
    }
}
