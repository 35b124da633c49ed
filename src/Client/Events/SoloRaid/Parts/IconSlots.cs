namespace VEM.Events;

/// <summary>
/// A few icons side by side in a row of a list. Unlike a <see cref="StageIconRow"/> it doesn't scroll, so that dragging scrolls the list.
/// </summary>
[FromTemplate]
public sealed class IconSlots : Component
{
    List<CommonIconView> icons = [];

    /// <param name="onTap">Called with the position of a tapped icon.</param>
    public void Initialize(Action<int> onTap)
    {
        foreach (var (place, icon) in icons.Index())
        {
            icon.Initialize(CustomeEventType.Click);
            icon.OnClick.Subscribe(_ => onTap(place));
        }
    }

    public void Show<T>(T[] things, Func<CommonIconView, T, int, Task> fill)
    {
        foreach (var (place, icon) in icons.Index())
        {
            icon.Object.SetActive(place < things.Length);
            if (place < things.Length)
                fill(icon, things[place], place).Forget();
        }
    }
}
