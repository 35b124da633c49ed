namespace VEM.Home;

/// <summary>The three places of the home screen, between which the player swipes.</summary>
public enum HomeScreenPosition
{
    Center = 0,
    Left = 1,
    Right = 2,
    Max = 3,
}

/// <summary>Who stands on the home screen. The server counts the same slots from 1.</summary>
public enum HomePictureTypes
{
    First = 0,
    Second = 1,
    Third = 2,

    /// <summary>The one who reports.</summary>
    Unique = 3,
    Guest = 4,
    Max = 5,
}

/// <summary>The buttons of the home screen, in the order of the view's list.</summary>
public enum HomeBtnType
{
    Information = 0,
    Mission = 1,
    Present = 2,

    /// <summary>Has no screen; it is never shown.</summary>
    Clan = 3,
    Menu = 4,
    SpecialMission = 5,
    ComeBackMission = 6,
    Max = 7,
}
