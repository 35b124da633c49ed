namespace VEM.Server;

public static class Flags
{
    /// <summary>1 or 0, as the protocol writes flags.</summary>
    public static int AsFlag(this bool value) => value ? 1 : 0;
}
