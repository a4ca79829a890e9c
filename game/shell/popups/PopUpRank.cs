namespace UI.Hub;

/// <summary>How much of the player's patience a kind of pop-up may claim.</summary>
public enum PopUpRank
{
    /// <summary>Showing it starts or pays something: it is never held back.</summary>
    Owed,

    /// <summary>While fewer than two windows have opened in this visit.</summary>
    News,

    /// <summary>Only as the first window of a visit, and as SalesPacing allows.</summary>
    Sale,
}
