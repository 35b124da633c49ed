namespace VEM.Home;

// The popups that greet the player, one after the other.
public sealed partial class HomePresenter
{
    /// <summary>Shows them all; with the last one the greeting is spoken and the screen begins to answer.</summary>
    Task ShowStartUpPopups(HomeDataResultEntity home, SpokenLine? greeting)
    {
        PlayStartVoice(greeting);
        return Task.CompletedTask;
    }
}
