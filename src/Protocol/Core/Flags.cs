namespace VEM.Network.Domain;

/// <summary>The protocol's flags, which are numbers.</summary>
public static class Flags
{
    /// <summary>Returns 1 for true, and 0 for false.</summary>
    public static int AsFlag(this bool value) => value ? 1 : 0;

    /// <summary>
    /// Whether a flag has any value above 0. For some flags, only 1 counts, and a server may send other values: compare those with 1.
    /// </summary>
    public static bool IsSet(this int flag) => flag > 0;
}
