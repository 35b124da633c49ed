/*
 * Gives the guide's popup its own type, with no behaviour beyond its base.
 */
namespace VEM.Title;

public sealed class PopupSubTutorialPresenter : PopupPresenterBase;
