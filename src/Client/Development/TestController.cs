namespace VEM.Development;

/// <summary>Plays a scenario that a writer has chosen by chapter and label.</summary>
[FromTemplate]
public sealed class TestController : TestScene
{
    CustomDropdown dropdown = null!;
    TextField inputField = null!;
    VEMToggleSwitchButton checkBox = null!;
    ButtonWrapper load = null!;

    protected override void Start()
    {
        dropdown.SetOptions(StoryDebugModel.Chapters().Prepend("").Select((chapter, i) => new DropdownOption(i, chapter)));
        checkBox.OnClick.Subscribe(_ => checkBox.SetSelected(!checkBox.IsSelected));
        load.OnClick.Subscribe(_ => OnClickLoad());
    }

    void OnClickLoad()
    {
        if (dropdown.Selected.CurrentValue == 0)
            VEMDebug.Log("チャプターが指定されていません。");
        else if (inputField.Text.Length == 0)
            VEMDebug.Log("シナリオラベルが指定されていません。");
        else
            Read(dropdown.CaptionText, inputField.Text, loadVoice: checkBox.IsSelected).Forget();
    }
}
