namespace VEM.Popup;

/// <summary>What a popup that is only read is opened with: it lies over all others, and both its buttons close it.</summary>
public abstract class ReadingPopupModel(string closeSe = Se.Cancel)
    : PopupModel(PopupController.TopLayer, [new(0, closeSe), new(1, closeSe)], autoHide: true);
