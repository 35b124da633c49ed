using System.Globalization;

namespace VEM.Missions;

/// <summary>The data of a campaign, from one answer of the server.</summary>
public sealed class SpecialMissionDataModel(SpecialMissionListEntity entity)
{
    const int TransformedView = 2;

    public bool IsAllReceive => entity.is_bulk_receive.IsSet();
    public string Attention => entity.mission_note_text;
    public int CharaId => entity.unit_data.unit_id;
    public bool IsTransformed => entity.unit_data.unit_view_type == TransformedView;

    /// <summary>The index of the last unlocked tab; -1 if there is none.</summary>
    public int ReleasedDate => Array.FindLastIndex(entity.mission_tab_list, tab => tab.is_unlock.IsSet());
    public SpecialMissionCompleteRewardModel CompleteRewardModel { get; } = new(entity.complete_reward_data);
    public IReadOnlyList<NomalMissionModel> MissionModels { get; } = [.. entity.mission_tab_list.Select(NomalMissionModel.Of)];

    /// <summary>The period of the campaign; "" if it has no end.</summary>
    public string ScheduleText =>
        entity.period_data is { start_date: { Length: > 0 } start, end_date: { Length: > 0 } end }
            ? FormattableString.Invariant($"{Parse(start):yyyy/MM/dd} ～ {Parse(end):yyyy/MM/dd HH:mm:ss}まで")
            : "";

    static DateTime Parse(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime time) ? time : default;
}
