namespace UI;

/// <summary>One of the day's tries: a shoe while it is there, an empty place when it is used.</summary>
public sealed class EpisodeTryCounter : Box, IShows<bool>
{
    readonly Picture iconImg;

    public EpisodeTryCounter() : base(Skin.Chip) => this.Size(76).With(iconImg = Icon("running_shoe", 60));

    public void Show(bool available)
    {
        Style = available ? Skin.Chip with { Top = 0xB4F24A, Bottom = 0x58C92E } : Skin.Chip;
        iconImg.Active = available;
    }
}
