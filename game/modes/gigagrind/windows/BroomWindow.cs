namespace UI.Modes;

/// <summary>A page of the window behind the broom at the dock. To add one, add it to the hub's services.</summary>
public interface IBroomPage
{
    /// <summary>The place of its tab, from the left.</summary>
    int Place { get; }

    /// <summary>The page has something to do, which marks the broom. Asked twice a second.</summary>
    bool ShouldShowPoi { get; }

    /// <summary>Only an advertisement is behind that mark.</summary>
    bool HasOnlyAds => false;

    Tab MakeTab();
}

/// <summary>The window of an IBroomPage. All are of one size and carry the same tabs, so that they look like one.</summary>
public abstract class BroomWindow : PanelWindow
{
    /// <summary>For a page that has a frame of its own.</summary>
    public const float FrameHeight = 1688;

    [Inject] readonly IReadOnlyList<IBroomPage> pages = null!;

    Element body = null!;

    public static TabRow Tabs(IEnumerable<IBroomPage> pages) => new([.. pages.OrderBy(page => page.Place).Select(page => page.MakeTab())]);

    /// <summary>To be filled with the page's parts, one below the other.</summary>
    protected Element Page(string titleKey)
    {
        var page = Column(gap: 22).Size(Full, 1340);
        body = Frame(titleKey, width: 1020).With(page);
        return page;
    }

    protected override void Awake() => body.Add(Tabs(pages));
}

/// <summary>A way to Spring Cleaning that carries no mark.</summary>
public class OpenGigaGrindTrigger : OpenFullScreenInteractionPointBase
{
    protected sealed override void Show()
    {
        ui.Show<GigaGrindWindow>();
        StopPlayerMove();
    }
}

/// <summary>The broom and bucket at the dock.</summary>
public sealed class ExtraItemChallengeTrigger : OpenGigaGrindTrigger
{
    [Inject] readonly IReadOnlyList<IBroomPage> pages = null!;

    public override bool HasOnlyAds
    {
        get
        {
            for (int i = 0; i < pages.Count; i++)
                if (pages[i].ShouldShowPoi && !pages[i].HasOnlyAds) return false;
            return true;
        }
    }

    protected override bool HasPoi
    {
        get
        {
            for (int i = 0; i < pages.Count; i++)
                if (pages[i].ShouldShowPoi) return true;
            return false;
        }
    }
}

sealed class GigaGrindPage(GigaGrindModule grind) : IBroomPage
{
    public int Place => 10;
    public bool ShouldShowPoi => grind.ShouldShowPoi;

    public Tab MakeTab() => new GigaGrindTab(this);

    sealed class GigaGrindTab(IBroomPage page) : WindowTab<GigaGrindWindow>("station_broom_icon", "grind_tab")
    {
        protected override bool ShouldShowPoi => page.ShouldShowPoi;
    }
}

sealed class GigaGrindBoostersPage(GigaGrindTemporaryBoostersModule boosters) : IBroomPage
{
    public int Place => 20;
    public bool ShouldShowPoi => boosters.CanShowPoi;
    public bool HasOnlyAds => !boosters.AnyFreeAvailable;

    public Tab MakeTab() => new GigaGrindBoostersTab(this);

    sealed class GigaGrindBoostersTab(IBroomPage page) : WindowTab<GigaGrindBoostersWindow>("feather_duster", "grind_boosters_tab")
    {
        protected override bool ShouldShowPoi => page.ShouldShowPoi;
        protected override bool HasOnlyAds => page.HasOnlyAds;
    }
}
