namespace VEM.Rewards;

/// <summary>The icon of an attribute. For equipment, it shows the part of the body or the type of weapon instead.</summary>
[FromTemplate]
public sealed class AttributeView : Component
{
    Image icon = null!;

    /// <summary>The icons of the attributes or of the equipment parts, by their number. Element 0 is never shown.</summary>
    [FromTemplate]
    Sprite[] srcs = [];

    [FromTemplate(Optional = true)]
    Image? icon2;

    [FromTemplate(Optional = true)]
    Sprite[] src2s = [];

    public void UpdateAttribute(int attribute)
    {
        Object.SetActive(attribute > 0 && Show(icon, srcs, attribute));
    }

    /// <param name="attribute">The equipment part. Part 1, the weapon, has no icon of its own.</param>
    /// <param name="attribute2">The equipment type. There is no icon for values below 1.</param>
    public void UpdateEquipAttribute(int attribute, int attribute2)
    {
        Object.SetActive(attribute > 0);
        if (attribute <= 0)
            return;
        icon.Object.SetActive(Show(icon, srcs, attribute) && attribute > 1);
        icon2?.Object.SetActive(attribute2 >= 1 && Show(icon2, src2s, attribute2));
    }

    /// <returns>Whether there is an icon for the value.</returns>
    static bool Show(Image image, Sprite[] sprites, int value)
    {
        if (value >= sprites.Length)
            return false;
        image.Sprite = sprites[value];
        return true;
    }
}
