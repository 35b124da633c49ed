namespace VEM.Widgets;

/// <summary>Shows one of several images.</summary>
public sealed class ChangeImagesView : Component
{
    [FromTemplate]
    Image[] images = [];

    public void ChangeImages(int index)
    {
        for (int i = 0; i < images.Length; i++)
            images[i].Object.SetActive(i == index);
    }
}
