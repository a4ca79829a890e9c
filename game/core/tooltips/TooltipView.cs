namespace UI;

/// <summary>A bubble beside what the player touched: a title with a description, or a row of amounts. Any touch closes it.</summary>
public partial class TooltipView : Window
{
    static readonly Vector2 padding = new(24), offsetFromTouchPoint = new(24, 20);

    [Inject] readonly ILocalizationManager texts = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    Window? windowBehind;
    IReadOnlyList<TooltipData> dataList = [];
    Vector2 position;
    float clearance;

    protected override Layer Layer => Layer.Tooltip;
    protected override bool StaysWhenClosed => true;

    /// <summary>`clearance`: how much above `position` it leaves free, so as not to cover what it explains.</summary>
    public void SetParameters(Vector2 position, IReadOnlyList<TooltipData> dataList, float clearance = 0)
    {
        this.position = position;
        this.dataList = dataList;
        this.clearance = clearance;
    }

    protected override void Awake() => screenButton.Pressed = Close;

    protected override void OnShow() => windowBehind = windows.Top;

    // Keys go to the window behind, which may close or turn its page. The tooltip closes then, or it would hang over something else.
    protected override void Update(float dt)
    {
        if (windows.Top != windowBehind || Canvas!.Input.Back || Canvas.Input.Enter) Close();
    }

    protected override void Refresh()
    {
        SetupData(dataList);
        bubble.CanvasPosition = TooltipExtensions.GetPositionBySize(position, bubble.Size, padding, offsetFromTouchPoint, clearance);
    }

    /// <summary>Fills the bubble, before it is placed by its size.</summary>
    protected virtual void SetupData(IReadOnlyList<TooltipData> dataList)
    {
        // A text is the last entry that counts.
        images.Show([.. dataList.TakeWhile(entry => entry is not TooltipTextData).OfType<TooltipImageData>()]);
        images.Active = images.Cells.Count > 0;
        title.Active = description.Active = false;
        if (dataList.OfType<TooltipTextData>().FirstOrDefault() is var (titleKey, descKey))
        {
            title.Say(titleKey);
            description.Say(descKey);
            title.Active = true;
            description.Active = !texts.IsTextEmptyInEnglish(descKey);
        }
    }
}
