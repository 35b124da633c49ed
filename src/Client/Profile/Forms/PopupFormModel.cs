namespace VEM.Profile;

/// <summary>A popup in which something is entered, with a cross, a no and a yes. It stays open while its opener sends that.</summary>
public abstract class PopupFormModel() : PopupModel(PopupController.TopLayer, PopupButtons.CrossNoYes, autoHide: false);
