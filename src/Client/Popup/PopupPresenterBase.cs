namespace VEM.Popup;

public abstract class PopupPresenterBase;
