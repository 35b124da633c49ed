namespace VEM.Popup;

/// <summary>The player's notices. The popup opens when its page has loaded.</summary>
public sealed class PopupInformationPresenter()
    : PopupPresenterBase<PopupInformationModel, PopupInformationView>("Prefab/Popup/Common/PopupInformationView")
{
    protected override async Task Setup(PopupInformationModel model, PopupInformationView news)
    {
        await news.UpdateView(model);
        await news.Setup();
    }
}
