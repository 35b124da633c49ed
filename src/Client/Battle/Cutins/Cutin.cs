namespace VEM.Battle;

/// <summary>
/// A cut-in. It is only visible while it plays. The battle continues at a moment of its timeline, even if its figure is missing.
/// </summary>
public class Cutin : TimelinePlayer
{
    [FromTemplate(Optional = true)]
    Label? title;

    Action? onInterrupt;

    public string Title
    {
        set => title?.Text = value;
    }

    /// <param name="onInterrupt">Called when the timeline reaches the moment at which the battle can continue.</param>
    public async Task Show(string clip = "", float from = 0, Action? onInterrupt = null)
    {
        this.onInterrupt = onInterrupt;
        Object.SetActive(true);
        Clip = clip;
        Task end = PlayToEnd();
        if (from > 0)
            Time = from;
        await end;
        Stop();
        Object.SetActive(false);
    }

    public void Interrupt() => onInterrupt?.Invoke();

    public void PlaySe(string cue) => BattleSe.Play(cue);
}
