namespace VEM.Profile;

/// <summary>Shows an icon frame, how it is earned, and whether the player has it.</summary>
public sealed class PopupIconFrameDetailPresenter()
    : PopupPresenterBase<PopupIconFrameDetailModel, PopupIconFrameDetailView>("Assets/Prefabs/Popup/Shop/PopupIconFrameDetail.prefab")
{
    protected override Task Setup(PopupIconFrameDetailModel model, PopupIconFrameDetailView view) => view.UpdateView(model);
}
