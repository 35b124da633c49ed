namespace VEM.Popup;

/// <summary>The buttons of the title's menu, in their order.</summary>
public enum PopupTitleMenuModelButtons
{
    Close = 0,
    CloseBtn = 1,
    Infomation = 2,
    CashClear = 3,
    Support = 4,
    AccountDelete = 5,
    Agreement = 6,
}

/// <summary>The buttons of the home screen's menu, in their order.</summary>
public enum PopupHomeMenuModelButtons
{
    Close = 0,
    CloseBtn = 1,
    Profile = 2,
    Favorite = 3,
    Item = 4,
    Friend = 5,
    Picturebook = 6,
    Datalink = 7,
    Music = 8,
    Help = 9,
    Setting = 10,
    Support = 11,
    SerialCode = 12,
    Title = 13,
    AccountDelete = 14,
    Agreement = 15,
    Trophy = 16,
}
