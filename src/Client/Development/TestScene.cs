namespace VEM.Development;

/// <summary>A development scene. It covers the game until it is closed.</summary>
[FromTemplate]
public abstract class TestScene : Component
{
    ButtonWrapper close = null!;

    public event Action? Closed;

    protected override void Awake() =>
        close.OnClick.Subscribe(_ =>
        {
            Object.Destroy();
            Closed?.Invoke();
        });

    /// <summary>Plays a scenario, and hides this scene until it has ended or has failed to start.</summary>
    protected async Task Read(string chapter, string label, bool loadVoice = true)
    {
        Object.SetActive(false);
        await AdventureController.Preview(chapter, label, loadVoice);
        await LoadingController.Hide();
        Object.SetActive(true);
    }

    /// <summary>Returns the names of the downloadable assets in a folder, without the folder's path and without the ending.</summary>
    internal static string[] NamesIn(string folder, string ending) =>
        [
            .. Catalogue
                .Main!.Locate("preload")
                .Select(asset => asset.Key)
                .Where(key => key.StartsWith(folder) && key.EndsWith(ending))
                .Select(key => key[folder.Length..^ending.Length])
                .Order(StringComparer.Ordinal),
        ];
}
