namespace VEM.Quest;

/// <summary>The floors of a tower, from the highest down, and the one that the player is looking at.</summary>
public sealed class FinisQuestListModel : ModelBase
{
    const int WithUpperFloors = 2;
    const int TotalScoreTrack = 1;
    const int BestRank = 103;

    FinisQuestStageListEntity[] floors = [];
    bool hasUpperFloors;

    public FinisQuestStageListResultEntity Answer { get; private set; } = new();
    public eFinisGateType FinisGateType { get; private set; }
    public int CurrentFloorNum { get; set; }

    /// <summary>Whether the upper floors were unlocked, but the player hasn't seen the animation for it yet.</summary>
    public bool UpperFloorOpenEvent { get; set; }

    public int TowerTopNum => floors.Length;

    /// <summary>
    /// The highest floor below the clouds. The clouds hide the upper floors until the player has seen the animation that unlocks them.
    /// </summary>
    public int CloudLine => UpperFloorOpenEvent ? floors.Count(floor => !FinisQuestSubListItemModel.IsUpper(floor)) : TowerTopNum;

    public FinisQuestStageListEntity Current => Floor(CurrentFloorNum);

    /// <summary>The number of the floor that is unlocked but not cleared, or else of the highest floor.</summary>
    public int ChallengeFloor => (floors.FirstOrDefault(floor => floor is { is_unlock: > 0, is_clear: 0 }) ?? floors[0]).stage_no;

    /// <summary>
    /// Whether the start button only scrolls to <see cref="ChallengeFloor"/>, because no other floor of an attribute tower can be fought.
    /// </summary>
    public bool StartLeadsAway => !FinisGateType.HasRanks() && CurrentFloorNum != ChallengeFloor;

    public bool CanPressStart => FinisGateType.HasRanks() ? Current.is_unlock.IsSet() : StartLeadsAway || Current.is_clear == 0;

    public TowerLook Look =>
        new(FinisGateType, FinisGateType != eFinisGateType.Extra ? "" : Answer.bg_id + (hasUpperFloors && !UpperFloorOpenEvent ? "2" : ""));

    public string ExtraLimit =>
        $"{Answer.event_period_data?.start_date.Split(' ')[0]}～{Answer.event_period_data?.end_date}まで".Replace('-', '/');

    /// <summary>The text that says which characters can fight in an attribute tower.</summary>
    public string Entrants => $"{UnitFilterChoices.Attributes[FinisGateType - eFinisGateType.Flame].Label}属性の仲間だけが出撃できます";

    public FinisQuestStageAchievedListEntity? NextReward =>
        Answer.reward_list?.FirstOrDefault(track => track.achieved_reward_type == TotalScoreTrack) is { } score
            ? score.achieved_list.FirstOrDefault(step => step.need_value > score.achieved_value)
            : null;

    public void InjectData(FinisQuestStageListResultEntity answer, eFinisGateType tower)
    {
        (Answer, FinisGateType) = (answer, tower);
        bool canGrow = answer.event_pattern == WithUpperFloors;
        hasUpperFloors = canGrow && answer.stage_list.LastOrDefault(FinisQuestSubListItemModel.IsUpper) is { is_unlock: > 0 };
        UpperFloorOpenEvent = hasUpperFloors && answer.is_release_strength_floor.IsSet();
        floors = [.. answer.stage_list.Where(floor => !canGrow || hasUpperFloors || !FinisQuestSubListItemModel.IsUpper(floor))];
    }

    public FinisQuestStageListEntity Floor(int number) => floors.First(floor => floor.stage_no == number);

    public ListModel Rows()
    {
        TowerLook look = Look;
        return ListModel.OfClickable(
            floors.Select(floor => new FinisQuestSubListItemModel(floor, look, isVeiled: floor.stage_no > CloudLine))
        );
    }

    /// <summary>
    /// Returns the number of the floor at which the list opens. It depends on the last battle, and on what the player has already reached.
    /// </summary>
    /// <param name="wasCleared">Whether the floor was already cleared before the last battle.</param>
    public int GetFirstFloor(int stageId, bool wasCleared)
    {
        int highest = (floors.FirstOrDefault(floor => floor.is_unlock.IsSet()) ?? floors[^1]).stage_no;
        int first = highest;
        FinisQuestStageListEntity? fought = floors.FirstOrDefault(floor => floor.stage_id == stageId);
        if (fought is null)
        {
            bool isTowerDone = highest == TowerTopNum && Floor(highest).is_clear.IsSet();
            if (isTowerDone)
                first = SearchUnacquiredFloor() ?? highest;
        }
        else if (wasCleared || fought.is_clear == 0)
            first = fought.stage_no;
        return UpperFloorOpenEvent ? Math.Max(1, first - 1) : first;
    }

    /// <summary>Returns the lowest cleared floor without the best rank; null for none.</summary>
    int? SearchUnacquiredFloor() =>
        FinisGateType.HasRanks() ? floors.LastOrDefault(floor => floor.highest_rank is not (0 or BestRank))?.stage_no : null;
}
