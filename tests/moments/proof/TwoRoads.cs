namespace Moments;

/// <summary>
/// Where the processor draws, much of a picture is left out or kept from those before. This plays moments there, and holds each picture
/// against the whole one that a graphics card would show of that very moment: so chance has no part in it.
/// </summary>
static class TwoRoads
{
    /// <summary>Windows that follow each other, that lie over others, and that show little worlds of their own.</summary>
    public static readonly string[] Usual = ["Codes", "Mail", "Equip", "Heroes"];

    const int Width = 540, FramesAPicture = 10;

    /// <summary>
    /// The least difference that counts, of 255 in any colour. Some pixels always differ: behind a veil ships and gulls stand still, which
    /// are small, and large rays turn in steps.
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
