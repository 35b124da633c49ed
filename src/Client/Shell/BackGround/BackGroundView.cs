namespace VEM.BackGround;

/// <summary>The one picture behind all screens.</summary>
[FromTemplate]
public class BackGroundView : Component
{
    SpriteView background = null!;

    /// <param name="name">The picture's name among the backgrounds.</param>
    public Task UpdateBackGround(string name) =>
        UpdateBackGround_FullPath($"Assets/AssetBundles/Sprites/Bg/OutGame{GameManager.Instance.QualityFolderName}/{name}.png");

    /// <summary>The previous picture stays until the new one has loaded, or for good if that fails.</summary>
    public async Task UpdateBackGround_FullPath(string path)
    {
        await background.UpdateRender(path, keepActive: true);
        Show();
    }

    public void Show() => background.Object.SetActive(true);

    public void Hide() => background.Object.SetActive(false);
}
