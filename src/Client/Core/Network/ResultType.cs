namespace VEM.Network;

public enum ResultType
{
    Success = 0,

    /// <summary>The server has refused the call.</summary>
    Invalid = 1,
    Maintenacce = 2,

    /// <summary>There is no answer from the server, or it is unreadable.</summary>
    Error = 3,

    /// <summary>The server requires a newer version of the game.</summary>
    VersionUp = 4,

    /// <summary>There are newer assets, or a login bonus is due: the player has to return to the title.</summary>
    AssetUpdate = 5,
}
