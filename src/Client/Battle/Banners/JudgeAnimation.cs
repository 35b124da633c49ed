namespace VEM.Battle;

/// <summary>Shows the result of a battle in one word. The template has the clips that show and hide the words.</summary>
public sealed class JudgeAnimation : TimelinePlayer
{
    /// <param name="type">0 for a win; any other value for a defeat.</param>
    public Task PlayIn(int type, bool isTimeUp = false)
    {
        Clip =
            type == 0 ? "Win"
            : isTimeUp ? "TimeOver"
            : "Lose";
        return PlayToEnd();
    }

    public Task PlayOut()
    {
        Clip = Clip == "Win" ? "WinOut" : "LoseOut";
        return PlayToEnd();
    }
}
