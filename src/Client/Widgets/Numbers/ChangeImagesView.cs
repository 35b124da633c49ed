/*
 * Toggles the images' objects so that just the one at the given index is active.
 */
namespace VEM.Widgets;

/// <summary>Shows one of several images.</summary>
[FromTemplate]
public sealed class ChangeImagesView : Component
{
    Image[] images = [];

    public void ChangeImages(int index)
    {
        // An index outside the array, such as -1, hides them all.
        for (int i = 0; i < images.Length; i++)
            images[i].Object.SetActive(i == index);
    }
}
