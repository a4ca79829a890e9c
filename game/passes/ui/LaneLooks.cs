namespace UI.BattlePass;

/// <summary>The ticket, the name and the colours of each lane, the same in every window of every pass.</summary>
public static class LaneLooks
{
    static readonly (string Icon, string NameKey, uint Top, uint Bottom, uint Lip)[] looks =
    [
        ("ticket_free", "pass_lane_Free", 0x5FB8F0, 0x3A86DA, 0x245CA8),
        ("ticket_paid", "pass_lane_BattlePass", 0xFFC94A, 0xF0941E, 0xB0620C),
        ("ticket_super", "pass_lane_SuperBattlePass", 0xC486FA, 0x8A48DC, 0x5A2A9E),
    ];

    public static string Ticket(this BattlePassType lane) => looks[(int)lane].Icon;
    public static string NameKey(this BattlePassType lane) => looks[(int)lane].NameKey;

    public static BoxStyle CardStyle(this BattlePassType lane)
    {
        var look = looks[(int)lane];
        return Skin.Card with { Top = look.Top, Bottom = look.Bottom, Lip = look.Lip };
    }

    /// <summary>One row's piece of the lane: bright as far as the player has come.</summary>
    public static BoxStyle Stripe(this BattlePassType lane, bool lit)
    {
        uint color = Skin.Mix(Skin.Well.Top, looks[(int)lane].Bottom, lit ? 0.8f : 0.18f);
        return new(color, color, 0, 0, 20);
    }
}
