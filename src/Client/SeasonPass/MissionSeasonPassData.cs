namespace VEM.SeasonPass;

/// <summary>The season pass on the mission screen.</summary>
public sealed class MissionSeasonPassData(MissionSeasonPassDataEntity entity)
{
    public int SeasonPassId => entity.season_pass_id;
    public SeasonPassType SeasonPassType => (SeasonPassType)(entity.layout_pattern - 1);
    public bool IsBatch => entity.is_batch > 0;

    /// <summary>The time left, as the server words it.</summary>
    public string LimitText => entity.limit_date_text;
}
