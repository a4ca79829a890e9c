using Desktop;

namespace Moments;

/// <summary>
/// What a window shows must fit the interface's atlas together, or all of it is painted anew in each frame. The window on the screen is
/// small when it is opened, as the game's is, and then grows as high as a 4K display.
/// </summary>
static class FullAtlas
{
    /// <summary>Those with the most to show.</summary>
    static readonly string[] fullest = ["CornerShop", "Heroes", "GlueBench", "GadgetUpgrade"];

    const int Width = 540, Pictures = 3;
    static readonly int[] widths = [Width, 1215];

    public static int CountFaults(string content)
    {
        int faults = 0;
        foreach (var moment in fullest.Select(name => Words.Find(Moment.All, name)))
            Figure.InWindow(content, Width, (painter, folders) => moment.Start(painter, folders), window =>
            {
                window.Game.Application.Get<IGameSettingsProvider>().Quality = GraphicQuality.Mid;
                moment.Play(new(window.Game));
                foreach (int width in widths)
                {
                    window.Resize(width, width * 16 / 9);
                    if (Fits(window)) continue;
                    faults++;
                    Console.WriteLine($"{moment}: what it shows does not fit the atlas when it is {width} wide");
                }
            });
        return faults;
    }

    static bool Fits(GameWindow window)
    {
        Play();         // the atlas may run over once, because all that was shown before is still in it
        int before = window.TimesAtlasFull;
        Play();
        return window.TimesAtlasFull == before;

        void Play()
        {
            for (int i = 0; i < Pictures; i++)
            {
                window.Game.Frame(1 / 30f);
                window.DrawAsGraphicsCard();
            }
        }
    }
}
