/*
 * Wires the arrows and tabs, and fills the panels from PreviewSkin. Both arrows and the skin
 * changes that Skins reports go through SwitchTo, which sets PreviewSkin and then selects that
 * skin. A tab goes through ChangeTo instead.
 */
namespace UI.Skins;

/// <summary>One hero in depth, with all abilities. Arrows page through the crew, tabs change between levels and stars.</summary>
public abstract partial class SkinWindowBase : HeroScreen
{
    protected override void Awake()
    {
        base.Awake();
        Hold(Skins.SubscribeChanges((in changed) => SwitchTo(changed.Skin)));
        left.Clicked = () => SwitchTo(Skins.GetLeftSkin(PreviewSkin));
        right.Clicked = () => SwitchTo(Skins.GetRightSkin(PreviewSkin));
        upgradeTab.Clicked = ChangeTo<SkinUpgradeWindow>;
        infoTab.Clicked = ChangeTo<SkinInfoWindow>;
    }

    protected override void Refresh()
    {
        base.Refresh();
        var skin = PreviewSkin;
        PlayerAbilityData?[] all = [skin.AbilityData, skin.AbilityData2, skin.AbilityData3];
        for (int i = 0; i < all.Length; i++)
        {
            // The first panel stays even without data; the others hide when theirs is null.
            abilities[i].Active = i == 0 || all[i] != null;
            abilities[i].SetupAbility(all[i], alone: skin.AbilityData2 == null);
        }
        starBadge.Mark = Progression.CanEvolve(skin) ? "!" : null;
    }

    protected void ChangeTo<T>() where T : SkinWindowBase, new()
    {
        if (this is T) return;
        // Hands the hero over before closing, so the other tab opens on the same one.
        Windows.Show<T>(w => w.PreviewSkin = PreviewSkin);
        Close();
    }

    void SwitchTo(PlayerBaseData skin) => Skins.SelectSkin(PreviewSkin = skin);
}
