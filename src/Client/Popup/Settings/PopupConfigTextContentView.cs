namespace VEM.Popup;

/// <summary>How scenarios show their text, with a sample of it.</summary>
[FromTemplate]
public sealed class PopupConfigTextContentView : PopupConfigContentView
{
    PopupConfigTextSample sample = null!;

    public override void SetListValue(IReadOnlyList<int> values)
    {
        base.SetListValue(values);
        ShowSample(values);
    }

    public void ShowSample(IReadOnlyList<int> values) => sample.SetValues(values);
}
