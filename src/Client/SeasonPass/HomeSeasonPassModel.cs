namespace VEM.SeasonPass;

/// <summary>How a season pass is laid out.</summary>
public enum SeasonPassType
{
    Type1 = 0,
    Type2 = 1,
}

/// <summary>The season pass on the home screen.</summary>
public class HomeSeasonPassModel : ModelBase
{
    public int SeasonPassId { get; private set; }
    public SeasonPassType SeasonPassType { get; private set; }
    public bool IsBadge { get; private set; }
    public int BadgeCount { get; private set; }

    /// <summary>Whether a pass is running.</summary>
    public bool IsEnable { get; private set; }

    public void InjectData(HomeSeasonPassBtnEntity entity)
    {
        SeasonPassId = entity.season_pass_id;
        SeasonPassType = (SeasonPassType)(entity.layout_pattern - 1);
        IsBadge = entity.is_batch > 0;
        BadgeCount = entity.batch_count;
        IsEnable = entity.season_pass_id > 0;
    }
}
