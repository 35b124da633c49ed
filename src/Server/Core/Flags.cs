namespace VEM.Server;

public static class Flags
{
    /// <summary>Yes and no as the wire says them.</summary>
    public static int AsFlag(this bool value) => value ? 1 : 0;
}
