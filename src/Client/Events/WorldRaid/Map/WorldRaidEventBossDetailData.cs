namespace VEM.Events;

/// <summary>One boss on the world raid's map.</summary>
public sealed class WorldRaidEventBossDetailData(WorldRaidEventEnemyListEntity record)
{
    const int Dead = 2;

    /// <summary>A position and a size on the map.</summary>
    public sealed record Spot(Vector3 Position, float Scale);

    public int Id => record.world_raid_boss_id;
    public string Name => record.boss_name;
    public int IllustId => record.illust_id;
    public string VoiceFilePath => record.voice_file_id ?? "";
    public WorldRaidHp Hp => new(record.hp, record.max_hp);
    public bool IsEndBoss => record.boss_type == (int)WorldRaidBossType.EndBoss;
    public bool IsDead => record.boss_status == Dead;
    public bool IsUnlock => record.is_unlock.IsSet();
    public string UnlockConditionText => record.unlock_condition_text;

    /// <summary>Whether the stage that the player has unlocked is one of this boss's.</summary>
    public bool IsChallenge => record.is_challenge.IsSet();
    public bool IsBattled => record.is_battled.IsSet();
    public bool IsDrop => record.is_stage_drop_up.IsSet();
    public bool IsViewSubjugation => record.is_view_subjugation.IsSet();

    /// <summary>Whether the boss was beaten since the player last saw the map.</summary>
    public bool IsFirstViewSubjugation => record.is_first_view_subjugation.IsSet();
    public bool IsFirstViewUnlock => record.is_first_view_unlock.IsSet();
    public Spot Place => new(new(record.x_coordinate, record.y_coordinate, 0), record.scale / 100f);

    /// <summary>The position and the size after the last boss has appeared.</summary>
    public Spot After => new(new(record.x_coordinate_2, record.y_coordinate_2, 0), record.scale_2 / 100f);

    /// <summary>The rewards that were just given for the boss's defeat.</summary>
    public IEnumerable<RewardDetail> Rewards =>
        record.reward_list.Select(item => new RewardDetail(RewardType.Item, item.reward_id)
        {
            Count = item.reward_count,
            Name = item.item_name,
            Detail = item.detail,
            IllustId = item.illust_id,
            Rarity = item.rarity,
            HaveCount = item.have_count,
        });
}
