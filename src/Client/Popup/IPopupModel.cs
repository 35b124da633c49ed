namespace VEM.Popup;

/// <summary>The data of a popup. It is disposed of with the popup.</summary>
public interface IPopupModel : IModel, IDisposable
{
    PopupLayer Layer { get; }

    /// <summary>The id of each button of the view, by position.</summary>
    int[] ButtonIds { get; }

    /// <summary>Whether the popup closes before its caller gets the answer.</summary>
    bool AutoHide { get; }
}
