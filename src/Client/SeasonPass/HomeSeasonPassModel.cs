namespace VEM.SeasonPass;

/// <summary>The layouts that a season pass can have.</summary>
public enum SeasonPassType
{
    Type1 = 0,
    Type2 = 1,
}

/// <summary>The data of the season pass button on the home screen.</summary>
public class HomeSeasonPassModel : ModelBase
{
    public int SeasonPassId { get; private set; }
    public SeasonPassType SeasonPassType { get; private set; }
    public bool IsBadge { get; private set; }
    public int BadgeCount { get; private set; }

    /// <summary>Whether there is a season pass at the moment.</summary>
    public bool IsEnable { get; private set; }

    public void InjectData(HomeSeasonPassBtnEntity entity)
    {
        SeasonPassId = entity.season_pass_id;
        SeasonPassType = (SeasonPassType)(entity.layout_pattern - 1);
        IsBadge = entity.is_batch.IsSet();
        BadgeCount = entity.batch_count;
        IsEnable = entity.season_pass_id > 0;
    }
}
