namespace VEM.Popup;

public class PopupDialogPresenter : PopupPresenterBase;
