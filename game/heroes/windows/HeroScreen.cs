/*
 * Keeps the hero on display and redraws what hero screens have in common. The PreviewSkin setter
 * and the listeners only ask for a refresh, and Refresh then reads the state again from the
 * modules. Derived screens supply PortraitOverride, extend Awake and Refresh through their base
 * calls, and use ShowPrice and Celebrate for their sales.
 */
namespace UI.Skins;

/// <summary>A whole screen about one hero, who stands above a panel that each kind of screen fills in its own way.</summary>
public abstract partial class HeroScreen : CustomRenderWindow
{
    [Inject] protected readonly PlayerSkinsModule Skins = null!;
    [Inject] protected readonly SkinsProgressionModule Progression = null!;
    [Inject] protected readonly UiWindowsManager Windows = null!;
    [Inject] protected readonly AudioPlayer Sounds = null!;

    /// <summary>The hero on display, who need not be the chosen one.</summary>
    public PlayerBaseData PreviewSkin
    {
        // Until a hero is set, each read falls back to the current skin, so the screen follows the
        // player's choice.
        get => field ?? Skins.GetCurrentSkin();
        set
        {
            field = value;
            RefreshSoon();
        }
    }

    protected abstract PortraitOverride? PortraitOverride { get; }

    /// <summary>
    /// An override has to call this, or the close button and the listeners are never connected.
    /// </summary>
    protected override void Awake()
    {
        close.Clicked = Close;
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<WindowOpened>(_ => RefreshSoon());
        Listen<WindowClosed>(_ => RefreshSoon());
    }

    protected override void Appear()
    {
        panel.Position = default;
        panel.ComeFrom(0, -120, 0.25f, Ease.OutCubic);
    }

    protected override void Refresh()
    {
        var skin = PreviewSkin;
        var (evolve, level, _, _) = Progression.GetDataForSkin(skin);
        var colors = Skin.Cell((int)skin.Grade);
        background.Style = new(colors.Frame.Lip, colors.Field.Bottom, 0, 0, 0);
        portrait.Show(PortraitOverride);
        title.Say(skin.TitleLocalizationKey);
        motto.Say(skin.DescLocalizationKey);
        grade.Say(skin.Grade.GetLocalizationKey());
        grade.Colored(Skin.GradeColor((int)skin.Grade));
        levelText.Say("heroes_level", level);
        // The first EvolveParams entry is the state without stars, so six entries make a row of
        // five.
        stars.Show(evolve, skin.ProgressionConfig.EvolveParams.Count - 1);
        // until the hero has joined, the invite button shows the number of invitations
        invitationIcon.Active = invitations.Active = skin.CardRes != null && Skins.IsUnlocked(skin);
        invitationIcon.Art = skin.CardRes?.Icon ?? invitationIcon.Art;
        invitations.Value = Skins.GetSkinCardsCount(skin).Owned.Prettify();
        // Refresh runs on many events, so it ends here while the right hero already stands there.
        // Otherwise each change of a resource would turn the hero back and start the wave again.
        if (hero.Shape == skin.CharacterModel.HomeShape && hero.Enabled) return;
        hero.Shape = skin.CharacterModel.HomeShape;
        hero.Enabled = true;
        preview.Heading = -10;
        hero.Play("wave");
    }

    /// <summary>
    /// A null price hides the view and skips Setup, so callers can pass "nothing to buy" straight
    /// through.
    /// </summary>
    protected static void ShowPrice(PriceDataView view, PriceData? price)
    {
        view.Active = price != null;
        if (price != null) view.Setup(price);
    }

    /// <summary>Plays `sound`, and lets the hero cheer.</summary>
    protected void Celebrate(string sound)
    {
        Sounds.Play(sound);
        // The wave may still be playing from the hero's arrival, so it is stopped before the cheer
        // starts.
        hero.Stop("wave");
        hero.Play("cheer");
        preview.View.Effects.Play("hero_cheer", Vector3.UnitY * 1.4f);
        levelText.Punch(0.3f);
        RefreshSoon();
    }
}
