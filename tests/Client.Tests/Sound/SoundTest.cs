namespace VEM.Tests;

/// <summary>A test with the game's managers, settings of its own, and silent clips that load when the test lets them.</summary>
public abstract class SoundTest : ClientTest
{
    readonly string folder = Directory.CreateTempSubdirectory("pelloran").FullName;
    readonly PreferenceStore? settingsBefore = PreferenceStore.Main;
    readonly AssetWrapper<SoundClip>.ILoader loaderBefore = AssetWrapper<SoundClip>.Loader;

    protected SoundTest()
    {
        PreferenceStore.Main = new PreferenceStore(SettingsFile);
        AssetWrapper<SoundClip>.Loader = Clips;
        Templates.Get("Prefab/GameManager")!.Instantiate(Root);
        Host.RunUntil(() => GameManager.Instance.IsLoaded);
    }

    protected string SettingsFile => Path.Combine(folder, "settings.json");
    protected SilentClips Clips { get; } = new();
    protected static SoundManager Sound => GameManager.Instance.SoundManager;

    public override void Dispose()
    {
        AssetWrapper<SoundClip>.Loader = loaderBefore;
        PreferenceStore.Main = settingsBefore;
        Directory.Delete(folder, true);
        base.Dispose();
    }

    protected static SoundClip Silence(double seconds) => SoundClip.FromSamples(new float[(int)(seconds * 8000)], 1, 8000);

    protected static void Set(SaveManager.Key key, int value) => PopupConfigUtility.SetConfigValue(key, value);
}
