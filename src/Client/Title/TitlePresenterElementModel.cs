namespace VEM.Title;

public interface ITitlePresenterElementModel : IPresenterElementsModel
{
    Presenter PrePresenter { get; }
    bool IsAgree { get; }
    bool IsDirectlyLoadPopup { get; }
}

/// <summary>How the player comes to the title.</summary>
/// <param name="PrePresenter">The screen before.</param>
/// <param name="IsAgree">Whether the player has accepted the terms of use.</param>
/// <param name="IsDirectlyLoadPopup">Goes on at once, without waiting for a tap.</param>
public sealed record TitlePresenterElementModel(Presenter PrePresenter, bool IsAgree, bool IsDirectlyLoadPopup)
    : ITitlePresenterElementModel;
