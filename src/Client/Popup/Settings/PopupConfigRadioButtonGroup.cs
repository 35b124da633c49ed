namespace VEM.Popup;

/// <summary>A setting with a few choices. Its value is the index of the chosen one.</summary>
[FromTemplate]
public sealed class PopupConfigRadioButtonGroup : PopupConfigRow
{
    VEMRadioButtonGroup RadioGroup = null!;

    protected override void Awake() => RadioGroup.OnSelectedChanged.Subscribe(group => TellChange(group.SelectedIndex));

    public override void Initialize(Setting setting)
    {
        base.Initialize(setting);
        RadioGroup.CreatObjects([.. setting.Choices.Select((choice, i) => new VEMRadioButtonData(i, choice))]);
    }

    public override void SetStartValue(int value) => RadioGroup.UpdateSelected(value);
}
