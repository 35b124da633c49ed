namespace VEM.Home;

// The three places: which one is shown, and what there is to see beside it.
public sealed partial class HomeModel
{
    /// <summary>Goes one place on.</summary>
    /// <param name="isRight">Whether the player drags the place on the right into view.</param>
    /// <returns>False at the end, where nothing changes.</returns>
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
    /// How what stands at a place moves in the last change: 1 to the right, -1 to the left, 0 when it takes no part or when the
    /// places change at once.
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

    /// <summary>Who stands at the present place, from front to back.</summary>
    public List<int> GetActiveCharaIndices() =>
        screenPosition.Value == HomeScreenPosition.Center
            ? [(int)HomePictureTypes.First, (int)HomePictureTypes.Guest, (int)HomePictureTypes.Unique]
            : [CharaPictures.First(picture => picture.Position == screenPosition.Value).Idx];

    // The marks at the edges: beyond them someone has a story to tell.

    public bool GetRightAdvAnnounceIsDisplayed() => Beyond(HomeScreenPosition.Right).Any(HasScenario);

    public bool GetLeftAdvAnnounceIsDisplayed() => Beyond(HomeScreenPosition.Left).Any(HasScenario);

    public bool GetRightAdvAnnounceIsNotPlayed() => Beyond(HomeScreenPosition.Right).Any(IsNotPlayed);

    public bool GetLeftAdvAnnounceIsNotPlayed() => Beyond(HomeScreenPosition.Left).Any(IsNotPlayed);

    /// <summary>A slot in which nobody stands has no story, whatever its model says.</summary>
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
