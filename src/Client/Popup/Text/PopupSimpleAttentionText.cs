namespace VEM.Popup;

public sealed class PopupSimpleAttentionTextView : PopupSimpleTextView
{
    [FromTemplate]
    VEMTextLabel attentionText = null!;

    private protected override void Write(PopupTextLine line)
    {
        base.Write(line);
        attentionText.SetText(line.Attention);
    }
}
