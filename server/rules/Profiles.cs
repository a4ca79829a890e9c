/*
 * Serves the public side of a player: his name, avatar and frame, chosen states from his save, and
 * opinions about him. Others are named by their public id, while the caller's own row is updated
 * by UserId. Likes and dislikes share BindOpinion and differ by their kind of mark; a first
 * dislike is also passed to onReport.
 */
using IronwakeServer.DB.Data;

namespace IronwakeServer;

/// <summary>What players see of each other, and their likes and dislikes.</summary>
sealed class Profiles(Database db, Marks marks, Saves saves, ServerContent content, Action<string>? onReport)
{
    const int MostNames = 16;

    public void Bind(CallTable calls)
    {
        calls.On(Calls.GetUserStateInfoArr, a => StatesOf(a.Other, a.States));
        // Takes the same way as the list; an unknown player gives an empty list, and so an empty
        // text.
        calls.On(Calls.GetUserStateInfo, a => StatesOf(a.Other, [a.State]).FirstOrDefault(""));
        calls.On(Calls.SetLeaderBoardNickName, a => a.Id, (me, a) => Set("name", me, a.NickName));
        calls.On(Calls.SetAvatar, a => a.Id, (me, a) => Set("avatar", me, a.Avatar));
        calls.On(Calls.SetAvatarAndFrame, a => a.Id, (me, a) =>
        {
            Set("avatar", me, a.Avatar);
            Set("frame", me, a.Frame);
        });
        BindOpinion(calls, Marks.Like, Calls.Like, Calls.IsLikedBy, Calls.LikesCount);
        BindOpinion(calls, Marks.Dislike, Calls.Dislike, Calls.IsDislikedBy, Calls.DislikesCount);
    }

    void BindOpinion(
        CallTable calls, string kind, Call<(string Id, string Other), Nil> give,
        Call<(string Id, string Other), bool> given, Call<string, int> count)
    {
        calls.On(give, a => a.Id, (me, a) =>
        {
            // The order matters. Set comes after the checks, so nobody marks himself or an unknown
            // player, and before the test of the kind, or likes would not be stored. A repeated
            // dislike stops at Set and is not reported again.
            if (a.Other == me.PublicId || !Exists(a.Other) || !marks.Set(kind, a.Other, me) || kind != Marks.Dislike) return;
            var name = db.Rows("SELECT name FROM players WHERE open = @1", row => row[0] as string, a.Other).FirstOrDefault();
            onReport?.Invoke($"reported: {a.Other} \"{name}\", by {me.PublicId}");
        });
        calls.On(given, a => a.Id, (me, a) => marks.Has(kind, a.Other, me));
        calls.On(count, other => marks.Count(kind, other));
    }

    /// <summary>`column` becomes a part of the SQL, so it must never come from a caller.</summary>
    void Set(string column, PlayerData me, string? value) =>
        db.Run($"UPDATE players SET {column} = @2 WHERE id = @1", me.UserId, Refusal.Cleaned(value));

    List<string> StatesOf(string? other, List<string>? names)
    {
        // Without these limits, a small question could ask for the same state many times over.
        Refusal.Unless(names?.Count <= MostNames && names.Distinct().Count() == names.Count, "states");
        // An unknown player gets an empty list, but a known one without a save gets an empty text
        // for each name.
        if (!Exists(other)) return [];
        var states = saves.Of(other) ?? [];
        // The answer keeps the order and number of the names. A name outside ProfileStates.Names
        // gives an empty text, just like a missing state, so the rest of the save is not shown to
        // others.
        return names.ConvertAll(name => ProfileStates.Names.Contains(name) ? states.Find(state => state.Key == name).Value ?? "" : "");
    }

    /// <summary>
    /// Townsfolk count as players here, though they are found in the content and need no row.
    /// </summary>
    bool Exists(string? player) =>
        content.Townsfolk.Any(person => person.Id == player) || db.Number("SELECT 1 FROM players WHERE open = @1", player) > 0;
}
