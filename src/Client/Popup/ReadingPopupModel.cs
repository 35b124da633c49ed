namespace VEM.Popup;

/// <summary>The base model for a popup that is only read. It is above all others, and both its buttons close it.</summary>
public abstract class ReadingPopupModel(string closeSe = Se.Cancel)
    : PopupModel(PopupController.TopLayer, [new(0, closeSe), new(1, closeSe)], autoHide: true);
