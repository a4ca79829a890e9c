using System.Text;
using IronwakeServerShared.Services;
using Newtonsoft.Json;

namespace Meta.Mail;

/// <summary>The letter for the unclaimed rewards of features that have no letter of their own.</summary>
public sealed class UnclaimedRewardsMailConfig : Definition, IDefinitionSingle
{
    public required LocalMailItem LocalMailItemTemplate { get; init; }
}

public sealed class LocalMailState : StateBase
{
    public List<MailItem> localMails { get; set; } = [];
    /// <summary>The server's letters and codes that were claimed, and are not answered yet.</summary>
    public List<GiftOnItsWay> giftsOnTheirWay { get; set; } = [];
}

public sealed class GiftOnItsWay
{
    /// <summary>Its server's address; empty for the game's own.</summary>
    public string host { get; set; } = "";
    /// <summary>Random. To the same token the server gives the same answer.</summary>
    public string token { get; set; } = "";
    /// <summary>The id of a letter, or else a code.</summary>
    public string? letter { get; set; }
    public string? code { get; set; }
    /// <summary>What lies in the letter. Empty for a code: only the answer says what that gives.</summary>
    public List<ItemData> items { get; set; } = [];
}

/// <summary>
/// The letters that the game writes itself, so that no reward is lost when its feature ends. Holds tells them from the server's
/// letters, by the object itself and not by its id.
/// </summary>
public sealed class LocalMailModule(LocalMailState state, UnclaimedRewardsMailConfig config, ITimeProvider time)
    : MetaModuleBase<LocalMailState>(state)
{
    const int MaxExpiredKept = 100;

    static readonly LanguageType[] allLanguageTypes = Enum.GetValues<LanguageType>();

    /// <summary>A JSON map from each language to its text, with a comma before the closing brace as in stored letters.</summary>
    public static string CreateMessageString(IReadOnlyList<LocalizedMessage> messages)
    {
        var map = new StringBuilder("{");
        foreach (var message in messages) map.Append($"\"{message.LanguageType}\":{JsonConvert.ToString(message.Message)},");
        foreach (var lacking in allLanguageTypes.Except(messages.Select(message => message.LanguageType)))
            map.Append($"\"{lacking}\":\"\",");
        return map.Append('}').ToString();
    }

    /// <summary>Posts the rewards in one letter, or nothing if there are none. The caller marks them as taken in the same step.</summary>
    public void Post(LocalMailItem template, IEnumerable<IRewardCellData> rewards)
    {
        if (template.Write(rewards, time.GetTime()) is { } letter) AddLocalMail(letter);
    }

    /// <summary>For a feature that clears its progress: posts what could still be claimed. The caller marks it as taken first.</summary>
    public void PostUnclaimed(IEnumerable<IRewardCellData> rewards, LocalMailItem? own = null) =>
        Post(own ?? config.LocalMailItemTemplate, rewards);

    /// <summary>Writes such a letter without posting it, in the form that an IUnclaimedRewardsToMailModule needs.</summary>
    public bool TryWriteUnclaimed(IEnumerable<IRewardCellData> rewards, out List<MailItem> mailItems) =>
        config.LocalMailItemTemplate.TryWrite(rewards, time.GetTime(), out mailItems);

    public void AddLocalMail(MailItem mail)
    {
        RemoveExpiresMails();
        State.localMails.Add(mail);
        State.SetChanged();
    }

    /// <summary>Without those that have expired.</summary>
    public List<MailItem> GetLocalMails() => State.localMails.FindAll(mail => !HasExpired(mail));

    /// <summary>True also for a letter that has expired since it was opened: the server does not know it, and could not pay it.</summary>
    public bool Holds(MailItem mail) => State.localMails.Contains(mail);

    /// <summary>For the badge: changes nothing.</summary>
    public bool HasUnclaimed()
    {
        foreach (var mail in State.localMails)
            if (!mail.IsClaimed && !HasExpired(mail)) return true;
        return false;
    }

    public void MarkLocalMailClaimed(MailItem mail)
    {
        mail.IsClaimed = true;
        State.SetChanged();
    }

    public void RemoveLocalMail(MailItem mail)
    {
        State.localMails.Remove(mail);
        State.SetChanged();
    }

    /// <summary>Removes the oldest expired letters above MaxExpiredKept. Others are hidden, and return if the clock was ahead.</summary>
    void RemoveExpiresMails()
    {
        int tooMany = State.localMails.Count(HasExpired) - MaxExpiredKept;
        State.localMails.RemoveAll(mail => HasExpired(mail) && tooMany-- > 0);
    }

    bool HasExpired(MailItem mail) => mail.ExpiresDate < time.GetTime();
}
