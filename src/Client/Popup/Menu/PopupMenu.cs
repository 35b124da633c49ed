namespace VEM.Popup;

public sealed class PopupMenuView : PopupViewBase
{
    /// <summary>Shows or hides a button; the others close the gap.</summary>
    public void SetButtonEnable(PopupHomeMenuModelButtons btnType, bool isEnable) => btns[(int)btnType].Object.SetActive(isEnable);

    public void SetButtonEnable(PopupTitleMenuModelButtons btnType, bool isEnable) => btns[(int)btnType].Object.SetActive(isEnable);

    /// <summary>Shows or hides a button's badge, where it has one.</summary>
    public void SetBadgeActive(PopupHomeMenuModelButtons btnType, bool isActive) => btns[(int)btnType].UpdateBadge(isActive);
}
