namespace VEM.Battle;

/// <summary>
/// The timeline of a cut-in. It is hidden except while it plays. Only the timeline determines when the battle continues: a figure's own
/// events come only once per frame, and a figure can be missing.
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
