/*
 * Gives the picking windows a common layout and button. The subclass fills Details and Choices and
 * supplies IsInUse and Select; a tap on the button runs Select, and Refresh then shows either the
 * button or the sign that the choice is in use. Subclasses that override Awake or Refresh have to
 * call the base, or the button is not wired or not swapped. The cells hold no state of the game:
 * ShowState is told what to draw.
 */
namespace UI.Profile;

/// <summary>
/// The common part of the windows for portraits and frames: a preview, a grid, a button, and the tabs that lead to the other window.
/// </summary>
public abstract class PortraitEditWindow : PanelWindow
{
    [Inject] protected readonly PlayerInfoModule Info = null!;
    [Inject] protected readonly FrameModule Frames = null!;
    [Inject] protected readonly UiWindowsManager Windows = null!;

    readonly Button selectBtn;
    readonly Element inUseContainer;

    /// <summary>
    /// Portrait, Details and Choices have initializers, which run before this body, so they exist
    /// when the layout takes them in. A subclass adds its own content to them afterwards, in its
    /// constructor.
    /// </summary>
    protected PortraitEditWindow(string titleKey) => Frame(titleKey, width: 1000).With(
        Row(gap: 32).Size(Full, 260).With(Portrait, Details),
        Well().Size(Full, 520).Pad(0).With(Choices),
        Stack().Size(480, 128).With(
            selectBtn = Button(Tone.Gold, "profile_select").Fill(),
            inUseContainer = Row(gap: 12).With(Icon("check", 72), Heading("profile_in_use"))),
        new TabRow(new AvatarEditTab(), new FrameEditTab(), new BgEditTab()));

    protected AvatarView Portrait { get; } = new(250);
    protected Element Details { get; } = Column(gap: 10, Left).Wide(Full);
    protected Scroll Choices { get; } = new Scroll().Fill().Pad(28);

    /// <summary>True when the player already wears what is previewed.</summary>
    protected abstract bool IsInUse { get; }

    protected abstract void Select();

    protected override void Awake()
    {
        // Repeats Refresh every quarter of a second, so that changes made outside the window, such
        // as time running out, show without a tap.
        RefreshEvery = 0.25f;
        selectBtn.Clicked = () =>
        {
            Select();
            // Read after Select on purpose: the portrait only jumps if the choice was really put
            // on, not if Select merely opened a hint.
            if (IsInUse) Portrait.Punch();
            RefreshSoon();
        };
    }

    protected override void Refresh()
    {
        inUseContainer.Active = IsInUse;
        selectBtn.Active = !IsInUse;
    }
}

/// <summary>One face or frame in the grid.</summary>
public abstract class PortraitElement : Button
{
    readonly Picture glow, fade, inUse;

    protected PortraitElement() : base(default) => this.Size(200).With(
        glow = Icon("glow", 330).Tinted(Skin.Highlight),
        View,
        fade = Icon("lock", 72).At(BottomRight),
        inUse = Icon("check", 72).At(BottomRight),
        Poi);

    protected AvatarView View { get; } = new(190);
    protected Badge Poi { get; } = new();

    public void ShowState(bool isPreviewed, bool isWorn, bool isLocked)
    {
        glow.Active = isPreviewed;
        inUse.Active = isWorn;
        fade.Active = isLocked;
        View.Grey = isLocked;
        // With a view of 190 this gives about 201 for the previewed cell, just over its size of
        // 200, and about 179 for the others.
        View.Scale = new(isPreviewed ? 1.06f : 0.94f);
    }
}

public sealed class AvatarEditTab() : WindowTab<AvatarEditWindow>(null, "profile_avatars")
{
    [Inject] readonly PlayerInfoModule info = null!;

    protected override bool ShouldShowPoi => info.ShouldShowPoi();
}

public sealed class FrameEditTab() : WindowTab<FrameEditWindow>(null, "GlobalFrameConfig_title")
{
    [Inject] readonly FrameModule frames = null!;

    protected override bool ShouldShowPoi => frames.ShouldShowPoi();
}

/// <summary>Backdrops cannot be chosen: a tap on the tab only says so.</summary>
public sealed class BgEditTab() : Tab(null, "profile_backdrops")
{
    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// Never current and always locked, so a tap is answered by OnLockedTap and Open has nothing to
    /// do.
    /// </summary>
    protected override bool IsCurrent => false;
    protected override bool IsLocked => true;

    protected override void Open() { }
    protected override void OnLockedTap() => windows.ShowHint("LockedBgTabHintWindow_desc");
}
