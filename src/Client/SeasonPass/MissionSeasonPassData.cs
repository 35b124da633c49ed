namespace VEM.SeasonPass;

/// <summary>The data of the season pass button on the mission screen.</summary>
public sealed class MissionSeasonPassData(MissionSeasonPassDataEntity entity)
{
    public int SeasonPassId => entity.season_pass_id;
    public SeasonPassType SeasonPassType => (SeasonPassType)(entity.layout_pattern - 1);
    public bool IsBatch => entity.is_batch.IsSet();

    /// <summary>The time left, as a text from the server.</summary>
    public string LimitText => entity.limit_date_text;
}
