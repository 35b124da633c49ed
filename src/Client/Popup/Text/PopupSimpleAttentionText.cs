namespace VEM.Popup;

[FromTemplate]
public sealed class PopupSimpleAttentionTextView : PopupSimpleTextView
{
    VEMTextLabel attentionText = null!;

    private protected override void Write(PopupTextLine line)
    {
        base.Write(line);
        attentionText.SetText(line.Attention);
    }
}

/// <summary>Does the same as <see cref="PopupSimpleTextPresenter"/>, with a second line that asks for attention.</summary>
public sealed class PopupSimpleAttentionTextPresenter : PopupSimpleTextPresenter
{
    protected override string TemplatePath => "Prefab/Popup/Common/PopupSimpleAttentionText";

    public Task Show(bool immediately, SceneObject parent, string text, string attention, float waitTime, Action onCompleted) =>
        Show(parent, new PopupTextLine(text, attention, waitTime), onCompleted);

    public void UpdateText(string text, string attention, float waitTime) => Add(new PopupTextLine(text, attention, waitTime));
}
