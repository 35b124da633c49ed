namespace VEM.Quest;

/// <summary>One tower's floors, highest first, and the one at which the player stands.</summary>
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

    /// <summary>The upper floors are open, and the player has yet to see it happen.</summary>
    public bool UpperFloorOpenEvent { get; set; }

    public int TowerTopNum => floors.Length;

    /// <summary>Upper floors lie in the clouds until their release is shown.</summary>
    public int CloudLine => UpperFloorOpenEvent ? floors.Count(floor => !FinisQuestSubListItemModel.IsUpper(floor)) : TowerTopNum;

    public FinisQuestStageListEntity Current => Floor(CurrentFloorNum);

    /// <summary>The floor that is open and not cleared, or else the highest.</summary>
    public int ChallengeFloor => (floors.FirstOrDefault(floor => floor is { is_unlock: > 0, is_clear: 0 }) ?? floors[0]).stage_no;

    /// <summary>In an attribute tower only the challenge floor can be fought; from the others the button leads there.</summary>
    public bool StartLeadsAway => !FinisGateType.HasRanks() && CurrentFloorNum != ChallengeFloor;

    public bool CanPressStart => FinisGateType.HasRanks() ? Current.is_unlock > 0 : StartLeadsAway || Current.is_clear == 0;

    public TowerLook Look =>
        new(FinisGateType, FinisGateType != eFinisGateType.Extra ? "" : Answer.bg_id + (hasUpperFloors && !UpperFloorOpenEvent ? "2" : ""));

    public string ExtraLimit =>
        $"{Answer.event_period_data?.start_date.Split(' ')[0]}～{Answer.event_period_data?.end_date}まで".Replace('-', '/');

    /// <summary>Who may climb an attribute tower.</summary>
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
        UpperFloorOpenEvent = hasUpperFloors && answer.is_release_strength_floor > 0;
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

    /// <summary>Where the list opens: at the floor that was just fought, or above it after its first clear.</summary>
    /// <param name="wasCleared">The stage was cleared before the player set out.</param>
    public int GetFirstFloor(int stageId, bool wasCleared)
    {
        int highest = (floors.FirstOrDefault(floor => floor.is_unlock > 0) ?? floors[^1]).stage_no;
        int first = floors.FirstOrDefault(floor => floor.stage_id == stageId) switch
        {
            { } fought when wasCleared || fought.is_clear == 0 => fought.stage_no,
            null when highest == TowerTopNum && Floor(highest).is_clear > 0 => SearchUnacquiredFloor() ?? highest,
            _ => highest,
        };
        return UpperFloorOpenEvent ? Math.Max(1, first - 1) : first;
    }

    /// <summary>The lowest cleared floor that has a rank left to earn.</summary>
    int? SearchUnacquiredFloor() =>
        FinisGateType.HasRanks() ? floors.LastOrDefault(floor => floor.highest_rank is not (0 or BestRank))?.stage_no : null;
}
