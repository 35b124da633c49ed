namespace VEM.Widgets;

/// <summary>A group in which the first touch selects a button, and a second touch of the same button confirms the choice.</summary>
public sealed class VEMDecideRadioButtonGroup : VEMRadioButtonGroup
{
    readonly Subject<VEMRadioButtonGroup> decide = new();

    public Observable<VEMRadioButtonGroup> OnDecide => decide;

    protected override void Listen(VEMRadioButton button)
    {
        button.Initialize(selected: false, SelectType);
        button.OnClick.Subscribe(_ => OnButtonClick(button));
        if (SelectType == SelectType.Over)
            button.OnEntered.Subscribe(_ => OnOverRadioButton(button));
    }

    public void OnButtonClick(VEMRadioButton button)
    {
        // Ignore the click if the pointer has selected this button by moving over it, and hasn't left it since.
        if (button.IsOver)
            return;
        if (radioButtons.IndexOf(button) == SelectedIndex)
            decide.OnNext(this);
        else
            OnSelected(button);
    }

    public void OnOverRadioButton(VEMRadioButton button) => OnSelected(button);
}
