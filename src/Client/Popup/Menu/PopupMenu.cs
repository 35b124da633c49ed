namespace VEM.Popup;

public interface IPopupMenuModel : IPopupModel
{
    string[] SeNames { get; }
}

/// <summary>The model of a menu with a grid of buttons, such as the title's and the home screen's.</summary>
public sealed class PopupMenuModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupMenuModel;

public sealed class PopupMenuView : PopupViewBase
{
    /// <summary>Shows or hides a button. The other buttons close the gap.</summary>
    public void SetButtonEnable(PopupHomeMenuModelButtons btnType, bool isEnable) => btns[(int)btnType].Object.SetActive(isEnable);

    public void SetButtonEnable(PopupTitleMenuModelButtons btnType, bool isEnable) => btns[(int)btnType].Object.SetActive(isEnable);

    /// <summary>Shows or hides a button's badge, if it has one.</summary>
    public void SetBadgeActive(PopupHomeMenuModelButtons btnType, bool isActive) => btns[(int)btnType].UpdateBadge(isActive);
}
