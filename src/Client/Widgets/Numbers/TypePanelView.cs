namespace VEM.Widgets;

/// <summary>A plate with the name of a type, in the type's colour.</summary>
[FromTemplate]
public sealed class TypePanelView : Component
{
    Graphic TypePanel = null!;
    VEMTextLabel TypeText = null!;

    [FromTemplate]
    SKColor[] TypeColorList = [];

    [FromTemplate]
    string[] TypeTextList = [];

    /// <summary>Shows a type. If the lists don't contain it, the plate is hidden.</summary>
    public void SetType(int type)
    {
        bool isThere = type >= 0 && type < TypeColorList.Length && type < TypeTextList.Length;
        Object.SetActive(isThere);
        if (!isThere)
            return;
        TypePanel.Color = TypeColorList[type];
        TypeText.SetText(TypeTextList[type]);
    }
}
