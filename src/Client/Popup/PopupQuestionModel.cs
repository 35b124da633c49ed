namespace VEM.Popup;

/// <summary>
/// The base for a popup above everything that is open, with a cross, a no and a yes. It answers once, with a <see cref="DialogButton"/>.
/// </summary>
public abstract class PopupQuestionModel() : PopupModel(PopupController.TopLayer, PopupButtons.CrossNoYes, autoHide: true);
