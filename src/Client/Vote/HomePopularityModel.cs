namespace VEM.Vote;

/// <summary>The state of the popularity vote, as the home screen needs it.</summary>
public sealed class HomePopularityModel
{
    /// <summary>
    /// The phase of the vote. It decides what a tap on the vote's icon opens. The icon changes by itself when its countdown ends.
    /// </summary>
    public HomePopuplarityIconPhase Phase { get; set; }
    public bool IsNotice { get; private set; }
    public string Limit { get; private set; } = "";

    public void InjectData(HomePopuplarityVoteDataEntity data)
    {
        Phase = (HomePopuplarityIconPhase)data.status;
        IsNotice = data.notice_flg.IsSet();
        Limit = data.limit_text;
    }
}
