namespace VEM.Home;

/// <summary>The popup that is opened again when the player returns to the home screen.</summary>
public enum HomeOpenPopupType
{
    None = 0,
    Menu = 1,
    PresentBox = 2,
}

public interface IHomePresenterElementsModel : IPresenterElementsModel
{
    HomeOpenPopupType OpenedPopupType { get; }

    /// <summary>The selected tab of the present box.</summary>
    int TabId { get; }
}

public sealed record HomePresenterElementsModel(HomeOpenPopupType OpenedPopupType, int TabId) : IHomePresenterElementsModel;
