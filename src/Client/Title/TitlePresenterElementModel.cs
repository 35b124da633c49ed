namespace VEM.Title;

public interface ITitlePresenterElementModel : IPresenterElementsModel
{
    Presenter PrePresenter { get; }
    bool IsAgree { get; }
    bool IsDirectlyLoadPopup { get; }
}

/// <summary>The parameters with which the title screen is opened.</summary>
/// <param name="PrePresenter">The previous screen.</param>
/// <param name="IsAgree">Whether the player has accepted the terms of use.</param>
/// <param name="IsDirectlyLoadPopup">Whether the game starts immediately, without waiting for a tap.</param>
public sealed record TitlePresenterElementModel(Presenter PrePresenter, bool IsAgree, bool IsDirectlyLoadPopup)
    : ITitlePresenterElementModel;
