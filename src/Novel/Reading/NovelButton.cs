namespace VEM.Novel;

/// <summary>A simple button for the engine's own parts.</summary>
public sealed class NovelButton : Component, IPointerClick, IPointerEnter, IPointerExit
{
    /// <summary>Shown while the pointer is over it.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? highlight;

    public event Action? Clicked;

    public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke();

    public void OnPointerEnter(PointerEvent pointer) => highlight?.SetActive(true);

    public void OnPointerExit(PointerEvent pointer) => highlight?.SetActive(false);
}
