namespace VEM.Team;

/// <summary>What all screens behind the footer's preparation button share.</summary>
public static class PreparationMood
{
    const string Music = "BGM_H003";

    /// <summary>Sets their background and their footer button, and starts their music unless it plays already.</summary>
    /// <param name="scenery">The background of a place that has one of its own.</param>
    public static Task Enter(string? scenery = null)
    {
        FooterController.InjectData(FooterBtnType.Preparation);
        Task background = scenery is null
            ? BackGroundController.UpdateBackGround(BackGroundType.Preparation)
            : BackGroundController.UpdateBackGround(scenery);
        return Task.WhenAll(background, ScreenMusic.Play(Music));
    }
}
