using System.Threading;
using IronwakeServerShared.Services;

namespace Meta.Mail;

/// <summary>Letters were claimed or thrown away. `Refused`: a letter whose contents the server no longer gives.</summary>
public readonly record struct MailChangedEvent(MailItem? Refused = null);

public sealed class MailConfig : Definition, IDefinitionSingle
{
    /// <summary>Seconds between two questions to the server.</summary>
    public float CheckMailDelay { get; init; } = 1;
}

/// <summary>The server's letters and the game's own as one mailbox. Calls that the player makes run behind the blocker window.</summary>
public sealed class MailManager(
    MailConfig config, ServerManager server, LocalMailModule local, ServerGifts gifts, UiWindowsManager windows, RewardsApplier applier,
    SavesManager saves, EventBroker events, Scope hub) : IStart
{
    async void IStart.Start()
    {
        while (server.IsUsed)
        {
            // Not while the blocker window is open, because the player is waiting for a call of his own then.
            bool asks = gifts.HasUnansweredClaims && !windows.IsActive<ServerRequestBlockerWindow>();
            if (asks && await gifts.ResendClaims() is { Count: > 0 } given) Announce(given);
            if (windows.Get<MailPanel>() == null) await server.GetMailItems(hub.EndToken);
            await hub.WaitGame(config.CheckMailDelay);
        }
    }

    public bool IsLocalMail(MailItem mail) => local.Holds(mail);

    public bool CanShowMailPoi() => local.HasUnclaimed() || server.GetCachedMailItems().Exists(static mail => !mail.IsClaimed);

    /// <summary>Without an answer from the server, this fails only if there is no letter at all to show.</summary>
    public async Task<List<MailItem>> GetMailItemsCall(float delay, CancellationToken token)
    {
        List<MailItem> all = [];
        await windows.AskServer(delay, async () =>
        {
            var sent = await server.GetMailItems(token);
            all = [.. sent ?? [], .. local.GetLocalMails()];
            return sent != null || all.Count > 0;
        }, token);
        return all;
    }

    public async Task<List<MailItem>> GetMailItemsSilenceCall(CancellationToken token) =>
        [.. await server.GetMailItems(token) ?? [], .. local.GetLocalMails()];

    /// <summary>The rewards as they are shown and given.</summary>
    public List<ResourceRewardData> GetRewards(List<ItemData>? lines) => gifts.GetRewards(lines, RewardSource.Mail);

    public async Task<bool> ClaimMailCall(MailItem? mail, float delay, CancellationToken token)
    {
        List<ResourceRewardData> given = [];
        if (mail is not { IsClaimed: false } || !await Claim(mail, given, delay, token)) return false;
        Announce(given, refused: mail.IsClaimed ? null : mail);
        return mail.IsClaimed;
    }

    /// <summary>
    /// Claims the letters that hold something, until one gets no answer. The player is shown all rewards together at the end.
    /// </summary>
    public async Task<List<ItemData>> ClaimAll(IReadOnlyList<MailItem> mails, float delay, CancellationToken token)
    {
        var lines = new List<ItemData>();
        var given = new List<ResourceRewardData>();
        foreach (var mail in mails.ToArray())
        {
            if (mail is not { IsClaimed: false, Items.Count: > 0 }) continue;
            if (!await Claim(mail, given, delay, token)) break;
            if (mail.IsClaimed) lines.AddRange(mail.Items);
        }
        Announce(given);
        return lines;
    }

    public async Task<bool> DeleteMailCall(MailItem? mail, float delay, CancellationToken token)
    {
        if (mail == null) return false;
        bool deleted = IsLocalMail(mail);
        if (deleted) local.RemoveLocalMail(mail);
        else deleted = await windows.AskServer(delay, () => server.DeleteMail(mail.UniqueId!, token), token);
        events.Publish(new MailChangedEvent());
        return deleted;
    }

    /// <summary>False when no answer has come. A refusal is an answer, too: the letter may have run out in the open mailbox.</summary>
    async Task<bool> Claim(MailItem mail, List<ResourceRewardData> given, float delay, CancellationToken token)
    {
        bool isAnswered = IsLocalMail(mail);
        if (isAnswered) GrantLocal(mail, given);
        else await windows.AskServer(delay, async () =>
        {
            if (await gifts.Claim(mail) is not { } answer) return false;
            given.AddRewards(answer.Given);
            mail.IsClaimed = answer.IsPaid;
            return isAnswered = true;
        }, token);
        return isAnswered;
    }

    void GrantLocal(MailItem mail, List<ResourceRewardData> given)
    {
        var rewards = GetRewards(mail.Items);
        using var step = saves.InOneStep();
        local.MarkLocalMailClaimed(mail);
        applier.ApplyRewards(rewards);
        given.AddRewards(rewards);
        _ = saves.Save();
    }

    void Announce(List<ResourceRewardData> given, MailItem? refused = null)
    {
        if (given.Count > 0) events.Publish(new RewardsClaimedEvent(given, RewardSource.Promocodes));
        events.Publish(new MailChangedEvent(refused));
    }
}
