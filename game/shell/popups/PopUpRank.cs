namespace UI.Hub;

/// <summary>How much of the player's patience a kind of pop-up may claim.</summary>
public enum PopUpRank
{
    /// <summary>Showing it starts or pays something: it is never held back.</summary>
    Owed,

    /// <summary>Shown while fewer than two pop-ups have opened in this visit.</summary>
    News,

    /// <summary>Shown only as the first pop-up of a visit, and as SalesPacing allows.</summary>
    Sale,
}
