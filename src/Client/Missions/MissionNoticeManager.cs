namespace VEM.Missions;

/// <summary>
/// Shows a banner for each mission in which the player has made progress. The server can report progress in any of its answers, so a banner
/// can appear on every screen.
/// </summary>
[FromTemplate]
public sealed class MissionNoticeManager : SingletonComponent<MissionNoticeManager>
{
    /// <summary>
    /// The pause before the first banner, in milliseconds. Meanwhile, the screen can show the result of what the player did.
    /// </summary>
    const int Pause = 1000;

    readonly List<MissionProgressDataEntity> missions = [];
    readonly List<Func<bool>> holds = [];
    readonly Subject<Unit> onAchieved = new();

    MissionNoticeView view = null!;

    /// <summary>Whether banners are being shown, or are waiting to be shown.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Raised when the server reports that a mission has been achieved. Its banner may be shown later.</summary>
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
    /// Adds the missions that the server has reported to the waiting banners. If a mission is already waiting, its progress is updated, so
    /// that its banner isn't out of date.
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

    /// <summary>Starts to show the waiting banners, if they aren't being shown already.</summary>
    public void Show()
    {
        if (!IsPlaying && missions.Count > 0)
            ShowAll().Forget();
    }

    /// <summary>
    /// Keeps the banners waiting as long as the function returns true. Use it if they would reveal something that the screen hasn't shown
    /// yet.
    /// </summary>
    public void HoldBackWhile(Func<bool> isSecret, CancellationToken screen)
    {
        holds.Add(isSecret);
        screen.Register(() => holds.Remove(isSecret));
    }

    /// <summary>Keeps the banners waiting until the result is disposed of. Use it while something is shown that they would cover.</summary>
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
