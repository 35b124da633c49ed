namespace VEM.Assets;

/// <summary>Frees what nobody uses any more.</summary>
public static class AssetMemory
{
    public static async Task UnloadUnused()
    {
        await Clock.NextFrame();
        GC.Collect();
    }
}
