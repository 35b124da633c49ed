using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The voice lines of a boss on the event's top screen, by number, each with its face.</summary>
sealed record EventBoss((int Line, int Face)[] Greetings, (int Line, int Face)[] Answers)
{
    /// <summary>The boss of a stage. The caller sets the position.</summary>
    public EventEnemyDataEntity AsEntity(EventStage stage, long hpLeft)
    {
        Enemy boss = stage.Boss;
        return new()
        {
            unit_illust_id = boss.Id,
            attr_type = (int)boss.Attribute,
            character_name = boss.Name,
            unit_name = boss.Name,
            lv = stage.Level,
            hp = (int)hpLeft,
            max_hp = (int)stage.MaxHp,
            play_voice_list = [.. Greetings.Select(Voice)],
            voice_list = [.. Answers.Select(Voice)],
        };

        EventVoiceFileDataEntity Voice((int Line, int Face) said) =>
            new() { voice_file_id = $"vo_e{boss.Id}_{said.Line:0000}", expression_id = said.Face };
    }
}
