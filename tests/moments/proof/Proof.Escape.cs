namespace Moments;

partial class Proof
{
    const string Hud = "a main screen has nothing behind it", Forced = "the game cannot go on before the player has chosen";
    const string Blocker = "it is there to make the player wait";

    /// <summary>Tooltips, hints and banners are not here: they cover nothing, and never get the key.</summary>
    static readonly Dictionary<string, string> staysWithEscape = new()
    {
        ["TitleScreen"] = Hud,
        ["ResourcesHud"] = Hud,
        ["HudScreen"] = "it pauses the fight",
        ["ContinueWindow"] = "it pauses the fight, which goes on at a touch",
        ["LicenseAgreementWindow"] = Forced,
        ["SavesConflictWindow"] = Forced,
        ["ProgressionWindow"] = Forced,
        ["ExtraItemTurretChooseWindow"] = Forced,
        ["BanWindow"] = "there is no game behind it",
        ["LoseScreen"] = "who wanted to pause must not give his run away; once he has declined to get up, it leads home",
        ["ATTWindow"] = "it leads on to the platform's question, as its button does",
        ["ModalBlockerWindow"] = Blocker,
        ["LoadingGameWithDisconnectBtnWindow"] = Blocker,
        ["ServerRequestBlockerWindow"] = Blocker,
    };

    /// <summary>
    /// Plays again as far as that picture, and presses Escape. A window may use two presses to skip a show or to close a panel of its own.
    /// True also for those that are meant to stay.
    /// </summary>
    public bool ClosesWithEscape(Picture picture)
    {
        if (staysWithEscape.ContainsKey(picture.Top!.Name)) return true;
        bool closed = false;
        PlayTo(picture, (tester, window) =>
        {
            for (int presses = 0; presses < 3 && !closed; presses++)
            {
                if (presses > 0) tester.Wait(2);
                tester.Back();
                closed = !window.Alive || !window.Open;
            }
        });
        return closed;
    }
}
