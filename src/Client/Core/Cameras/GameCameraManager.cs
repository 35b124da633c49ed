/*
 * Turns the main and UI cameras on as opposites, the main one in battle and the UI one elsewhere,
 * while bgCamera stays on in both. The UI camera's size and layers are set separately, by
 * presenter.
 */
namespace VEM.Core;

/// <summary>Owns the three cameras, and enables either the battle's or those of the other screens.</summary>
[FromTemplate]
public sealed class GameCameraManager : SingletonComponent<GameCameraManager>
{
    const float ScreenSize = 400;

    public GameCamera mainCamera = null!;
    public GameCamera uiCamera = null!;
    public GameCamera bgCamera = null!;

    public GameCamera MainCamera => mainCamera;
    public GameCamera UICamera => uiCamera;
    public GameCamera BGCamera => bgCamera;

    public void Initialize() { }

    public void SettingInGameCamera() => Switch(true);

    public void SettingOutGameCamera()
    {
        Switch(false);
        uiCamera.Size = ScreenSize;
    }

    public void SettingUICameraSize(Presenter presenter)
    {
        // Compares enum values, so Battle and every presenter with a higher value count as battle;
        // renumbering a presenter can change its camera setup.
        bool isBattle = presenter >= Presenter.Battle;
        uiCamera.Size = isBattle ? 1 : ScreenSize;
        uiCamera.Layers.Clear();
        uiCamera.Layers.AddRange(isBattle ? ["UI"] : ["UI", "Default"]);
    }

    void Switch(bool inGame)
    {
        mainCamera.Enabled = inGame;
        uiCamera.Enabled = !inGame;
        bgCamera.Enabled = true;
    }
}
