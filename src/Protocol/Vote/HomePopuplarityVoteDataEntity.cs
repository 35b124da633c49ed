namespace VEM.Network.Domain;

/// <summary>The popularity vote's button on the home screen.</summary>
public class HomePopuplarityVoteDataEntity
{
    /// <summary>0 none, 1 open, 2 counting, 3 result.</summary>
    public int status;

    /// <summary>The remaining time, in words or as hours:minutes:seconds.</summary>
    public string limit_text = "";
    public int notice_flg;
}
