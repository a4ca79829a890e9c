/*
 * Plays the social side of a signed-in player: one moment changes name, avatar and frame through
 * the windows and then compares what the player module holds, the other fills the chat with
 * messages from other players, answers and likes one of them. Prepare sets up the account before
 * Play runs. Both fail by an exception, either from a comparison or from a lookup that does not
 * find its element.
 */
using IronwakeServerShared.Services;

namespace Moments;

/// <summary>The player's own card, and through it a new name, face and frame.</summary>
public sealed class ProfileMoment : OnlineHubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        // Play picks this frame by its id later, so the account is given one first.
        account.Get<GameResourcesModule>().Add("Biscuit_Frame", 1);
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Tap(tester.Find<AvatarView>());
        tester.Tap(tester.Find<Button>(button => button.Children is [Picture { Art: "pencil" }]));
        // One erase per pass, each with its own short wait so that it is handled before the next.
        // As many passes as a name may have letters empty the field whatever the old name was.
        for (int i = 0; i < PlayerInfoModule.MAX_NAME_SIZE; i++)
        {
            tester.Game.Input.Erase = true;
            tester.Wait(0.05f);
        }
        // The space and the tilde are there to be dropped: the check at the end expects "SoupFan".
        tester.Type(tester.Find<TextInput>(), "Soup Fan~");
        tester.Snap("name");
        tester.Tap("That's me");

        tester.Tap(tester.Find<ProfileWindow>().Find<AvatarView>()!);
        tester.Tap(tester.Find<AvatarElement>(cell => cell.Data.AvatarName == "Snapper_Avatar"));
        tester.Snap("avatar");
        tester.Tap("Choose");
        tester.Tap(tester.Find<FrameEditTab>());
        tester.Tap(tester.Find<FrameElement>(cell => cell.Data.Id == "Biscuit_Frame"));
        tester.Tap("Choose");
        tester.Snap("frame");
        tester.Back();

        var info = tester.Get<PlayerInfoModule>();
        if ((info.GetPlayerName(), info.GetAvatar(), info.GetFrame()) != ("SoupFan", "Snapper_Avatar", "Biscuit_Frame"))
            throw new InvalidOperationException("what was chosen is not worn");
    }
}

/// <summary>Others have been talking; the player answers, opens the card of one of them and likes it.</summary>
public sealed class ChatMoment : OnlineHubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.Get<VisualTutorialsModule>().OpenAllDoors();
    }

    public override void Play(Tester tester)
    {
        tester.Wait(1);
        tester.CloseAllPopUps();
        Say(tester, "Dockhand", "Otto_Avatar", "Brass_Frame",
            "Has anybody got past Please Hold? I have been number 4,812 since breakfast.");
        // Both the name and the words carry colour markup, the name's tag is unfinished, and the
        // 70 letters have no space at which a line could break.
        Say(tester, "<color=#f", "Sulk_Avatar", "Biscuit_Frame", "<color=#FF0000>red</color> " + new string('a', 70));
        Say(tester, "Gull42", "Huff_Avatar", "Plain_Frame", "Popcorn! 🍿");
        tester.Snap("line");
        tester.Do(() => tester.Find<ChatLine>().Find<Button>()!.Click());
        tester.Wait();
        tester.Type(tester.Find<TextInput>(), "Cold Shoulder and a Chili Jar. They stay in it.");
        tester.Game.Input.Enter = true;
        tester.Wait(1);
        tester.Snap("talk");

        // The row must be visible and hold a text that is exactly the name, so the tap lands on
        // Dockhand's picture and not on another speaker's.
        tester.Tap(tester.Find<ChatWindowMessage>(row => row.Alpha > 0 && row.FindAll<Text>().Any(text => text.Value == "Dockhand"))
            .Find<AvatarView>()!);
        tester.Tap("Like");
        // Single throws unless exactly one text reads "1", which makes this lookup the check that
        // the like was counted once.
        tester.Find<ProfileWindow>().FindAll<Text>().Single(text => text.Value == "1");
    }

    /// <summary>Somebody else signs in at the same server, and says one thing.</summary>
    static void Say(Tester tester, string name, string avatar, string frame, string words)
    {
        tester.Await(async () =>
        {
            // Signs in as a separate caller over the game's own invoker, so the words reach the
            // chat through the server. Avatar and frame are set before the message is sent.
            var other = await Caller.SignIn(tester.Get<ServerLink>().Invoker!, name);
            await other.Ask(Calls.SetAvatarAndFrame, (other.Id, avatar, frame));
            using var hub = await other.Chat();
            await hub.SendMessageAsync(words);
            return true;
        });
        tester.Wait();
    }
}
