/*
 * Shows one offered buff and keeps it, so that the window can read Buff back when the card is
 * taken. The window reuses its three cards for every deal, so SetData must set again whatever an
 * earlier buff or ShowTaken has changed.
 */
namespace UI.Battles;

/// <summary>One card on offer: what it does when it is taken now, and how often it was taken before.</summary>
public sealed partial class ProgressionElement : Button
{
    [Inject] readonly ILocalizationManager texts = null!;
    [Inject] readonly Player player = null!;

    int currentLevel;

    public QuickBuff Buff { get; private set; } = null!;

    public void SetData(QuickBuff buff, int level)
    {
        Buff = buff;
        currentLevel = level;
        Paint(buff.cardColorTitle, buff.cardColorDesc);
        titleText.Say(buff.TitleLocalizationKey);
        // Damage and description speak of the coming take: a card taken twice before, level 2,
        // shows the values of stack 3.
        double damage = player.EffectsHolder.Modified(ParamType.Damage, buff.GetDamageForStack(level + 1));
        descText.Say(buff.GetDescLKeyForStack(texts, level + 1), Math.Round(damage));
        icon.Art = buff.icon;
        shine.Active = buff.isGold;
        paramIcon.Active = buff is ArenaQuickBuff;
        if (buff is ArenaQuickBuff arena) paramIcon.Art = arena.paramsIcon;
        tag.Active = level == 0;
        tagText.Say(buff.isGold ? "cards_gold" : "cards_new");
        for (int i = 0; i < stars.Length; i++)
        {
            // Hides the whole slot, grey star included: a limit of 3 leaves three slots, and a
            // limit below 0, which means no end, leaves none.
            stars[i].Parent!.Active = i < buff.maxCountPerSession;
            stars[i].Alpha = i < level ? 1 : 0;
        }
        isOffered = true;
    }

    /// <summary>Lights the star that it has earned.</summary>
    public void ShowTaken()
    {
        // Otherwise LateUpdate would go on pulsing this star and overwrite its full opacity.
        isOffered = false;
        if (currentLevel < stars.Length) stars[currentLevel].Faded(1).Punch(1.1f, 0.45f);
        icon.Animate(0.35f, t => icon.Flash = 1 - t);
    }
}
