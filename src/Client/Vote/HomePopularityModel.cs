namespace VEM.Vote;

/// <summary>The popularity vote on the home screen.</summary>
public sealed class HomePopularityModel
{
    /// <summary>Decides where the vote's icon leads; the icon itself moves on when its countdown ends.</summary>
    public HomePopuplarityIconPhase Phase { get; set; }
    public bool IsNotice { get; private set; }
    public string Limit { get; private set; } = "";

    public void InjectData(HomePopuplarityVoteDataEntity data)
    {
        Phase = (HomePopuplarityIconPhase)data.status;
        IsNotice = data.notice_flg > 0;
        Limit = data.limit_text;
    }
}
