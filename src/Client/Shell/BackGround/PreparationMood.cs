namespace VEM.BackGround;

/// <summary>Sets what all screens of the preparation hub share: the background, the footer button and the music.</summary>
public static class PreparationMood
{
    const string Music = "BGM_H003";

    /// <summary>Sets the background and the footer button, and starts the music unless it is already playing.</summary>
    /// <param name="scenery">The background of a screen that has its own; null for the usual one.</param>
    public static Task Enter(string? scenery = null)
    {
        FooterController.InjectData(FooterBtnType.Preparation);
        Task background = scenery is null
            ? BackGroundController.UpdateBackGround(BackGroundType.Preparation)
            : BackGroundController.UpdateBackGround(scenery);
        return Task.WhenAll(background, ScreenMusic.Play(Music));
    }
}
