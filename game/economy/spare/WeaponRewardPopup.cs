namespace UI;

/// <summary>The card of a weapon that was won, with the cards of its slot counting up towards the next level.</summary>
public sealed partial class WeaponRewardPopup : Element
{
    const float CardScaleForward = 1.3f, Emphasis = 1.5f;

    [Inject] readonly SimpleWeaponProgressionModule progression = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly SlotsUpgradeModule slots = null!;

    Sequence? opening, closing;

    public bool IsOpen => Active;

    /// <summary>Set by the owner, to remember that the popup must close. Never true while it is closed.</summary>
    public bool NeedClose { get => field && IsOpen; set; }

    public static bool ShouldShow(ResourceRewardData reward) => reward.resource is WeaponDataConfig;

    /// <summary>`give` hands out the reward: the cards are counted before and after it.</summary>
    public Sequence Animate(ResourceRewardData reward, Action give)
    {
        var weapon = (WeaponDataConfig)reward.resource;
        var item = weapon.ToUnStackableInventoryData(reward.grade);
        var cards = slots.GetCardRes(weapon.EquipType)!;
        int before = resources.Count(cards), needed = progression.GetNextCardsCount(item);
        give();
        int after = resources.Count(cards);

        opening?.Stop();
        closing?.Stop();
        closing = null;
        Active = true;
        card.Alpha = 0;
        card.Scale = Vector2.Zero;
        cell.Setup(reward, weapon.progressionSprite);
        if (weapon.nameOf != null) titleText.Value = weapon.nameOf;
        else titleText.Say(weapon.TitleLocalizationKey);
        currLvl.Say("item_level", item.Lvl(slots));
        cardIcon.Art = cards.Icon;
        ShowCards(before, needed);

        opening = this.Sequence()
            .Append(card.ScaleTo(CardScaleForward, 0.3f)).Join(card.FadeTo(1, 0.3f))
            .Append(card.ScaleTo(1, 0.15f))
            .Append(amount.ScaleTo(Emphasis, 0.5f))
            .Join(this.Animate(0.5f, t => ShowCards(float.Lerp(before, after, t), needed)))
            .Append(amount.ScaleTo(1, 0.25f));
        if (before < needed && after >= needed) opening.Join(canUpgrade.Punch(Emphasis - 1, 0.5f));
        return opening;
    }

    /// <summary>A second call while it closes returns the same sequence.</summary>
    public Sequence CloseAnimation()
    {
        opening?.Complete();
        return closing ??= this.Sequence()
            .Append(card.ScaleTo(CardScaleForward, 0.15f))
            .Append(card.ScaleTo(0, 0.3f)).Join(card.FadeTo(0, 0.3f))
            .Call(() =>
            {
                Active = false;
                NeedClose = false;
                closing = null;
            });
    }

    /// <summary>`needed` 0: there is no further level to buy.</summary>
    void ShowCards(float owned, int needed)
    {
        progress.Active = needed > 0;
        canUpgrade.Active = needed > 0 && owned >= needed;
        if (needed > 0)
        {
            progress.Value = owned / needed;
            amount.Value = $"{((int)owned).Prettify()}/{needed.Prettify()}";
        }
    }
}
