namespace VEM.Widgets;

/// <summary>
/// Greys out its object with all its children. Anything that must keep its colours, such as a lock, belongs outside of the object.
/// </summary>
public sealed class ChangeColorChildren : Component, IView
{
    public void GrayOut(bool grey) => Object.GetOrAdd<CanvasGroup>().Tint = grey ? UIUtility.disabledColor : UIUtility.normalColor;
}
