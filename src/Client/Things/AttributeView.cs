namespace VEM.Things;

/// <summary>The mark of an attribute, or of a piece of equipment's kind.</summary>
[FromTemplate]
public sealed class AttributeView : Component
{
    Image icon = null!;

    /// <summary>By attribute; the first is never shown.</summary>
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

    /// <param name="attribute">The part on which it is worn; 1 has no mark of its own.</param>
    /// <param name="attribute2">Its kind; none below 1.</param>
    public void UpdateEquipAttribute(int attribute, int attribute2)
    {
        Object.SetActive(attribute > 0);
        if (attribute <= 0)
            return;
        icon.Object.SetActive(Show(icon, srcs, attribute) && attribute > 1);
        icon2?.Object.SetActive(attribute2 >= 1 && Show(icon2, src2s, attribute2));
    }

    /// <returns>Whether there is a picture for the value.</returns>
    static bool Show(Image image, Sprite[] sprites, int value)
    {
        if (value >= sprites.Length)
            return false;
        image.Sprite = sprites[value];
        return true;
    }
}
