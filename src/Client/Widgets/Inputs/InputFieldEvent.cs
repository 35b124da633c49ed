namespace VEM.Widgets;

/// <summary>Keeps the text field on its object to one line, whatever is pasted into it.</summary>
public sealed class InputFieldEvent : Component
{
    TextField? field;

    protected override void Awake()
    {
        field = Object.Get<TextField>();
        field?.OnChange.Subscribe(_ => OnValueChanged());
    }

    public void OnValueChanged()
    {
        if (field is not null)
            field.Text = field.Text.Replace("\r", "").Replace("\n", "");
    }
}
