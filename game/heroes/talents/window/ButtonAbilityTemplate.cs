namespace UI.AccountProgression;

/// <summary>A way from the ladder to a feature that talents open. The feature's installer adds it to the hub.</summary>
public sealed record ButtonAbility(string Icon, string LocalizationKey, Lock? Lock, Action Open);

/// <summary>The button of a ButtonAbility. It asks before it leaves the ladder.</summary>
public sealed class ButtonAbilityTemplate : Element
{
    public ButtonAbilityTemplate(ButtonAbility ability) =>
        this.With(IconButton(Tone.Blue, ability.Icon, 120)
            .Do(b => b.Clicked = () => FindUp<AccountProgressionTreeWindow>()!.ShowButtonConfirmation(this, ability)));
}

/// <summary>The question that the button asks. While the feature is locked, the button that answers it is grey and has a padlock.</summary>
public sealed class ButtonConfirmationWindow : TreePopup
{
    [Inject] readonly LocksResolver locks = null!;
    readonly Text text;
    readonly Button confirm, locked;

    public ButtonConfirmationWindow() => ContentPanel.With(
        text = Kit.Body().Wide(Full),
        confirm = Button(Tone.Green, "talents_go").Wide(320),
        locked = Button(Tone.Grey, "talents_go", "lock").Wide(320));

    public void SetupAndShow(Element beside, ButtonAbility ability)
    {
        text.Say(ability.LocalizationKey);
        confirm.Active = locks.IsUnlocked(ability.Lock);
        locked.Active = !confirm.Active;
        confirm.Clicked = ability.Open + FindUp<AccountProgressionTreeWindow>()!.Close;
        ShowBeside(beside);
    }
}
