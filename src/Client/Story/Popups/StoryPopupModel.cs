namespace VEM.Story;

/// <summary>A popup of the library. Its first two buttons close it, and each further one does something.</summary>
public abstract class StoryPopupModel(int actions = 0)
    : PopupModel(
        PopupLayer.First,
        [.. Enumerable.Range(0, 2 + actions)],
        [Se.Cancel, Se.Cancel, .. Enumerable.Repeat(Se.Decide, actions)],
        autoHide: true
    );
