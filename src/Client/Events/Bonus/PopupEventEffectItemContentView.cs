namespace VEM.Events;

/// <summary>An item's picture with a short text beside it.</summary>
[FromTemplate]
public sealed class PopupEventEffectItemContentView : Component
{
    SpriteView itemIcon = null!;
    VEMTextLabel itemText = null!;

    public void Show(string iconPath, string text)
    {
        itemIcon.UpdateRender(iconPath).Forget();
        itemText.SetText(text);
    }
}
