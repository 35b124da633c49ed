namespace VEM.Battle;

/// <summary>A verdict in one word, which the end of the time may precede. Its template has a clip for each, and one to leave.</summary>
public sealed class JudgeAnimation : TimelinePlayer
{
    /// <param name="type">0 is a win.</param>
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
