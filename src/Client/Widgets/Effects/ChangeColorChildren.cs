namespace VEM.Widgets;

/// <summary>Greys out its object with all that stands in it; what must keep its colours, such as a lock, stands outside.</summary>
public sealed class ChangeColorChildren : Component, IView
{
    public void GrayOut(bool grey) => Object.GetOrAdd<CanvasGroup>().Tint = grey ? UIUtility.disabledColor : UIUtility.normalColor;
}
