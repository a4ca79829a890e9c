namespace Moments;

/// <summary>
/// Without a graphics card, much of a picture is left out or kept from earlier ones. This compares every tenth picture of a moment, and the
/// last, with the whole picture that a graphics card would show of the same frame.
/// </summary>
static class TwoRoads
{
    /// <summary>Windows that follow each other, that lie over others, and that show little worlds of their own.</summary>
    public static readonly string[] Usual = ["Codes", "Mail", "Equip", "Heroes"];

    const int Width = 540, FramesAPicture = 10;

    /// <summary>
    /// A pixel counts as different if one of its colours is off by more than this, of 255. Some always are: behind a veil, small ships and
    /// gulls stand still, and large rays turn in steps.
    /// </summary>
    const int Noticed = 12;
    const double MostNoticed = 0.1;

    public static int CountFaults(string content, Moment moment)
    {
        int frames = 0;
        int worstFrame = 0;
        double worst = 0;
        Figure.InWindow(content, Width, (painter, folders) => moment.Start(painter, folders), window =>
        {
            window.Game.Application.Get<IGameSettingsProvider>().Quality = GraphicQuality.Low;
            moment.Play(new(window.Game, draw: () =>
            {
                if (++frames % FramesAPicture == 0) Compare();
            }));
            Compare();

            void Compare()
            {
                window.Draw();
                byte[] drawn = window.Read();
                window.DrawAsGraphicsCard();
                double share = ShareOfDifferent(drawn, window.Read());
                if (share <= worst) return;
                worst = share;
                worstFrame = frames;
            }
        });
        if (worst < MostNoticed) return 0;
        Console.WriteLine($"{moment}, frame {worstFrame}: {worst:0%} of the picture is not what a graphics card would show");
        return 1;
    }

    static double ShareOfDifferent(byte[] one, byte[] other)
    {
        int different = 0;
        for (int pixel = 0; pixel < one.Length; pixel += 4)
            if (Differs(pixel) || Differs(pixel + 1) || Differs(pixel + 2)) different++;
        return different * 4.0 / one.Length;

        bool Differs(int color) => Math.Abs(one[color] - other[color]) > Noticed;
    }
}
