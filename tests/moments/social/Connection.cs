/*
 * Brings up the connection windows in turn and snaps each, all inside one Play. The local Show
 * opens a window, waits and snaps it under the given name; HideAll then clears the screen, except
 * where one window is opened over another. The last step leaves a server question open, snaps it
 * and then answers it.
 */
using IronwakeServerShared.Services;

namespace Moments;

/// <summary>The windows of a start that does not go smoothly, one after the other.</summary>
public sealed class ConnectionMoment : TermsMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var windows = tester.Get<UiWindowsManager>();
        // Not completed anywhere in this method, so both windows that are given its task see a
        // connection that is still pending.
        var connecting = new TaskCompletionSource<ConnectionAnswer>();
        var account = new AccountInfoResult { LastSaveSource = "attic _ 3fa2c09b71de", LastSaveDate = new(2026, 5, 4, 6, 59, 0) };
        Show<LicenseAgreementWindow>("terms", w => w.SetParameters(new("https://harbour.example:7101")));
        // The agreement is only made inactive here, so that "title" is snapped without it.
        tester.Do(() => tester.Find<LicenseAgreementWindow>().Active = false);
        tester.Snap("title");
        Show<LoadingGameWithDisconnectBtnWindow>(
            "connecting", w => w.SetParameters(connecting.Task, () => { }, showDisconnectButton: true));
        Show<ConnectionErrorWindow>("slow", w => w.SetParameters(connecting.Task, () => { }));
        tester.Do(windows.HideAll);
        Show<NoGpServicesWindow>("platform");
        tester.Do(windows.HideAll);
        Show<SavesConflictWindow>("conflict", w => w.SetParameters(new(account, SavesVerdict.Differs)));
        tester.Do(windows.HideAll);
        Show<SavesConflictWindow>("behind", w => w.SetParameters(new(account, SavesVerdict.LocalIsBehind)));
        tester.Do(windows.HideAll);

        Show<RecoveryWindow>("recovery");
        tester.Do(windows.HideAll);

        var answer = new TaskCompletionSource<bool>();
        tester.Do(() => windows.AskServer(0.1f, () => answer.Task, default));
        tester.Wait();
        tester.Snap("asking");
        // Answered only after the snap, because an earlier answer would end the question before
        // "asking" could show it.
        tester.Do(() => answer.SetResult(false));
        tester.Wait();

        void Show<T>(string name, Action<T>? set = null) where T : Window, new()
        {
            tester.Do(() => windows.Show(set));
            tester.Wait();
            tester.Snap(name);
        }
    }
}
