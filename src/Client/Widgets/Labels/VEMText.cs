namespace VEM.Widgets;

/// <summary>A plain text label, which can show one of the client's fixed texts.</summary>
public sealed class VEMText : Label
{
    public TextType TextType { get; set; }

    protected override void Start()
    {
        if (TextType != TextType.NONE)
            SetText(TextType);
    }

    public void SetText(TextType type) => Text = TextManager.GetText(type);
}
