namespace VEM.Assets;

/// <summary>Frees what nobody uses any more. Assets that rest for their next use keep to a limit of their own.</summary>
public static class AssetMemory
{
    public static async Task UnloadUnused()
    {
        await Clock.NextFrame();
        // Beside the game: the next screen must not wait for it.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}
