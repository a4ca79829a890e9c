namespace UI.Episodes;

/// <summary>On a gold button: what an entry costs, in red when the player lacks it. A free one shows nothing.</summary>
public sealed class EnterCostView : Element
{
    const uint NotEnough = 0xFF5A5A;

    [Inject] readonly GameResourcesModule resources = null!;

    readonly Picture icon;
    readonly Text count;

    public EnterCostView(TextStyle letters) =>
        this.Row().With(icon = Icon("energy", letters.Size * 1.2f), count = new Text(letters.On(Tone.Gold)));

    public void Show(IPriceElement? cost)
    {
        Active = cost != null;
        if (cost == null) return;
        icon.Art = cost.Res.Icon;
        count.Colored(resources.Has(cost) ? Skin.White : NotEnough).Value = IntToStringCache.GetString(cost.Count);
    }
}
