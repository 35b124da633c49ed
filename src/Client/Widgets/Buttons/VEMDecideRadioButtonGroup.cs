namespace VEM.Widgets;

/// <summary>The first touch selects, a second one on the same button decides.</summary>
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
        // The pointer that came over it has just selected it: this click belongs to that.
        if (button.IsOver)
            return;
        if (radioButtons.IndexOf(button) == SelectedIndex)
            decide.OnNext(this);
        else
            OnSelected(button);
    }

    public void OnOverRadioButton(VEMRadioButton button) => OnSelected(button);
}
