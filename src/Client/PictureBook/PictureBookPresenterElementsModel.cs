namespace VEM.PictureBook;

/// <summary>Opens the picture book on a character's page; any other type opens its top.</summary>
/// <param name="TabType">The camp that the list shows when it is reached from her page.</param>
public sealed record PictureBookPresenterElementsModel(PictureBookRootSubPresenterType Type, int CharaId, eTabType TabType = eTabType.Human)
    : IPresenterElementsModel;
