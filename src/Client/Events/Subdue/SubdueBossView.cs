namespace VEM.Events;

/// <summary>The boss of a top, as large as the screen allows. It lands when it is shown, and lunges at whoever touches it.</summary>
public sealed class SubdueBossView : Component
{
    static readonly SKColor ended = new(128, 128, 128);

    [FromTemplate]
    Place bossRoot = null!;

    [FromTemplate]
    CharacterView bossSkeleton = null!;

    [FromTemplate]
    CustomEventView tapBossPanel = null!;

    [FromTemplate]
    TimelinePlayer landing = null!;

    EventSubdueEnemyData? shown;

    public Observable<CustomEventData> OnClick => tapBossPanel.OnClick;

    protected override void Awake() => tapBossPanel.Initialize(CustomeEventType.Click);

    public async Task Show(EventSubdueEnemyData boss, bool isGray)
    {
        bool isLoaded = boss.UnitIllustId == shown?.UnitIllustId;
        shown = boss;
        if (!isLoaded)
        {
            string path = LoadCharacterSkeleton.GetCharacterSkeletonPath($"{boss.UnitIllustId}", "_m1");
            await bossSkeleton.UpdateEventChara(path, EventSpeaker.UsualFace, hasWeapon: true, transformed: false, isCard: false);
        }
        if (IsDestroyed || shown != boss)
            return;
        (bossRoot.LocalPosition, bossRoot.LocalScale) = (new(boss.Position, 0), new(boss.Scale, boss.Scale, 1));
        bossSkeleton.SetColor(isGray ? ended : SKColors.White);
        bossSkeleton.UpdateFace(EventSpeaker.UsualFace);
        landing.Play();
    }

    public void Unload()
    {
        shown = null;
        bossSkeleton.Unload();
    }

    public Task Greet() => shown?.PlayTransVoice(bossSkeleton) ?? Task.CompletedTask;

    public Task Poke()
    {
        if (bossSkeleton.Chara?.RenderComp?.State is { } state)
            state.SetAnimation(0, "attack", loop: false).Complete += _ => state.SetAnimation(0, "wait", loop: true);
        return shown?.PlayTapVoice(bossSkeleton) ?? Task.CompletedTask;
    }
}
