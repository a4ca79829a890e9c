/*
 * Shows the icon of every defined GameResource in a grid of six columns, on an otherwise empty
 * window.
 */
using Art;

namespace Moments;

/// <summary>The picture of everything that is counted.</summary>
public sealed class ResourceIconsMoment : Moment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        // The query is lazy: the icons are built when the grid spreads them, inside Do.
        var icons = tester.Get<DefinitionsProvider>().GetAllOf<GameResource>().Select(resource => Kit.Icon(resource.Icon, 140));
        tester.Do(() => tester.Get<UiWindowsManager>()
            .Show<Sheet>(sheet => sheet.With(new Box(Skin.Card).Fill().Pad(30).Grid(6, 30).With([.. icons]))));
        tester.Wait();
    }

    sealed class Sheet : Window;
}
