namespace VEM.Missions;

/// <summary>
/// Tells of progress in missions, whatever screen is open: each answer of the server may bring some. One banner follows the other.
/// </summary>
[FromTemplate]
public sealed class MissionNoticeManager : SingletonComponent<MissionNoticeManager>
{
    /// <summary>Milliseconds from an answer to its first banner, so that the screen can show first what the player did.</summary>
    const int Pause = 1000;

    readonly List<MissionProgressDataEntity> missions = [];
    readonly List<Func<bool>> holds = [];
    readonly Subject<Unit> onAchieved = new();

    MissionNoticeView view = null!;

    /// <summary>Whether banners are shown or waited for.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>An answer has told of a mission that is achieved now, whose banner may still be waiting.</summary>
    public Observable<Unit> OnAchieved => onAchieved;

    public bool Initialize()
    {
        view.Hide();
        return true;
    }

    protected override void OnEnable() => RepositoryClient.Answered += Announce;

    protected override void OnDisable() => RepositoryClient.Answered -= Announce;

    void Announce(CommonRepository envelope)
    {
        InjectData(envelope.mission_data);
        Show();
    }

    /// <summary>
    /// Queues what an answer tells; while banners are shown they come after those. A mission that is still waiting keeps its place and
    /// is told as it stands by then: after a row of battles, old counts would be wrong.
    /// </summary>
    public void InjectData(MissionProgressDataEntity[]? entries)
    {
        foreach (MissionProgressDataEntity entry in entries ?? [])
        {
            int waiting = missions.FindIndex(mission => mission.title == entry.title);
            if (waiting < 0)
                missions.Add(entry);
            else
                missions[waiting] = entry;
        }
        if (entries?.Any(entry => entry.now_progress >= entry.max_progress) == true)
            onAchieved.OnNext(Unit.Default);
    }

    /// <summary>Begins to show what is queued, unless that is under way.</summary>
    public void Show()
    {
        if (!IsPlaying && missions.Count > 0)
            ShowAll().Forget();
    }

    /// <summary>Lets banners wait while a screen has yet to reveal what they would give away.</summary>
    public void HoldBackWhile(Func<bool> isSecret, CancellationToken screen)
    {
        holds.Add(isSecret);
        screen.Register(() => holds.Remove(isSecret));
    }

    /// <summary>Lets banners wait until a show is over that they would cover.</summary>
    public IDisposable HoldBack()
    {
        Func<bool> always = () => true;
        holds.Add(always);
        return Disposable.Create(() => holds.Remove(always));
    }

    async Task ShowAll()
    {
        IsPlaying = true;
        await Clock.Delay(Pause, Gone);
        while (missions.Count > 0)
        {
            while (holds.Exists(hold => hold()))
                await Clock.NextFrame(Gone);
            MissionProgressDataEntity mission = missions[0];
            missions.RemoveAt(0);
            await view.Show(mission);
        }
        IsPlaying = false;
    }
}
