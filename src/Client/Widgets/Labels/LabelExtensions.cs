namespace VEM.Widgets;

public static class LabelExtensions
{
    /// <summary>Shows a text. If it is empty, the label keeps its current text.</summary>
    public static void SetOwnText(this VEMTextLabel label, string text)
    {
        if (text.Length > 0)
            label.SetText(text);
    }

    /// <summary>Shows a text. If it is empty, the label is hidden.</summary>
    public static void SetTextOrHide(this VEMTextLabel label, string? text)
    {
        label.Object.SetActive(!string.IsNullOrEmpty(text));
        if (!string.IsNullOrEmpty(text))
            label.SetText(text);
    }

    /// <summary>Shows a text. If it is empty, the label's parent is hidden, which is the plate behind the text.</summary>
    public static void SetTextWithPlate(this VEMTextLabel label, string? text)
    {
        label.Object.Parent!.SetActive(!string.IsNullOrEmpty(text));
        label.SetText(text ?? "");
    }
}
