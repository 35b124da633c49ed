namespace VEM.Popup;

public interface IPopupMenuModel : IPopupModel
{
    string[] SeNames { get; }
}

/// <summary>A grid of buttons: the title's menu and the home's.</summary>
public sealed class PopupMenuModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupMenuModel;

public sealed class PopupMenuView : PopupViewBase
{
    /// <summary>Shows or hides a button; the others close the gap.</summary>
    public void SetButtonEnable(PopupHomeMenuModelButtons btnType, bool isEnable) => btns[(int)btnType].Object.SetActive(isEnable);

    public void SetButtonEnable(PopupTitleMenuModelButtons btnType, bool isEnable) => btns[(int)btnType].Object.SetActive(isEnable);

    /// <summary>Shows or hides a button's badge, where it has one.</summary>
    public void SetBadgeActive(PopupHomeMenuModelButtons btnType, bool isActive) => btns[(int)btnType].UpdateBadge(isActive);
}
