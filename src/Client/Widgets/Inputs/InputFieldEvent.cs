namespace VEM.Widgets;

/// <summary>Removes line breaks from the text field on its object, even from pasted text.</summary>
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
