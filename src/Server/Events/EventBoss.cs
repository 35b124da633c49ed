using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>How the bosses of a kind of event speak on its top: voices by their numbers, each with its face.</summary>
sealed record EventBoss((int Line, int Face)[] Greetings, (int Line, int Face)[] Answers)
{
    /// <summary>A stage's boss; its kind says where it stands.</summary>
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
