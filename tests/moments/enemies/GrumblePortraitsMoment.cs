/*
 * Lists the icon and name of every EnemyTemplate in a scrolling window, and pictures its top and
 * then its end.
 */
using static Art.Kit;

namespace Moments;

/// <summary>The portrait and the name of every enemy.</summary>
public sealed class GrumblePortraitsMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Get<UiWindowsManager>().Show<GrumblePortraitsWindow>();
        tester.Wait();
        tester.Snap("first");
        // The list is longer than the 1500 units of its frame, so the last portrait is brought
        // into view.
        tester.Reveal(tester.Find<GrumblePortraitsWindow>().Find<Scroll>()!.FindAll<Picture>().Last());
    }
}

sealed class GrumblePortraitsWindow : UI.PanelWindow
{
    [Inject] readonly DefinitionsProvider definitions = null!;
    readonly Element grid;

    /// <summary>
    /// The constructor lays out the frame and keeps the empty grid; Awake fills it, once the
    /// definitions have been injected.
    /// </summary>
    public GrumblePortraitsWindow() => Frame("info_title", width: 1040).With(
        Stack().Size(Full, 1500).With(new Scroll().Fill().Pad((24, 12)).With(grid = Grid(columns: 4, gap: 12))));

    protected override void Awake()
    {
        foreach (var template in definitions.GetAllOf<EnemyTemplate>())
            grid.Add(Column().With(Icon(template.Icon, 210), Small(template.enemyData.Name).Wide(230)));
    }
}
