namespace VEM.Profile;

/// <summary>
/// The base of popups in which the player enters something. They have the buttons Close, No and Yes, and stay open while the caller sends
/// the input.
/// </summary>
public abstract class PopupFormModel() : PopupModel(PopupController.TopLayer, PopupButtons.CrossNoYes, autoHide: false);
