namespace VEM.Events;

/// <summary>An item's picture with a short text beside it.</summary>
public sealed class PopupEventEffectItemContentView : Component
{
    [FromTemplate]
    SpriteView itemIcon = null!;

    [FromTemplate]
    VEMTextLabel itemText = null!;

    public void Show(string iconPath, string text)
    {
        itemIcon.UpdateRender(iconPath).Forget();
        itemText.SetText(text);
    }
}
