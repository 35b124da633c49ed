namespace VEM.Profile;

/// <summary>A popup in which something is entered, with a cross, a no and a yes. It stays open while its opener sends that.</summary>
public abstract class PopupFormModel()
    : PopupModel(
        PopupController.TopLayer,
        [DialogButton.Close, DialogButton.No, DialogButton.Yes],
        [Se.Cancel, Se.Cancel, Se.Decide],
        autoHide: false
    );
