namespace UI.Offers;

static class GearWindows
{
    /// <summary>The player is busy with his gear or his heroes, where no offer disturbs him.</summary>
    public static bool IsGearOpen(this UiWindowsManager windows) => windows.IsActive<GearScreen>() || windows.IsActive<SkinSelectWindow>();
}
