namespace VEM.Battle;

/// <summary>
/// The timeline of a cut-in, hidden except while it plays. It alone tells when the battle goes on: a figure's own events come
/// once a frame, and a figure may be missing.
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

    /// <param name="onInterrupt">Called where the timeline says that what follows may begin.</param>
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
