namespace VEM.Events;

/// <summary>The boss on the main screen of a subdue event. It lands when it is shown, and attacks when it is touched.</summary>
[FromTemplate]
public sealed class SubdueBossView : Component
{
    [FromTemplate]
    public EventBossFigure Figure { get; private set; } = null!;

    CustomEventView tapBossPanel = null!;
    TimelinePlayer landing = null!;

    public Observable<CustomEventData> OnClick => tapBossPanel.OnClick;

    protected override void Awake() => tapBossPanel.Initialize(CustomeEventType.Click);

    public async Task Show(EventEnemyDataEntity boss, bool isGray)
    {
        await Figure.Show(boss, isGray);
        if (!IsDestroyed)
            landing.Play();
    }

    public Task Poke()
    {
        Figure.Lunge();
        return Figure.Answer();
    }
}
