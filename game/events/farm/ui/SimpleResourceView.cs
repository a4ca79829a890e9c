namespace UI.Farm;

/// <summary>A picture with a number beside it.</summary>
public class SimpleResourceView : Element
{
    readonly Picture icon;
    readonly Text countText;

    public SimpleResourceView(float iconSize, TextStyle letters) =>
        this.Row(gap: 6).With(icon = Icon("radish", iconSize), countText = new(letters));

    public void Setup(string art, int count, bool faded = false) => Setup(art, $"{count}", faded);

    public void Setup(string art, string text, bool faded = false)
    {
        icon.Art = art;
        countText.Value = text;
        Alpha = faded ? 0.45f : 1;
    }
}

/// <summary>How many of each vegetable the player has, in a line.</summary>
public sealed class VegetableCounts : Box
{
    [Inject] readonly FarmModule farm = null!;

    readonly Rows<(Vegetable, int), Counter> counters = new();

    public VegetableCounts() : base(Skin.Chip) => this.Size(Full, 88).With(new Overflow(counters.Row(), sideways: true).Fill());

    protected override void Awake() => Listen<GameResourceCountChanged>(_ => RefreshSoon());
    protected override void Refresh() => counters.Show(farm.GetVegetablesInfo());

    sealed class Counter : Element, IShows<(Vegetable Vegetable, int Count)>
    {
        readonly SimpleResourceView view = new(64, Skin.Number);
        int shown = int.MaxValue;

        public Counter() => this.Size(152, 80).With(view);

        public void Show((Vegetable Vegetable, int Count) item)
        {
            view.Setup(item.Vegetable.Resource.Icon, item.Count);
            if (item.Count > shown) view.Punch(0.4f);
            shown = item.Count;
        }
    }
}
