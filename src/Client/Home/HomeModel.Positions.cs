namespace VEM.Home;

// The three positions of the home screen: which one is shown, and whether characters at the others have stories.
public sealed partial class HomeModel
{
    /// <summary>Moves to the next position on the left or on the right.</summary>
    /// <param name="isRight">Whether to move to the position on the right.</param>
    /// <returns>Whether the position has changed. False if there is no position on this side.</returns>
    public bool ChangeScreenPosition(bool isRight)
    {
        HomeScreenPosition next = (screenPosition.Value, isRight) switch
        {
            (HomeScreenPosition.Center, true) => HomeScreenPosition.Right,
            (HomeScreenPosition.Center, false) => HomeScreenPosition.Left,
            (HomeScreenPosition.Left, true) or (HomeScreenPosition.Right, false) => HomeScreenPosition.Center,
            var (end, _) => end,
        };
        bool isChanged = next != screenPosition.Value;
        SetScreenPosition(next);
        return isChanged;
    }

    public void SetScreenPosition(HomeScreenPosition position)
    {
        if (position != screenPosition.Value)
            BeforeScreenPosition = screenPosition.Value;
        screenPosition.Value = position;
    }

    public HomeScreenPosition GetScreenPosition() => screenPosition.Value;

    /// <summary>
    /// Returns the direction in which the content of a position moves when the player changes between two positions: 1 for right, -1 for
    /// left, and 0 if it doesn't move.
    /// </summary>
    public int GetScreenMoveDirection(HomeScreenPosition position)
    {
        if (position != screenPosition.Value && position != BeforeScreenPosition)
            return 0;
        return (screenPosition.Value, BeforeScreenPosition) switch
        {
            (HomeScreenPosition.Left, HomeScreenPosition.Center) or (HomeScreenPosition.Center, HomeScreenPosition.Right) => 1,
            (HomeScreenPosition.Right, HomeScreenPosition.Center) or (HomeScreenPosition.Center, HomeScreenPosition.Left) => -1,
            _ => 0,
        };
    }

    public HomeScreenPosition GetScreenPositionByPictureType(int type) => CharaPictures[type].Position;

    /// <summary>Returns the slots of the characters at the current position, from front to back.</summary>
    public List<int> GetActiveCharaIndices() =>
        screenPosition.Value == HomeScreenPosition.Center
            ? [(int)HomePictureTypes.First, (int)HomePictureTypes.Guest, (int)HomePictureTypes.Unique]
            : [CharaPictures.First(picture => picture.Position == screenPosition.Value).Idx];

    // These methods tell whether a character beyond the right or the left edge has a story, and whether such a story is still unread. Marks
    // at the edges show it.

    public bool GetRightAdvAnnounceIsDisplayed() => Beyond(HomeScreenPosition.Right).Any(HasScenario);

    public bool GetLeftAdvAnnounceIsDisplayed() => Beyond(HomeScreenPosition.Left).Any(HasScenario);

    public bool GetRightAdvAnnounceIsNotPlayed() => Beyond(HomeScreenPosition.Right).Any(IsNotPlayed);

    public bool GetLeftAdvAnnounceIsNotPlayed() => Beyond(HomeScreenPosition.Left).Any(IsNotPlayed);

    /// <summary>
    /// Returns whether the character in a slot has a story. An empty slot has none, even if its model still contains one.
    /// </summary>
    public static bool HasScenario(HomeCharaPictureModel picture) =>
        picture.GetIdValue() != 0 && picture.Scenario.GetScenarioValue() is not null;

    static bool IsNotPlayed(HomeCharaPictureModel picture) => HasScenario(picture) && picture.Scenario.GetIsNotPlayedValue();

    IEnumerable<HomeCharaPictureModel> Beyond(HomeScreenPosition edge)
    {
        HomeScreenPosition here = screenPosition.Value;
        if (here == edge)
            return [];
        return CharaPictures.Where(picture => here == HomeScreenPosition.Center ? picture.Position == edge : picture.Position != here);
    }
}
