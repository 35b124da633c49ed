namespace VEM.Story;

/// <summary>The base of the library's popups. Their first two buttons close them, and each further one starts an action.</summary>
public abstract class StoryPopupModel(int actions = 0)
    : PopupModel(
        PopupLayer.First,
        [.. PopupButtons.CrossAndClose, .. Enumerable.Range(DialogButton.Yes, actions).Select(id => new PopupButton(id, Se.Decide))],
        autoHide: true
    );
