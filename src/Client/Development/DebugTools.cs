namespace VEM.Development;

/// <summary>A small panel above the game with tools for developers.</summary>
[FromTemplate]
public sealed class DebugTools : Component
{
    ButtonWrapper grantAll = null!;
    ButtonWrapper gacha = null!;
    ButtonWrapper music = null!;
    VEMToggleSwitchButton quiet = null!;

    /// <summary>The buttons that open test scenes. Each has the name of its scene's template.</summary>
    ButtonWrapper[] scenes = null!;

    public static void Open() => DebugTemplates.Get("Debug/DebugTools").Instantiate(GameLoop.Current.Stage.Root);

    protected override void Awake()
    {
        grantAll.OnClick.Subscribe(_ => DebugGrantAllUnit.SendGrantAllUnit().Forget());
        gacha.OnClick.Subscribe(_ => ChooseCharacters().Forget());
        music.OnClick.Subscribe(_ => SoundTest.BgmChangeTest(Gone).Forget());
        foreach (ButtonWrapper scene in scenes)
            scene.OnClick.Subscribe(_ => OpenScene(scene.Object.Name));
        quiet.OnClick.Subscribe(_ =>
        {
            quiet.SetSelected(!quiet.IsSelected);
            DebugSound.OnChangeBgmToggle(quiet.IsSelected);
        });
    }

    void OpenScene(string name)
    {
        Object.SetActive(false);
        TestScene scene = DebugTemplates.Get($"Debug/{name}").Instantiate<TestScene>(GameLoop.Current.Stage.Root)!;
        scene.Closed += () => Object.SetActive(true);
    }

    static Task ChooseCharacters()
    {
        var settings = new PopupGachaTopDebugSettingModel(PopupLayer.First, PopupButtons.Cross, autoHide: true)
        {
            SelectCompleted = (isDebug, ids) => VEMDebug.Log($"Gacha: {isDebug}, {string.Join(", ", ids)}"),
        };
        return PopupController.Show<PopupGachaTopDebugSettingPresenter>(settings);
    }
}
