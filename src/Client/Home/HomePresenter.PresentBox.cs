namespace VEM.Home;

// The present box.
public sealed partial class HomePresenter
{
    /// <param name="immediately">Without its motion, for a screen that is still covered.</param>
    async Task OpenPresentBoxPopup(PresentBoxListType tabType, bool immediately)
    {
        var box = new PopupPresentBoxModel(tabType, wayBack: tab => new HistoryModel(
            Presenter.Home,
            new HomePresenterElementsModel(HomeOpenPopupType.PresentBox, (int)tab)
        ));
        await Ask<PopupPresentBoxPresenter>(box, immediately);
        if (box.ReciveCount is { } waiting)
            model.Buttons[(int)HomeBtnType.Present].SetBadgeCount(waiting);
    }
}
