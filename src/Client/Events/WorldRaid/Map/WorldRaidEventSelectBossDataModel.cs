namespace VEM.Events;

/// <summary>The data that the map of a world raid shows.</summary>
public sealed class WorldRaidEventSelectBossDataModel : EventDataModel
{
    // The values of a lap's status for which the map has animations.
    const int FirstBosses = 1;
    const int LastBoss = 2;
    const int LastBossFallen = 3;

    public WorldRaidEventItemData CostItemData { get; private set; } = new(new());
    public IReadOnlyList<WorldRaidEventBossDetailData> Bosses { get; private set; } = [];
    public int LapCount { get; private set; }
    public int LapStatus { get; private set; }

    /// <summary>The id of the animated weather; "" for a map without weather.</summary>
    public string SkeletonBgId { get; private set; } = "";

    public bool HasSequences => LapStatus is FirstBosses or LastBoss or LastBossFallen;
    public bool IsLastBossOut => LapStatus is LastBoss or LastBossFallen;

    /// <summary>Whether the last boss was unlocked, but the player hasn't seen it appear yet.</summary>
    public bool IsReleasing => IsLastBossOut && Bosses.Any(boss => boss is { IsEndBoss: true, IsFirstViewUnlock: true });

    /// <summary>
    /// Whether the last bosses of a step in the first lap were just beaten. The server can then already report the next step.
    /// </summary>
    public bool EndsStep =>
        LapCount == 1 && Bosses.All(boss => boss.IsEndBoss || boss.IsViewSubjugation) && Bosses.Any(boss => boss.IsFirstViewSubjugation);

    public void InjectData(WorldRaidEventSelectBossEntity map)
    {
        QuestId = map.quest_id;
        EventName = map.event_name;
        BgmId = map.bgm_id;
        EventStatus = (EventQuestStateType)map.event_status;
        LapCount = map.lap_count;
        LapStatus = map.lap_status;
        SkeletonBgId = map.bg_id ?? "";
        BgId = $"{map.event_id}{(IsEnded || (LapCount, LapStatus) is (2, FirstBosses) ? 0 : LapStatus)}";
        Bosses = [.. map.enemy_list.Select(record => new WorldRaidEventBossDetailData(record))];
        CostItemData = new(map.cost_item_data);
        Scenarios = [.. map.play_scenario_list.Select(record => new FirstScenarioData(record))];
        AddNewEpisodes(map.unlock_scenario_list);
    }
}
