namespace VEM.Team;

/// <summary>What all screens behind the footer's preparation button share.</summary>
public static class PreparationMood
{
    const string Music = "BGM_H003";

    /// <summary>Sets their background and their footer button, and starts their music unless it plays already.</summary>
    public static Task Enter()
    {
        FooterController.InjectData(FooterBtnType.Preparation);
        return Task.WhenAll(BackGroundController.UpdateBackGround(BackGroundType.Preparation), PlayMusic());
    }

    static async Task PlayMusic()
    {
        if (FooterController.GetCurrentBgmId() == Music)
            return;
        await SoundManager.Instance.PlayBgm($"{Music}_intro", $"{Music}_loop", channel: -1, fade: 0);
        FooterController.SetCurrentBgmId(Music);
    }
}
