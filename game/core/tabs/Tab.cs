namespace UI;

/// <summary>One of a row of tabs, with a mark while its page has something for the player. Its row keeps it up to date.</summary>
public abstract class Tab : Element
{
    static readonly BoxStyle chosenStyle = Skin.Button(Tone.Blue) with { LipHeight = 10 }, restingStyle = Skin.Chip with { Radius = 30 };

    readonly Button openBtn;
    readonly Picture? sign;
    readonly Picture lockIcon, advert;
    readonly Badge poi = new();

    protected Tab(string? icon, string? nameKey)
    {
        sign = icon == null ? null : Icon(icon, 76);
        Caption = new Text(icon == null ? Skin.Label : Skin.Small, nameKey).Wide(Full);
        this.Size(Full, icon == null ? 104 : 144).With(
            openBtn = new Button(restingStyle) { Clicked = Tap }.Fill().Pad(new(10, 6, 10, 14)).Column(align: Center).With(sign, Caption),
            lockIcon = Icon("lock", 48).At(TopRight, -6, -14).Hidden(),
            advert = Icon("ad_screen", 52).At(TopRight, -8, -16).Hidden(),
            poi);
    }

    public Text Caption { get; }

    /// <summary>Another picture, for a tab that was made with one.</summary>
    public string Art { set => sign?.Art = value; }

    /// <summary>Its page is the one that is shown.</summary>
    protected abstract bool IsCurrent { get; }
    protected virtual bool ShouldShowPoi => false;

    /// <summary>Only an advertisement is behind its mark, which is then a small screen and not red.</summary>
    protected virtual bool HasOnlyAds => false;

    /// <summary>It has a padlock and no mark, and a tap does not open it.</summary>
    protected virtual bool IsLocked => false;

    /// <summary>False: it is not in the row at all.</summary>
    protected internal virtual bool Available => true;

    protected abstract void Open();
    protected virtual void OnLockedTap() { }

    protected override void Refresh()
    {
        bool locked = lockIcon.Active = IsLocked;
        openBtn.Style = IsCurrent ? chosenStyle : restingStyle;
        Caption.Alpha = locked ? 0.5f : 1;
        sign?.Grey = locked;
        bool marked = !locked && ShouldShowPoi;
        advert.Active = marked && HasOnlyAds;
        poi.Mark = marked && !advert.Active ? "!" : null;
    }

    void Tap()
    {
        if (IsLocked)
        {
            lockIcon.Shake(14);
            OnLockedTap();
        }
        else if (!IsCurrent)
        {
            Open();
            (Parent as TabRow)?.RefreshSoon();
        }
    }
}

/// <summary>Tabs side by side, sharing the width.</summary>
public sealed class TabRow : Element
{
    readonly Tab[] tabs;

    public TabRow(params Tab[] tabs)
    {
        this.tabs = tabs;
        RefreshEvery = 0.25f;
        this.Wide(Full).Row(gap: 12).With(tabs);
    }

    protected override void Refresh()
    {
        foreach (var tab in tabs)
        {
            tab.Active = tab.Available;
            tab.RefreshSoon();
        }
    }
}
