namespace UI.Inventory;

/// <summary>One figure of a weapon, and in green what the next level makes of it.</summary>
public sealed class WeaponCharacteristicView : Box, IShows<WeaponCharacteristicView.Figure>
{
    /// <summary>`IsAnimated`: the number counts up or down from the value that was shown last.</summary>
    public readonly record struct Figure(string NameKey, string Format, double Now, double Next, bool IsAnimated);

    readonly Text name, curr, next;
    double shown;

    public WeaponCharacteristicView() : base(Skin.Well with { Radius = 22 }) => this.Size(448, 68).Pad((20, 0)).Row(8).With(
        name = Small().Colored(Skin.Pale),
        Space(),
        curr = Number(),
        next = Number().Colored(Skin.Gain));

    public void Show(Figure figure)
    {
        name.Say(figure.NameKey);
        next.Value = "» " + ConvertToStr(figure.Next, figure.Format);
        next.Active = ConvertToStr(figure.Next, figure.Format) != ConvertToStr(figure.Now, figure.Format);
        double from = shown;
        shown = figure.Now;
        if (figure.IsAnimated && from == shown) return;
        curr.StopTweens(complete: true);
        curr.Value = ConvertToStr(figure.IsAnimated ? from : shown, figure.Format);
        if (!figure.IsAnimated) return;
        curr.Animate(0.3f, t => curr.Value = ConvertToStr(double.Lerp(from, figure.Now, t), figure.Format));
        curr.Punch(0.4f);
    }

    static string ConvertToStr(double value, string format) => double.IsFinite(value) ? value.Written(format) : "NA";
}
