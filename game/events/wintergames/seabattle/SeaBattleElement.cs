namespace UI.Festivals;

/// <summary>One cell of the tub. While it is closed, its foam hides what lies below to the very edge.</summary>
public sealed class SeaBattleElement : Button
{
    public const float CellSize = 110;

    const int Drops = 7;

    static readonly BoxStyle closedStyle = new(0xB4D8F5, 0xB4D8F5, 0, 0, 0);
    static readonly BoxStyle foam = new(0xFFFFFF, 0xDDF0FF, 0, 0, 34) { Lip = 0x8FBCE8, LipHeight = 7 };

    readonly Element closedState;

    public SeaBattleElement(FieldCell cell) : base(default)
    {
        Cell = cell;
        this.Size(CellSize).With(closedState = new Box(closedStyle).Size(CellSize + 2).With(
            new Box(foam).Size(CellSize - 6),
            Icon("bath_bubbles", 62).Faded(0.3f).Turned(cell.Index(SeaBattleBoard.FIELD_SIDE) * 137)));
    }

    public FieldCell Cell { get; }

    public void Setup(bool opened)
    {
        closedState.StopTweens();
        closedState.Active = !opened;
        closedState.Alpha = 1;
        closedState.Scale = Vector2.One;
    }

    /// <summary>The foam bursts. The drops are put into `above`, or the next cells would hide them.</summary>
    public void Splash(Element above)
    {
        closedState.ScaleTo(0.2f, 0.22f, Ease.InBack);
        closedState.FadeTo(0, 0.22f).Then(() => closedState.Active = false);
        var splash = above.Add(Stack().Size(0));
        splash.CanvasPosition = CanvasPosition;
        Picture[] drops = [.. Enumerable.Range(0, Drops).Select(i => Icon(i % 3 == 0 ? "bath_bubbles" : "bath_drop", 44))];
        splash.With(drops).Animate(0.55f, t =>
        {
            for (int i = 0; i < Drops; i++)
            {
                float sideways = (i - Drops / 2) * 40, height = 250 + i * 5 % 3 * 60;
                drops[i].Position = new(sideways * t, height * t - 380 * t * t);
                drops[i].Scale = new(1.2f * (1 - t * t));
            }
        }).Then(splash.Destroy);
    }
}

/// <summary>What a cell has paid, rising from it.</summary>
public sealed class SnowCounterView : Element
{
    public SnowCounterView(string icon, int count) =>
        this.Row(gap: 2).With(Number().Colored(Skin.Highlight).Do(text => text.Value = $"+{count}"), Icon(icon, 40));

    protected override void Start()
    {
        this.MoveTo(Position + new Vector2(0, 60), 0.9f);
        this.FadeTo(0, 0.3f).Delay(0.6f).Then(Destroy);
    }
}
