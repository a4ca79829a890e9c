/*
 * Hands out the gifts in the server's content. LettersOf decides at each call which letters a
 * player can see, and listing, claiming and deleting all go through it; Redeem does the same work
 * for codes. Claims and codes run inside answers.Once, which repeats the stored answer to a known
 * token. With a new token the mark still stands, so marks.Set returns false and nothing is granted
 * twice.
 */
using IronwakeServer.DB.Data;
using Newtonsoft.Json;

namespace IronwakeServer;

/// <summary>Mail and codes. They lie in the operator's files; the database holds only marks and answers.</summary>
sealed class Gifts(Marks marks, Answers answers, ServerContent content, Func<DateTime> now)
{
    public void Bind(CallTable calls)
    {
        calls.On(Calls.GetItems, id => id, (me, _) => [.. LettersOf(me).Select(letter => AsItem(letter, me))]);
        calls.On(Calls.Claim, a => a.Id, (me, a, headers) =>
            answers.Once(me, Marks.Claimed, headers.Claim, () => HasLetter(me, a.Mail) && marks.Set(Marks.Claimed, a.Mail, me)));
        // The mark is asked first because LettersOf leaves out deleted letters: a repeated delete
        // would otherwise answer false.
        calls.On(Calls.Delete, a => a.Id, (me, a) =>
            marks.Has(Marks.Deleted, a.Mail, me) || HasLetter(me, a.Mail) && marks.Set(Marks.Deleted, a.Mail, me));
        calls.On(Calls.Activate, a => a.Id, (me, a, headers) =>
            answers.Once(me, Marks.Code, headers.Claim, () => Redeem(me, a.Code?.ToUpperInvariant() ?? "")));
    }

    bool HasLetter(PlayerData me, string? mail) => LettersOf(me).Any(letter => letter.Id.ToString() == mail);

    /// <summary>
    /// `Until` limits when the account was made, not when the letter is read. The days count from
    /// Arrival: a letter from day 1 with 7 days, to an account made on day 5, is gone on day 12.
    /// </summary>
    IEnumerable<Letter> LettersOf(PlayerData me) =>
        from letter in content.Mail
        where letter.From <= now() && now() < Arrival(letter, me).AddDays(letter.Days)
        where letter.Until == null || me.Made <= letter.Until
        where letter.To == null || letter.To.Contains(me.PublicId)
        where !marks.Has(Marks.Deleted, letter.Id.ToString(), me)
        select letter;

    static DateTime Arrival(Letter letter, PlayerData me) => letter.From > me.Made ? letter.From : me.Made;

    MailItem AsItem(Letter letter, PlayerData me) => new()
    {
        UniqueId = letter.Id.ToString(),
        Date = Arrival(letter, me),
        ExpiresDate = Arrival(letter, me).AddDays(letter.Days),
        MessageHeader = AsJson(letter.Header),
        Message = AsJson(letter.Text),
        Items = letter.Items,
        IsClaimed = marks.Has(Marks.Claimed, letter.Id.ToString(), me),
    };

    /// <summary>A single text is sent as it is: the game shows it in every language.</summary>
    static string AsJson(Dictionary<string, string> texts) => texts.Count == 1 ? texts.Values.Single() :
        $"{{{string.Join(',', texts.Select(text => $"{JsonConvert.ToString(text.Key)}:{JsonConvert.ToString(text.Value)}"))}}}";

    PromocodeResponse Redeem(PlayerData me, string name)
    {
        if (!content.Codes.TryGetValue(name, out var code)) return new() { Code = PromocodeResponseCode.NotExist };
        if (now() < code.From || now() >= code.Until) return new() { Code = PromocodeResponseCode.InvalidDate };
        // Set comes last, so that an unknown code or one outside its dates leaves no mark and can
        // still be redeemed later.
        if (!marks.Set(Marks.Code, name, me)) return new() { Code = PromocodeResponseCode.AlwaysActivated };
        return new() { Code = PromocodeResponseCode.Success, Items = code.Items };
    }
}
