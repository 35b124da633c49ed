namespace VEM.Missions;

/// <summary>
/// Tells of progress in missions, whatever screen is open: each answer of the server may bring some. One banner follows the other.
/// </summary>
public sealed class MissionNoticeManager : SingletonComponent<MissionNoticeManager>
{
    /// <summary>Milliseconds from an answer to its first banner, so that the screen can show first what the player did.</summary>
    const int Pause = 1000;

    readonly Queue<MissionProgressDataEntity> missions = [];

    [FromTemplate]
    MissionNoticeView view = null!;

    /// <summary>Whether banners are shown or waited for.</summary>
    public bool IsPlaying { get; private set; }

    public bool Initialize()
    {
        view.Hide();
        return true;
    }

    /// <summary>Queues what an answer tells; while banners are shown they come after those.</summary>
    public void InjectData(MissionProgressDataEntity[]? entries)
    {
        foreach (MissionProgressDataEntity entry in entries ?? [])
            missions.Enqueue(entry);
    }

    /// <summary>Begins to show what is queued, unless that is under way.</summary>
    public void Show()
    {
        if (!IsPlaying && missions.Count > 0)
            ShowAll().Forget();
    }

    async Task ShowAll()
    {
        IsPlaying = true;
        await Clock.Delay(Pause, Gone);
        while (missions.TryDequeue(out MissionProgressDataEntity? mission))
            await view.Show(mission);
        IsPlaying = false;
    }
}
