namespace UI.Leaderboards;

/// <summary>One member of a board. The player's own row is golden.</summary>
public abstract class PlaceRow() : Button(memberLook)
{
    const float FadeSeconds = 0.25f, EndFadeScale = 0.5f, StartUnfadeScale = 2;
    static readonly BoxStyle memberLook = Skin.Card with { Shadow = 0 };
    static readonly BoxStyle playerLook = memberLook with { Top = 0xFFD95C, Bottom = 0xF5A01C, Lip = 0xC4680C };

    /// <summary>The parts that fade when the row changes to somebody else. The background stays.</summary>
    protected Element[] FadingParts { get; init; } = [];

    public Tween Fade() => this.Animate(FadeSeconds, t => ShowParts(1 - t, float.Lerp(1, EndFadeScale, t)));

    public Tween UnFade()
    {
        ShowParts(0, 1);
        return this.Animate(FadeSeconds, t => ShowParts(t, float.Lerp(StartUnfadeScale, 1, t)), Ease.OutCubic);
    }

    /// <summary>Prepares the row for another member, and ends all motions of the one before.</summary>
    protected void PrepareForMember(bool isPlayer)
    {
        Style = isPlayer ? playerLook : memberLook;
        this.StopTweens();
        ShowParts(1, 1);
    }

    void ShowParts(float alpha, float scale)
    {
        foreach (var part in FadingParts)
        {
            part.Alpha = alpha;
            part.Scale = new(scale);
        }
    }
}
