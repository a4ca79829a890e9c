/*
 * Three lessons about building up the crew, which keep no state and read it from the player's
 * modules on each call. Coach.Due picks them by IsNew, IsMastered, Advice and IsPossible, and
 * GuideWindow then asks StepIn for a target in the top window. From the hub, inviting and training
 * lead through the inventory to the heroes, talents only to their own tab.
 */
namespace UI.Guide;

/// <summary>Inviting a hero for whom the player has all invitations.</summary>
sealed class InviteLesson(PlayerSkinsModule skins) : ILesson
{
    public bool IsPossible => skins.AreSkinsUnlocked && skins.GetAllSkins().Exists(CanInvite);
    /// <summary>
    /// New while exactly one hero is unlocked; a second ends it, however he was unlocked.
    /// </summary>
    public bool IsNew => skins.GetAllSkins().Count(skin => skins.IsUnlocked(skin)) == 1;

    /// <summary>
    /// First(CanInvite) would throw with nobody to invite, but Coach.Due checks IsPossible just
    /// before it hands the lesson over.
    /// </summary>
    public Step? StepIn(Window window) => window switch
    {
        ResourcesHud hud when hud.Scope.Get<HeroesDoor>().IsOpen => Step.Through<InventoryButton>(hud, "guide_can_invite"),
        InventoryWindow gear => Step.To(gear.HeroesButton),
        SkinSelectWindow crew =>
            Step.To(CanInvite(crew.PreviewSkin) ? crew.UnlockButton : crew.CardOf(skins.GetAllSkins().First(CanInvite))),
        _ => null,
    };

    /// <summary>False for a hero who must be bought.</summary>
    bool CanInvite(PlayerBaseData skin) => !skins.IsUnlocked(skin) && skins.HasInvitations(skin);
}

/// <summary>A level for the chosen hero.</summary>
sealed class HeroLevelLesson(PlayerSkinsModule skins, SkinsProgressionModule progression) : ILesson
{
    public bool IsPossible => skins.AreSkinsUnlocked && progression.CanUpgradeLevel(skins.GetCurrentSkin());
    public bool IsNew => skins.GetAllSkins().TrueForAll(skin => progression.GetDataForSkin(skin).Level == 0);
    public Advice? Advice => new(skins.GetCurrentSkin().PortraitImage, "advice_hero_level");
    public bool IsMastered => skins.GetAllSkins().Exists(skin => progression.GetDataForSkin(skin).Level >= ILesson.MasteryCount);

    /// <summary>
    /// The HeroScreen arm has to precede the two below, as the first match wins: IsPossible vouches
    /// only for the current hero, so a screen that previews another gets no hand.
    /// </summary>
    public Step? StepIn(Window window) => window switch
    {
        ResourcesHud hud when hud.Scope.Get<HeroesDoor>().IsOpen => Step.Through<InventoryButton>(hud, "guide_can_train"),
        InventoryWindow gear => Step.To(gear.HeroesButton),
        HeroScreen screen when screen.PreviewSkin != skins.GetCurrentSkin() => null,
        SkinSelectWindow crew => Step.To(crew.UpgradeButton),
        SkinUpgradeWindow training => Step.To(training.UpgradeButton),
        _ => null,
    };
}

/// <summary>An evening class. The hand leads only to the window, which itself marks what can be learnt.</summary>
sealed class TalentLesson(AccountProgressionTreeModule tree, AccountProgressionTreeData data, LocksResolver locks) : ILesson
{
    public bool IsPossible => locks.IsUnlocked(data.windowLock) && tree.CanAnyUpgrade;
    /// <summary>
    /// Never new, so it is due only after a defeat, while progress in the first tree is below 3.
    /// </summary>
    public bool IsNew => false;
    public Advice? Advice => new("talent_book", "advice_talent");
    public bool IsMastered => tree.GetProgress(TreeType.First) >= ILesson.MasteryCount;

    public Step? StepIn(Window window) => window is ResourcesHud hud ? Step.Through<TalentsTab>(hud, "guide_can_learn") : null;
}
