namespace VEM.Widgets;

public static class LabelExtensions
{
    /// <summary>Shows a text; without one that of the template stays.</summary>
    public static void SetOwnText(this VEMTextLabel label, string text)
    {
        if (text.Length > 0)
            label.SetText(text);
    }

    /// <summary>Shows a text; without one the label hides.</summary>
    public static void SetTextOrHide(this VEMTextLabel label, string? text)
    {
        label.Object.SetActive(!string.IsNullOrEmpty(text));
        if (!string.IsNullOrEmpty(text))
            label.SetText(text);
    }

    /// <summary>Shows a text; without one the plate on which the label stands hides.</summary>
    public static void SetTextWithPlate(this VEMTextLabel label, string? text)
    {
        label.Object.Parent!.SetActive(!string.IsNullOrEmpty(text));
        label.SetText(text ?? "");
    }
}
