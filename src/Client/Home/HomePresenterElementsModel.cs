namespace VEM.Home;

/// <summary>The popup that a way back to the home screen opens again.</summary>
public enum HomeOpenPopupType
{
    None = 0,
    Menu = 1,
    PresentBox = 2,
}

public interface IHomePresenterElementsModel : IPresenterElementsModel
{
    HomeOpenPopupType OpenedPopupType { get; }

    /// <summary>The present box's tab.</summary>
    int TabId { get; }
}

public sealed record HomePresenterElementsModel(HomeOpenPopupType OpenedPopupType, int TabId) : IHomePresenterElementsModel;
