namespace VEM.PictureBook;

/// <summary>
/// The parameters with which the picture book opens: the type Profile opens a character's profile, all others open the main screen.
/// </summary>
/// <param name="TabType">The camp that is selected when the player goes back from the profile to the list of characters.</param>
public sealed record PictureBookPresenterElementsModel(PictureBookRootSubPresenterType Type, int CharaId, eTabType TabType = eTabType.Human)
    : IPresenterElementsModel;
