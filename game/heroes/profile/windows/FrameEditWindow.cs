/*
 * Lets the player try frames on his own avatar and wear one that is active. A tap on a cell, the
 * opening of the window and an expiry all lead to Preview, which stores the frame in `previewed`
 * and asks for a refresh. Refresh then derives the portrait, the texts, the countdown and the
 * state of the cells from that field. `previewed` is empty until OnShow has run, so PreviewWorn
 * has to stay first there.
 */
namespace UI.Profile;

/// <summary>The player picks his frame. He may try on all of them, and is told how to get one that he has not.</summary>
public sealed class FrameEditWindow : PortraitEditWindow
{
    [Inject] readonly GlobalFrameConfig config = null!;

    readonly Rows<FramePersistentBuffItem, FrameElement> frameGrid;
    readonly Text frameText, descText, frameTimeDescText;
    readonly CountdownView timer;
    FramePersistentBuffItem previewed = null!;

    public FrameEditWindow() : base("GlobalFrameConfig_title")
    {
        Details.With(
            frameText = Heading().Aligned(Align.Left).Wide(Full),
            descText = Body().Aligned(Align.Left).Wide(Full),
            frameTimeDescText = Number().Colored(Skin.Highlight),
            timer = new CountdownView());
        // The handler reads cell.Data at the tap, because Data is only set when the cell is shown,
        // after this runs.
        Choices.With(frameGrid = new Rows<FramePersistentBuffItem, FrameElement>(cell => cell.Clicked = () => Preview(cell.Data))
            .Grid(columns: 4, gap: 24));
    }

    protected override bool IsInUse => previewed.Id == Info.GetFrame();

    protected override void Awake()
    {
        base.Awake();
        // Asks about whatever is previewed at that moment, so a change of preview needs no new
        // timer. A frame without a running time counts as zero.
        timer.TimeLeft = () => Frames.TryGetTimeLeft(previewed.Id, out var left) ? left : TimeSpan.Zero;
        Listen<FramesExpiredEvent>(_ => PreviewWorn());
    }

    protected override void OnShow()
    {
        PreviewWorn();
        frameGrid.Show(config.Frames);          // before they are marked as seen, so that the cells keep their marks for this visit
        Frames.MarkNewFramesWasShown();
    }

    protected override void Select()
    {
        // A locked frame changes nothing that is worn, so IsInUse stays false and the button
        // stays.
        if (Frames.IsFrameActive(previewed.Id)) Info.SetFrame(previewed.Id);
        else Windows.Show<LockedFrameHintWindow>(w => w.SetParameters(previewed.LockDescLocalizationKey));
    }

    protected override void Refresh()
    {
        base.Refresh();
        Portrait.Show(Info.GetAvatar(), previewed.Id);
        frameText.Say(previewed.TitleLocalizationKey);
        descText.Say(previewed.DescLocalizationKey);
        // The countdown and the text exclude each other: a frame whose time is running shows what
        // is left, and any other shows how long it lasts or that it is kept for good.
        timer.Active = Frames.TryGetTimeLeft(previewed.Id, out _);
        frameTimeDescText.Active = !timer.Active;
        if (previewed.ExpiredTime is { } lasts) frameTimeDescText.Say("profile_frame_lasts", Canvas!.Texts.WriteShort(lasts));
        else frameTimeDescText.Say("profile_frame_for_good");
        // Previewed, worn and locked are worked out separately, so one cell can be both previewed
        // and worn.
        foreach (var cell in frameGrid.Cells)
            cell.ShowState(cell.Data == previewed, cell.Data.Id == Info.GetFrame(), !Frames.IsFrameActive(cell.Data.Id));
    }

    void PreviewWorn() => Preview(config.GetFrame(Info.GetFrame()));

    void Preview(FramePersistentBuffItem frame)
    {
        previewed = frame;
        RefreshSoon();
    }
}

public sealed class FrameElement : PortraitElement, IShows<FramePersistentBuffItem>
{
    [Inject] readonly PlayerInfoModule info = null!;
    [Inject] readonly FrameModule frames = null!;

    public FramePersistentBuffItem Data { get; private set; } = null!;

    public void Show(FramePersistentBuffItem frame)
    {
        Data = frame;
        View.Show(info.GetAvatar(), frame.Id);
        Poi.Mark = frames.ShouldShowPoi(frame.Id) ? "!" : null;
    }
}

/// <summary>Says where a frame can be had.</summary>
public sealed class LockedFrameHintWindow : TemporaryPopupWindow;
