namespace VEM.Events;

/// <summary>A boss on an event's main screen, with its voices. The server sets its position and size.</summary>
[FromTemplate]
public sealed class EventBossFigure : Component
{
    static readonly SKColor ended = new(128, 128, 128);

    CharacterView bossSkeleton = null!;

    int currentIllustId;
    EventSpeaker? speaker;

    /// <summary>Shows a boss. If it is already shown, its figure isn't loaded again.</summary>
    public async Task Show(EventEnemyDataEntity boss, bool isGray)
    {
        float scale = boss.scale / 100f;
        (Place.LocalPosition, Place.LocalScale) = (new(boss.x_coordinate, boss.y_coordinate, 0), new(scale, scale, 1));
        if (boss.unit_illust_id != currentIllustId)
        {
            (currentIllustId, speaker) = (boss.unit_illust_id, new(boss.unit_illust_id, boss.play_voice_list, boss.voice_list));
            string path = LoadCharacterSkeleton.GetCharacterSkeletonPath(currentIllustId, "_m1");
            await bossSkeleton.UpdateEventChara(path, EventSpeaker.UsualFace, hasWeapon: true, transformed: false, isCard: false);
        }
        bossSkeleton.SetColor(isGray ? ended : SKColors.White);
    }

    public void Unload()
    {
        (currentIllustId, speaker) = (0, null);
        bossSkeleton.Unload();
    }

    public Task Greet() => speaker?.PlayTransVoice(bossSkeleton) ?? Task.CompletedTask;

    /// <summary>Plays a line that the boss says when it is touched.</summary>
    public Task Answer() => speaker?.PlayTapVoice(bossSkeleton) ?? Task.CompletedTask;

    public void Lunge()
    {
        if (bossSkeleton.Chara?.RenderComp?.State is { } state)
            state.SetAnimation(0, "attack", loop: false).Complete += _ => state.SetAnimation(0, "wait", loop: true);
    }
}
