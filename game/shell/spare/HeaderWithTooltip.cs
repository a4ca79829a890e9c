namespace UI;

/// <summary>A picture that heads a column; a touch gives its name.</summary>
public sealed class HeaderWithTooltip : Button, ITooltipDataHolder
{
    public HeaderWithTooltip(string icon, string localizationKey) : base(default)
    {
        TooltipDataList = new TooltipDataList(new TooltipTextData(localizationKey, "emptyDescKey"));
        this.Size(96).With(Icon(icon, 72)).Add(new TextOnClickTooltip());
    }

    public ITooltipDataList TooltipDataList { get; }
}
