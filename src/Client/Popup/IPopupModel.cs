namespace VEM.Popup;

/// <summary>What a popup is opened with; it ends with the popup.</summary>
public interface IPopupModel : IModel, IDisposable
{
    PopupLayer Layer { get; }

    /// <summary>What each button of the view answers, by the button's position.</summary>
    int[] ButtonIds { get; }

    /// <summary>Whether the popup closes by itself before its caller hears the answer.</summary>
    bool AutoHide { get; }
}
