namespace VEM.BackGround;

/// <summary>The background picture of the screens outside battle.</summary>
[FromTemplate]
public class BackGroundView : Component
{
    SpriteView background = null!;

    /// <param name="name">The name of the picture in the folder of backgrounds.</param>
    public Task UpdateBackGround(string name) =>
        UpdateBackGround_FullPath($"Assets/AssetBundles/Sprites/Bg/OutGame{GameManager.Instance.QualityFolderName}/{name}.png");

    /// <summary>Shows a picture. The previous one stays until the new one has loaded, or permanently if that fails.</summary>
    public async Task UpdateBackGround_FullPath(string path)
    {
        await background.UpdateRender(path, keepActive: true);
        Show();
    }

    public void Show() => background.Object.SetActive(true);

    public void Hide() => background.Object.SetActive(false);
}
