/*
 * Builds a styled box with a clipped layer of rays, glow and sparks, and a sticker outside that
 * layer so that it may overhang the corner. Owners put their goods into the clipped layer through
 * Holding, and may change Color or Sticker later. Awake starts the motion.
 */
namespace UI.Offers;

/// <summary>The coloured, lit box at the head of an offer's window, in which its goods are shown off.</summary>
public sealed class OfferStage : Box
{
    readonly Picture rays, glow, sticker;
    readonly Picture[] sparks;

    public OfferStage(float height, OfferColor color = OfferColor.Purple) : base(StyleOf(color))
    {
        this.Size(Full, height).With(
            ClippedArea = new Element { Clips = true }.Fill(8).With(
                rays = Icon("rays", 1500).Faded(0.3f),
                glow = Icon("glow", height * 1.5f).Faded(0.7f)),
            sticker = Icon("star", 170).At(TopRight, -22, -26).Turned(-12).Hidden());
        ClippedArea.With(sparks = [Spark(-350, 0.28f, 70), Spark(330, -0.22f, 84), Spark(-280, -0.3f, 50), Spark(250, 0.33f, 46)]);
        // The base call has already set the style; this also tints the rays and glow, so it must
        // come after they are created.
        Color = color;

        // The vertical offset scales with the stage: at height 200 a share of 0.28 gives 56.
        Picture Spark(float x, float share, float size) => Icon("sparkle", size).At(Center, x, height * share);
    }

    /// <summary>What is put here is cut off at the stage's edges.</summary>
    public Element ClippedArea { get; }

    public OfferColor Color
    {
        set
        {
            Style = StyleOf(value);
            rays.Tint = glow.Tint = Skin.Mix(Style.Top, Skin.White, 0.6f);
        }
    }

    public string? Sticker
    {
        // Null hides the sticker, which is also how it starts.
        set
        {
            sticker.Active = value != null;
            sticker.Art = value ?? "";
        }
    }

    /// <summary>
    /// Static because the constructor needs it before the base is built; OfferChainCell borrows it
    /// too. Purple has no arm of its own and takes the last one.
    /// </summary>
    public static BoxStyle StyleOf(OfferColor color) => color switch
    {
        OfferColor.Red => Face(0xFF7A6A, 0xC81E48),
        OfferColor.Green => Face(0x5FD67A, 0x1E8A58),
        OfferColor.Blue => Face(0x5CD0FF, 0x2470E0),
        OfferColor.Yellow => Face(0xFFC93E, 0xF07E14),
        _ => Face(0xC873FF, 0x6E2BC8),
    };

    public OfferStage Holding(params ReadOnlySpan<Element?> goods)
    {
        ClippedArea.With(goods);
        return this;
    }

    protected override void Awake()
    {
        rays.Spin(7);
        // The last argument differs for each spark, 1, 1.34, 1.68 and 2.02, so that they do not
        // all move alike.
        foreach (var (i, spark) in sparks.Index()) spark.Add(new ScaleAnimation(0.25f, 1, 1 + i * 0.34f));
    }

    static BoxStyle Face(uint top, uint bottom) => new(top, bottom, Skin.Ink, 6, 22) { Rim = 0.45f, Shadow = 0.35f };
}
