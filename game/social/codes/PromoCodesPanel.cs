/*
 * Takes a typed code to the server and shows either a refusal or the rewards. Each change of the
 * input is cleaned, switches the button and folds the error line away. Redeem asks through
 * ServerGifts, which saves the claim and applies the rewards itself; the panel only closes, shows
 * the refusal and publishes what was given.
 */
using IronwakeServerShared.Services;

namespace UI.Promocodes;

/// <summary>The player types a code, and the server says what it is worth. Only the server remembers which he has used.</summary>
public sealed class PromoCodesPanel : PanelWindow
{
    const int MaxPromocodeSize = 11;
    const float DelayForShowLoading = 0.4f, AnimateDuration = 0.15f, ErrorHeight = 64;

    [Inject] readonly ServerGifts gifts = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly TextInput inputField;
    readonly Element errorRoom;
    readonly Text errorText;
    readonly Button activateBtn;
    Tween? errorTween;

    /// <summary>
    /// The input admits 100 letters, far more than a code has, so that a pasted text with spaces in
    /// it reaches Clean whole. The error line starts with height 0 and is clipped, so it takes no
    /// room.
    /// </summary>
    public PromoCodesPanel() => Frame("codes_title", width: 860).With(
        Icon("promo_code", 220),
        Body("codes_text").Wide(Full),
        Column().Wide(Full).With(
            inputField = new TextInput(Skin.Well, Skin.Title, "codes_hint") { MostLetters = 100 }.Size(Full, 136),
            errorRoom = new Element { Clips = true }.Size(Full, 0)
                .With(errorText = Number().Colored(Skin.Highlight).Wide(Full).At(Top, 0, 20))),
        activateBtn = Button(Tone.Gold, "codes_redeem", letters: Skin.Heading).Size(480, 136));

    /// <summary>
    /// Filters first and cuts afterwards, so dropped letters don't use up the 11 places: " ab 12-c"
    /// becomes "ab12-c". Upper and lower case stay as typed.
    /// </summary>
    public static string Clean(string text) =>
        string.Concat(text.Where(letter => char.IsAsciiLetterOrDigit(letter) || letter == '-').Take(MaxPromocodeSize));

    protected override void Awake()
    {
        activateBtn.Clicked = Redeem;
        activateBtn.Interactable = false;
        inputField.Changed = text =>
        {
            // Cleaning a clean text changes nothing, so the value is stable after one pass.
            inputField.Value = Clean(text);
            activateBtn.Interactable = inputField.Value != "";
            MakeRoomForError(0);
        };
    }

    protected override void OnShow() => Canvas!.Focus = inputField;
    protected override void HandleEnterKey() => activateBtn.Click();

    async void Redeem()
    {
        // Kept outside the lambda, because AskServer returns only a bool and the code and rewards
        // are needed below.
        GiftAnswer? answer = null;
        bool paid = await windows.AskServer(DelayForShowLoading, async () =>
        {
            answer = await gifts.Redeem(inputField.Value);
            // No answer is an Error, while a refusal is an answer and goes out as Custom;
            // ShowRefusal then tells the player why.
            return answer == null ? ServerRequestState.Error : answer.IsPaid ? ServerRequestState.Success : ServerRequestState.Custom;
        }, EndToken);
        // Leaving here skips only the announcement, as ServerGifts has the payment in its own
        // hands.
        if (!Alive) return;
        if (paid) Close();
        else inputField.FocusAndSelectAll();
        if (answer is { IsPaid: false }) ShowRefusal(answer.Code);
        if (answer is { Given.Count: > 0 }) Publish(new RewardsClaimedEvent(answer.Given, RewardSource.Promocodes));
    }

    void ShowRefusal(PromocodeResponseCode code)
    {
        errorText.Say(code switch
        {
            PromocodeResponseCode.NotExist => "codes_not_exist",
            PromocodeResponseCode.InvalidDate => "codes_expired",
            PromocodeResponseCode.AlwaysActivated => "codes_used",
            _ => "codes_unknown",
        });
        sounds.Play("NoMoney_Snd");
        inputField.Shake(3);
        MakeRoomForError(ErrorHeight);
    }

    void MakeRoomForError(float height)
    {
        // Starts from the present height and stops the running tween, so typing while the line
        // unfolds turns it back without a jump: from 32 towards 0 it is at 16 halfway.
        float from = errorRoom.Height;
        errorTween?.Stop();
        errorTween = this.Animate(AnimateDuration, t => errorRoom.Height = float.Lerp(from, height, t));
    }
}

/// <summary>The codes, in the menu of the main screen. The first letter in the mailbox sends newcomers there.</summary>
public sealed class PromoCodesHubButton() : HubButton(Tone.Green, "promo_code", "codes_title")
{
    [Inject] readonly UiWindowsManager windows = null!;

    protected override void Open() => windows.Show<PromoCodesPanel>();
}
