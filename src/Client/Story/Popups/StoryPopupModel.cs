namespace VEM.Story;

/// <summary>A popup of the library. Its first two buttons close it, and each further one does something.</summary>
public abstract class StoryPopupModel(int actions = 0)
    : PopupModel(
        PopupLayer.First,
        [.. PopupButtons.CrossAndClose, .. Enumerable.Range(DialogButton.Yes, actions).Select(id => new PopupButton(id, Se.Decide))],
        autoHide: true
    );
