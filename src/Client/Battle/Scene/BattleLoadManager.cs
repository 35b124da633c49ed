namespace VEM.Battle;

/// <summary>
/// The assets of a battle scene. Each is loaded once, before the fight, so that nothing has to wait for it later. All of them are released
/// with the scene. Assets that don't exist are null.
/// </summary>
public sealed class BattleLoadManager(CancellationToken scene)
{
    readonly Dictionary<string, Task<object?>> loads = [];

    public async Task<T?> Load<T>(string path)
        where T : class
    {
        if (!loads.TryGetValue(path, out Task<object?>? load))
            loads[path] = load = Hold<T>(path);
        return await load as T;
    }

    public Task LoadAll<T>(IEnumerable<string> paths)
        where T : class => Task.WhenAll(paths.Select(Load<T>));

    /// <summary>Returns an asset if it is already loaded; otherwise null.</summary>
    public T? Get<T>(string path)
        where T : class => loads.TryGetValue(path, out Task<object?>? load) && load.IsCompletedSuccessfully ? load.Result as T : null;

    /// <summary>Loads sounds in advance, so that the sound manager can play them immediately.</summary>
    public Task LoadSounds(IEnumerable<string> paths) => Task.WhenAll(paths.Select(LoadSound));

    async Task LoadSound(string path)
    {
        Dictionary<string, SoundClip?> ready = SoundManager.Instance.battleSoundData;
        if (await Load<SoundClip>(path) is { } clip && ready.TryAdd(path, clip))
            scene.Register(() => ready.Remove(path));
    }

    async Task<object?> Hold<T>(string path)
        where T : class => AssetManager.AssetExists(path) ? await AssetWrapper<T>.Hold(path, scene) : null;
}
