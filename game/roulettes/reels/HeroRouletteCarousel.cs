namespace UI.Roulettes;

/// <summary>One reel: an endless strip of icons behind a pane, which roll down over its drum.</summary>
public sealed class HeroRouletteCarousel : Box
{
    const float ScrollNextSeconds = 0.1f, ScrollToTargetSeconds = 0.45f;

    /// <summary>Radians of the drum from one icon to the next.</summary>
    const float IconSpacing = 0.82f, DrumRadius = 236;

    [Inject] readonly AudioPlayer sounds = null!;

    readonly Picture[] cells = [.. Enumerable.Range(0, 4).Select(_ => Icon("star", 176))];
    IReadOnlyList<string> icons = [];

    /// <summary>The place on the strip that is in the middle.</summary>
    float scrollPosition;

    public HeroRouletteCarousel() : base(new(0xFFF8EA, 0xE3D8F4, Skin.Ink, 6, 28)) =>
        this.Size(260, 440).With(new Element { Clips = true, ClipFade = 50 }.Fill(8).With(cells));

    public string Current => IconAt((int)MathF.Round(scrollPosition));

    public void Setup(IReadOnlyList<string> allIcons, int start)
    {
        if (icons == allIcons) return;
        icons = allIcons;
        ShowAt(start);
    }

    /// <summary>Runs for about `fakeScrollSeconds`, and then stops at `target`.</summary>
    public async Task AnimateRollAsync(string target, float fakeScrollSeconds)
    {
        int from = (int)MathF.Round(scrollPosition) % icons.Count, to = from + (int)(fakeScrollSeconds / ScrollNextSeconds);
        for (int more = 0; more < icons.Count && IconAt(to) != target; more++) to++;
        await this.Animate(fakeScrollSeconds, t => ShowAt(float.Lerp(from, to - 1, t)));
        await this.Animate(ScrollToTargetSeconds, t => ShowAt(to - 1 + t), Ease.OutBack);
        sounds.Play("WheelStop_Snd");
    }

    string IconAt(int place) => icons[(place % icons.Count + icons.Count) % icons.Count];

    void ShowAt(float place)
    {
        if (place > scrollPosition && (int)place != (int)scrollPosition && ActiveInTree) sounds.Play("WheelTick_Snd");
        scrollPosition = place;
        foreach (var (i, cell) in cells.Index())
        {
            int onStrip = (int)MathF.Floor(scrollPosition) - 1 + i;
            var (sin, cos) = MathF.SinCos((onStrip - scrollPosition) * IconSpacing);
            cell.Art = IconAt(onStrip);
            cell.Position = new(0, sin * DrumRadius);
            cell.Scale = new(0.7f + 0.3f * cos, MathF.Max(0, cos));
        }
    }
}
