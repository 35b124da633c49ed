namespace VEM.PictureBook;

/// <summary>Shows a character's profile card.</summary>
public sealed class PopupPicturebookProfilePresenter()
    : PopupPresenterBase<PopupPicturebookProfileModel, PopupPicturebookProfileView>(
        "Assets/Prefabs/Popup/PictureBook/PictureBookUnitProfileCard.prefab"
    );
