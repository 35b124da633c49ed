namespace VEM.Tests;

/// <summary>A test with the game's managers and silent clips. It can delay the loading of a clip.</summary>
public abstract class SoundTestBase : ClientTestBase
{
    protected SoundTestBase()
    {
        AssetWrapper<SoundClip>.Loader = Clips;
        Templates.Get("Prefab/GameManager")!.Instantiate(Root);
        Host.RunUntil(() => GameManager.Instance.IsLoaded);
    }

    protected SilentClips Clips { get; } = new();
    protected static SoundManager Sound => GameManager.Instance.SoundManager;

    protected static SoundClip Silence(double seconds) => SoundClip.FromSamples(new float[(int)(seconds * 8000)], 1, 8000);
}
