/*
 * Builds a debug panel from a template under the stage root and, in Awake, ties its buttons to
 * debug helpers: granting units, a gacha settings popup, a music test and a switch for the
 * background music.
 */
namespace VEM.Core;

/// <summary>A small panel over the game with switches for whoever works on it.</summary>
public sealed class DebugTools : Component
{
    [FromTemplate]
    ButtonWrapper grantAll = null!;

    [FromTemplate]
    ButtonWrapper gacha = null!;

    [FromTemplate]
    ButtonWrapper music = null!;

    [FromTemplate]
    VEMToggleSwitchButton quiet = null!;

    public static void Open() => DebugTemplates.Get("Debug/DebugTools").Instantiate(GameLoop.Current.Stage.Root);

    protected override void Awake()
    {
        grantAll.OnClick.Subscribe(_ => DebugGrantAllUnit.SendGrantAllUnit().Forget());
        gacha.OnClick.Subscribe(_ => ChooseCharacters().Forget());
        music.OnClick.Subscribe(_ => SoundTest.BgmChangeTest(Gone).Forget());
        quiet.OnClick.Subscribe(_ =>
        {
            // Flip the switch first, because the next line passes on the new state, not the one
            // before the press.
            quiet.SetSelected(!quiet.IsSelected);
            DebugSound.OnChangeBgmToggle(quiet.IsSelected);
        });
    }

    static Task ChooseCharacters()
    {
        // The chosen ids only go to the log; nothing here keeps them.
        var settings = new PopupGachaTopDebugSettingModel(PopupLayer.First, [0], ["SE_2004"], true)
        {
            SelectCompleted = (isDebug, ids) => VEMDebug.Log($"Gacha: {isDebug}, {string.Join(", ", ids)}"),
        };
        return PopupController.Show<PopupGachaTopDebugSettingPresenter>(settings);
    }
}
