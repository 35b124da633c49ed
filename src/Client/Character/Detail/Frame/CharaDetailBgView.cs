namespace VEM.Character;

/// <summary>The background of the detail screen, for scenes that have no suitable one.</summary>
[FromTemplate]
public sealed class CharaDetailBgView : Component
{
    const string Folder = "Assets/AssetBundles/Background/CharaDetail/Sprite/";

    SpriteView bg = null!;
    SceneObject effectRoot = null!;

    /// <summary>Shows the background of an affiliation. Affiliations 0 and 3 have a night sky, which glitters.</summary>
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
