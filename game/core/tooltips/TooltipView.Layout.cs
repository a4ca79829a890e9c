/*
 * Builds the tooltip's elements once, in the constructor; SetupData later fills them and switches
 * off those without an entry, and Refresh then places the bubble by its size.
 */
namespace UI;

partial class TooltipView
{
    readonly Button screenButton;
    protected readonly Element bubble;
    protected readonly Text title, description;
    readonly Rows<TooltipImageData, TooltipImageBlock> images;

    public TooltipView()
    {
        this.With(
            screenButton = new Button(default).FillScreen(),
            bubble = new Box(Skin.Bubble).Column(gap: 10).Pad(new(32, 22, 32, 32)).With(
                images = new Rows<TooltipImageData, TooltipImageBlock>().Grid(columns: 5, gap: 20),
                title = Label().Colored(Skin.Highlight),
                description = Body().Wide(520)));
        // Sits on the bubble and not on the window, so the button that fills the screen is neither
        // scaled nor faded.
        bubble.Add(new AnimateAppear());
    }
}

/// <summary>One amount in a tooltip.</summary>
public sealed class TooltipImageBlock : Element, IShows<TooltipImageData>
{
    readonly Picture image;
    readonly Text count;

    /// <summary>
    /// The coin only holds the place until Show sets the entry's own picture.
    /// </summary>
    public TooltipImageBlock() => this.Column().With(image = Icon("coin", 104), count = Number());

    public void Show(TooltipImageData data)
    {
        image.Art = data.TooltipIcon;
        count.Value = $"x{data.TooltipCount}";
    }
}
