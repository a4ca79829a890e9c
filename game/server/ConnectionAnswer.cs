using IronwakeServerShared.Services;

namespace Server;

/// <summary>Which copy of the player's saves counts.</summary>
public enum SavesVerdict
{
    /// <summary>The one that is here; also when nobody answered.</summary>
    Local,

    /// <summary>The server's, which now lies here.</summary>
    Fetched,

    /// <summary>The server's, but it could not be fetched, and there is none here.</summary>
    NotFetched,

    /// <summary>The player has to choose: the server's copy was sent from another installation.</summary>
    Differs,

    /// <summary>The player has to choose: the server's copy is later than the one here.</summary>
    LocalIsBehind,
}

/// <summary>What came of connecting. Without an answer there is no account.</summary>
public sealed record ConnectionAnswer(AccountInfoResult? Account, SavesVerdict Saves);
