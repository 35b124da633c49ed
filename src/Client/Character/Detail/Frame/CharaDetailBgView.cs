namespace VEM.Character;

/// <summary>A detail's own background, for screens that have none that suits it.</summary>
[FromTemplate]
public sealed class CharaDetailBgView : Component
{
    const string Folder = "Assets/AssetBundles/Background/CharaDetail/Sprite/";

    SpriteView bg = null!;
    SceneObject effectRoot = null!;

    /// <summary>Shows the home of an affiliation. Those that lie under the night sky glitter.</summary>
    public async Task Show(int affiliation)
    {
        await bg.UpdateRender($"{Folder}charapage_bg_{affiliation}.png", keepActive: true);
        effectRoot.SetActive(affiliation is 0 or 3);
        Object.SetActive(true);
    }

    public void Hide()
    {
        bg.UpdateToBlank();
        Object.SetActive(false);
    }
}
