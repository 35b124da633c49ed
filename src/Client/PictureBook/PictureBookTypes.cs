namespace VEM.PictureBook;

public enum PictureBookRootSubPresenterType
{
    Top = 0,
    Unit = 1,
    Equip = 2,
    History = 3,
    Profile = 4,
}

/// <summary>The tabs of the list of characters, one for each camp.</summary>
public enum eTabType
{
    Human = 0,
    Angel = 1,
    Demon = 2,
}
