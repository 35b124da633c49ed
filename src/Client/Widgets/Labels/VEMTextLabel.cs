namespace VEM.Widgets;

/// <summary>The text label of all screens. It shows a string or one of the client's fixed texts.</summary>
public class VEMTextLabel : Label
{
    /// <summary>The fixed text that is shown from the start. With <c>NONE</c> the template's text stays.</summary>
    public TextType TextType { get; set; }

    protected override void Awake()
    {
        if (TextType != TextType.NONE)
            SetText(TextType);
    }

    public void SetText(string text) => Text = text;

    public void SetText(TextType type) => Text = TextManager.GetText(type);

    public SKColor GetColor() => Color;

    public void SetColor(SKColor color) => Color = color;

    public void SetFontSize(float size) => FontSize = size;

    public FontMaterial GetFontMaterial() => new(Tint, Outline, OutlineWidth);

    public void SetFontMaterial(FontMaterial material) =>
        (Tint, Outline, OutlineWidth) = (material.Face, material.Outline, material.OutlineWidth);

    public float GetPreferredWidth() => PreferredSize.X;

    public float GetPreferredHeight() => PreferredSize.Y;

    public int GetLineCount() => LineCount;
}
