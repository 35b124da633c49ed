namespace VEM.Quest;

/// <summary>The short film in which small figures dash through a skipped stage. Its sounds lie on its timeline, so they end with it.</summary>
public sealed class SkipDirection : TimelinePlayer
{
    public void PlaySound(string cue) => GameUtility.PlaySe(cue);
}
