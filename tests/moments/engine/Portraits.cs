/*
 * Opens a window with a live hero above a grid of six icons, then drags across the hero to turn
 * it. PortraitsWindow creates the preview and the cells empty, and fills them in Awake.
 */
using Art;
using static Art.Kit;

namespace Moments;

/// <summary>The hero in a window, to be turned round, and icons that are taken of shapes.</summary>
public sealed class PortraitsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Get<UiWindowsManager>().Show<PortraitsWindow>();
        tester.Wait(1);
        tester.Drag(tester.Find<Preview>(), new(90, 0));
        tester.Wait(0.6f);
    }
}

sealed class PortraitsWindow : UI.PanelWindow
{
    readonly Preview hero;
    readonly UI.Cell[] cells;

    public PortraitsWindow() => Frame("daily_title", width: 960).With(
        Well().Size(Full, 760).With(
            Icon("glow", 760).At(Bottom, 0, -60).Tinted(0x7C9BFF).Faded(0.6f),
            hero = new Preview(Looks.Day).Size(640, 740).At(Bottom)),
        Grid(columns: 4, gap: 16).With(cells = [.. Enumerable.Range(0, 6).Select(_ => new UI.Cell(200))]));

    protected override void Awake()
    {
        hero.Show("penny_home").Play("wave");
        // The names are picked by the cell's index, so there must be at least as many as the
        // constructor makes cells, or this throws.
        foreach (var (cell, i) in cells.Select((c, i) => (c, i)))
            cell.Show(new[] { "penny_icon", "riveter_icon", "snapper_icon", "backchat_icon", "huff_icon", "old_crabby_icon" }[i], i, "");
    }
}
