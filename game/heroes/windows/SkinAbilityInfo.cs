namespace UI.Skins;

/// <summary>One of a hero's abilities, or a text that says that there is none.</summary>
public sealed class SkinAbilityInfo : Box
{
    readonly Picture icon;
    readonly Text title, description;

    public SkinAbilityInfo() : base(Skin.Well) => this.Size(Full, Full).Pad((12, 6)).Column(gap: 2).With(
        Row(gap: 10).With(icon = Icon("star", 64), title = Small()),
        description = Body().Wide(Full));

    /// <summary>`alone`: it has the whole row, and room for larger letters.</summary>
    public void SetupAbility(PlayerAbilityData? ability, bool alone = true)
    {
        title.Style = (alone ? Skin.Label : Skin.Small).Colored(Skin.Highlight);
        description.Style = alone ? Skin.Body : Skin.Body with { Size = 28 };
        this.Column(gap: 2, alone ? Center : Top);
        icon.Active = title.Active = ability != null;
        description.Say(ability?.DescLocalizationKey ?? "heroes_no_ability");
        if (ability == null) return;
        icon.Art = ability.abilityIcon;
        title.Say(ability.TitleLocalizationKey);
    }
}
