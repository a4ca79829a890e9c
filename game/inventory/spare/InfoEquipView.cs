namespace UI.Inventory;

/// <summary>
/// Two buttons beside an item: equip and info. A touch anywhere else closes them, and still reaches what it was meant for.
/// </summary>
public sealed class InfoEquipView : Window
{
    public readonly record struct ShowData(Action equipClick, Action infoClick, Vector2 position, string equipLocalizationKey);

    [Inject] readonly TutorialController tutorials = null!;

    readonly Element buttons;
    readonly Box modalBlocker;
    readonly Button equipButton, infoButton;
    readonly Text equipText;
    Vector2 place;
    bool wasDown;

    public InfoEquipView() => this.With(
        modalBlocker = new Box(default) { Solid = true }.FillScreen(),
        buttons = new Box(Skin.Panel) { Solid = true }.Column(14).Pad(new(22, 22, 22, 32)).With(
            equipButton = Button(Tone.Green).Wide(280).With(equipText = new Text(Skin.Label.On(Tone.Green))),
            infoButton = Button(Tone.Blue, "item_info").Wide(280)));

    protected override Layer Layer => Layer.Popup;

    /// <summary>True in the steps of a tutorial that wait for one of these buttons. Touches beside them are blocked then.</summary>
    bool IsTutorialWaiting => tutorials.GetStep(1) == 2 || tutorials.GetStep(2) == 2;

    public void SetParameters(ShowData data)
    {
        equipText.Say(data.equipLocalizationKey);
        equipButton.Clicked = data.equipClick + Close;
        infoButton.Clicked = data.infoClick + Close;
        place = data.position;
    }

    protected override void OnShow()
    {
        buttons.CanvasPosition = place;
        wasDown = true;
        modalBlocker.Active = IsTutorialWaiting;
        buttons.Pop(0.2f);
    }

    protected override void Update(float dt)
    {
        var input = Canvas!.Input;
        modalBlocker.Active = IsTutorialWaiting;
        if (input.Down && !wasDown && !IsTutorialWaiting && !Canvas.Under(input.Pointer).Contains(buttons)) Close();
        wasDown = input.Down;
    }
}
