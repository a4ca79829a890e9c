using IronwakeServerShared.Services;

namespace Meta.Mail;

/// <summary>What the server said about a letter or a code, and what the player was given.</summary>
public sealed record GiftAnswer(PromocodeResponseCode Code, List<ResourceRewardData> Given)
{
    public bool IsPaid => Code == PromocodeResponseCode.Success;
}

/// <summary>
/// Claims the server's letters and codes. The server gives each of them only once, even if its answer gets lost. So a claim is saved with a
/// token before it is sent, and sent again until it is answered. Then it is paid, and deleted in the same save step.
/// </summary>
public sealed class ServerGifts(
    LocalMailState state, ServerManager server, ServerLink link,
    RewardsApplier applier, DefinitionsProvider definitions, SavesManager saves,
    Log log)
{
    /// <summary>True once all claims have been saved.</summary>
    Task<bool> claimsSaved = Task.FromResult(true);

    /// <summary>Something was claimed, and no answer has come yet.</summary>
    public bool HasUnansweredClaims => state.giftsOnTheirWay.Count > 0;

    /// <summary>The rewards as they are shown and given.</summary>
    public List<ResourceRewardData> GetRewards(List<ItemData>? lines, RewardSource source) =>
        applier.PickScaledRewards(lines.AsRewards(definitions, log), source);

    /// <summary>Null when no answer has come. It can't be cancelled: once the server has the claim, its answer must be paid.</summary>
    public Task<GiftAnswer?> Claim(MailItem letter)
    {
        string? id = letter.UniqueId;
        return Claim(gift => gift.letter == id, () => new() { letter = id, items = [.. (letter.Items ?? []).OfType<ItemData>()] });
    }

    /// <summary>The same for a code.</summary>
    public Task<GiftAnswer?> Redeem(string code) => Claim(gift => gift.code == code, () => new() { code = code });

    /// <summary>Sends claims without an answer again, including those of an earlier start of the game. Returns what it gave.</summary>
    public async Task<List<ResourceRewardData>> ResendClaims()
    {
        List<ResourceRewardData> given = [];
        foreach (var gift in state.giftsOnTheirWay.Where(gift => gift.host == link.HostName).ToArray())
            given.AddRewards((await SendClaim(gift))?.Given);
        return given;
    }

    async Task<GiftAnswer?> Claim(Predicate<GiftOnItsWay> matches, Func<GiftOnItsWay> make)
    {
        if (!server.IsOnline) return null;
        var gift = state.giftsOnTheirWay.Find(gift => gift.host == link.HostName && matches(gift));
        if (gift == null)
        {
            gift = make();
            gift.host = link.HostName;
            gift.token = Guid.NewGuid().ToString("N");
            state.giftsOnTheirWay.Add(gift);
            state.SetChanged();
            claimsSaved = saves.Save();
        }
        return await SendClaim(gift);
    }

    async Task<GiftAnswer?> SendClaim(GiftOnItsWay gift)
    {
        if (!await claimsSaved && !await (claimsSaved = saves.Save())) return null;
        if (gift.code != null)
        {
            var answer = await server.ActivatePromocode(gift.code, default, gift.token);
            return answer == null ? null : Settle(gift, answer.Code, answer.Items);
        }
        if (await server.ClaimMail(gift.letter ?? "", default, gift.token) is not { } isGiven) return null;
        return Settle(gift, isGiven ? PromocodeResponseCode.Success : PromocodeResponseCode.AlwaysActivated, gift.items);
    }

    GiftAnswer Settle(GiftOnItsWay gift, PromocodeResponseCode code, List<ItemData>? items)
    {
        var answer = new GiftAnswer(code, []);
        using var step = saves.InOneStep();
        if (!state.giftsOnTheirWay.Remove(gift)) return answer;
        state.SetChanged();
        if (answer.IsPaid)
        {
            answer.Given.AddRange(GetRewards(items, gift.code == null ? RewardSource.Mail : RewardSource.Promocodes));
            applier.ApplyRewards(answer.Given, isLoot: false);      // the answer may come during a battle
        }
        _ = saves.Save(sendToServer: true);         // the server gives nothing twice, so its copy of the saves must hold this, too
        return answer;
    }
}
