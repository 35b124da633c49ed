namespace VEM.Network;

public enum ResultType
{
    Success = 0,

    /// <summary>The server refused.</summary>
    Invalid = 1,
    Maintenacce = 2,

    /// <summary>No answer, or none that can be read.</summary>
    Error = 3,

    /// <summary>The server asks for a newer application.</summary>
    VersionUp = 4,

    /// <summary>There are newer assets, or a login bonus waits: the way goes through the title.</summary>
    AssetUpdate = 5,
}
