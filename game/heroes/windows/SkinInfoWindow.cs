/*
 * Lists the star steps of the hero on display and buys the next one through the progression
 * module. A successful purchase goes to Celebrate, which asks for a refresh, and that fills the
 * rows and the price again. Each row works out for itself whether its step is done, next or still
 * to come.
 */
namespace UI.Skins;

/// <summary>Tells what a hero's stars give, and sells the next one.</summary>
public sealed partial class SkinInfoWindow : SkinWindowBase
{
    protected override PortraitOverride? PortraitOverride => PreviewSkin.InfoPortraitOverride;

    protected override void Awake()
    {
        base.Awake();
        price.PayButton = evolve;
        evolve.Clicked = () => { if (Progression.TryEvolve(PreviewSkin)) Celebrate("LevelUp_Snd"); };
    }

    protected override void Refresh()
    {
        base.Refresh();
        var skin = PreviewSkin;
        bool joined = Skins.IsUnlocked(skin), complete = Progression.IsMaxEvolve(skin);
        // Step 0 is the state without stars and gets no row: six entries give steps 1 to 5.
        steps.Show([.. Enumerable.Range(1, skin.ProgressionConfig.EvolveParams.Count - 1).Select(step => (skin, step))]);
        ShowPrice(price, Progression.GetNextEvolvePrice(skin).Price);
        evolve.Active = joined && !complete;
        // Exactly the opposite of the button's condition, so one of the two is always there. For a
        // joined hero with stars left, the text set below stays hidden.
        note.Active = !joined || complete;
        note.Say(joined ? "heroes_max" : "heroes_locked");
    }
}

/// <summary>One star of a hero. The next one to be had glints.</summary>
public sealed partial class StarInfoContainer : IShows<(PlayerBaseData Skin, int Step)>
{
    const float FxCooldown = 1.6f;

    [Inject] readonly SkinsProgressionModule progression = null!;
    bool isNext;

    public void Show((PlayerBaseData Skin, int Step) item)
    {
        var keys = SkinsProgressionModule.GetEvolveLocalizationKeys(item.Skin, item.Step);
        header.Say(keys.Title);
        description.Say(keys.Desc);
        done.Active = progression.IsEvolveUnlocked(item.Skin, item.Step);
        isNext = progression.IsNextEvolveToUnlock(item.Skin, item.Step);
        Alpha = done.Active || isNext ? 1 : 0.8f;
        star.Grey = !done.Active && !isNext;
    }

    protected override async void Start()
    {
        // isNext is read again after each wait, so a row that is filled with another step starts
        // or stops pulsing by itself. The punch is not awaited and does not lengthen the interval.
        while (true)
        {
            await Wait(FxCooldown);
            if (isNext) _ = star.Punch(0.35f, 0.6f);
        }
    }
}
