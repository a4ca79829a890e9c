/*
 * Shows amounts of resources as icon and text, singly or as a row of all the farm's vegetables. A
 * change of any resource count makes VegetableCounts refresh, which hands the vegetables to its
 * rows; each Counter then reads its own count from the farm and punches when it has grown.
 */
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
        // Set in both cases, so that a view used again for an unfaded entry gets its full alpha
        // back.
        Alpha = faded ? 0.45f : 1;
    }
}

/// <summary>How many of each vegetable the player has, in a line.</summary>
public sealed class VegetableCounts : Box
{
    [Inject] readonly FarmModule farm = null!;

    readonly Rows<Vegetable, Counter> counters = new();

    public VegetableCounts() : base(Skin.Chip) => this.Size(Full, 88).With(new Overflow(counters.Row(), sideways: true).Fill());

    protected override void Awake() => Listen<GameResourceCountChanged>(_ => RefreshSoon());
    /// <summary>
    /// Without a farm config the row is empty.
    /// </summary>
    protected override void Refresh() => counters.Show(farm.FarmConfig?.Vegetables ?? []);

    sealed class Counter : Element, IShows<Vegetable>
    {
        [Inject] readonly FarmModule farm = null!;

        readonly SimpleResourceView view = new(64, Skin.Number);
        /// <summary>
        /// No count is above this start value, so the first Show never punches.
        /// </summary>
        int shown = int.MaxValue;

        public Counter() => this.Size(152, 80).With(view);

        public void Show(Vegetable vegetable)
        {
            int count = farm.GetResourceCount(vegetable.Resource);
            view.Setup(vegetable.Resource.Icon, count);
            // From 3 to 5 punches, from 5 to 2 doesn't. `shown` is written after the comparison,
            // or no gain would be seen.
            if (count > shown) view.Punch(0.4f);
            shown = count;
        }
    }
}
