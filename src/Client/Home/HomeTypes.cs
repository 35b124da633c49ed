namespace VEM.Home;

/// <summary>The three positions of the home screen, between which the player swipes.</summary>
public enum HomeScreenPosition
{
    Center = 0,
    Left = 1,
    Right = 2,
    Max = 3,
}

/// <summary>The slots for characters on the home screen. The server counts them from 1.</summary>
public enum HomePictureTypes
{
    First = 0,
    Second = 1,
    Third = 2,

    /// <summary>The character who gives the player the activity reports.</summary>
    Unique = 3,
    Guest = 4,
    Max = 5,
}

/// <summary>The buttons of the home screen, in the order in which the view lists them.</summary>
public enum HomeBtnType
{
    Information = 0,
    Mission = 1,
    Present = 2,

    /// <summary>Never shown, because there is no screen for it.</summary>
    Clan = 3,
    Menu = 4,
    SpecialMission = 5,
    ComeBackMission = 6,
    Max = 7,
}
