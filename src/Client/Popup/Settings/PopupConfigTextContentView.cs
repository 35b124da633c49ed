namespace VEM.Popup;

/// <summary>The tab with the settings for the text of scenarios, and a preview.</summary>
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
