using IronwakeServerShared.Services;

namespace UI.Promocodes;

/// <summary>The player types a code, and the server says what it is worth. Only the server remembers which he has used.</summary>
public sealed class PromoCodesPanel : PanelWindow
{
    const int MaxPromocodeSize = 11;
    const float DelayForShowLoading = 0.4f, AnimateDuration = 0.15f, ErrorHeight = 64;

    [Inject] readonly ServerManager server = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Log log = null!;

    readonly TextInput inputField;
    readonly Element errorRoom;
    readonly Text errorText;
    readonly Button activateBtn;
    Tween? growing;

    public PromoCodesPanel() => Frame("codes_title", width: 860).With(
        Icon("promo_code", 220),
        Body("codes_text").Wide(Full),
        Column().Wide(Full).With(
            inputField = new TextInput(Skin.Well, Skin.Title, "codes_hint") { MostLetters = 100 }.Size(Full, 136),
            errorRoom = new Element { Clips = true }.Size(Full, 0).With(errorText = Number().Colored(Skin.Highlight).Wide(Full).At(Top, 0, 20))),
        activateBtn = Button(Tone.Gold, "codes_redeem", letters: Skin.Heading).Size(480, 136));

    public static string Clean(string text) => string.Concat(text.Where(letter => char.IsAsciiLetterOrDigit(letter) || letter == '-').Take(MaxPromocodeSize));

    protected override void Awake()
    {
        (activateBtn.Clicked, activateBtn.Interactable) = (Redeem, false);
        inputField.Changed = text =>
        {
            inputField.Value = Clean(text);
            activateBtn.Interactable = inputField.Value != "";
            MakeRoomForError(0);
        };
    }

    protected override void OnShow() => Canvas!.Focus = inputField;
    protected override void HandleEnterKey() => activateBtn.Click();

    async void Redeem()
    {
        var (refusal, given) = ((PromocodeResponseCode?)null, new List<ResourceRewardData>());
        bool paid = await windows.AskServer(DelayForShowLoading, async () =>
        {
            // No token: once the server has the code, its answer must be paid, whatever window has closed.
            if (await server.ActivatePromocode(inputField.Value, default) is not { } answer) return ServerRequestState.Error;
            if (answer.Code == PromocodeResponseCode.Success) given = Grant(answer.Items);
            else refusal = answer.Code;
            return refusal == null ? ServerRequestState.Success : ServerRequestState.Custom;
        }, Ended);
        if (!Alive) return;
        if (paid) Close();
        else Canvas!.Focus = inputField;
        if (refusal != null) ShowRefusal(refusal.Value);
        if (given.Count > 0) Publish(new RewardsClaimedEvent(given, RewardSource.Promocodes));
    }

    List<ResourceRewardData> Grant(List<ItemData>? lines)
    {
        var rewards = applier.PickScaledRewards(lines.AsRewards(definitions, log), RewardSource.Promocodes);
        applier.ApplyRewards(rewards);
        _ = saves.Save();
        return rewards;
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
        float from = errorRoom.Height;
        growing?.Stop();
        growing = this.Animate(AnimateDuration, t => errorRoom.Height = float.Lerp(from, height, t));
    }
}

/// <summary>The codes, in the menu of the main screen.</summary>
public sealed class PromoCodesHubButton() : HubButton(Tone.Green, "promo_code", "codes_title")
{
    [Inject] readonly UiWindowsManager windows = null!;

    protected override void Open() => windows.Show<PromoCodesPanel>();
}
