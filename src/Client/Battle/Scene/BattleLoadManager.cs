namespace VEM.Battle;

/// <summary>
/// The assets of a battle scene. Each is loaded once, before the fight, so that nothing waits or stutters in it; all are given back
/// with the scene. What the catalogue lacks reads as none.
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

    /// <summary>What has been loaded before.</summary>
    public T? Get<T>(string path)
        where T : class => loads.TryGetValue(path, out Task<object?>? load) && load.IsCompletedSuccessfully ? load.Result as T : null;

    /// <summary>Has sounds ready, so that the sound manager plays them in the frame in which they are asked for.</summary>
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
