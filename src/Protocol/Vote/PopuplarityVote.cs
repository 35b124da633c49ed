namespace VEM.Network.Domain;

[Endpoint(ApiName.PopuplarityExec)]
public class PopuplarityVoteExecRequest : IRequest<PopuplarityVoteExecRepository>
{
    public int character_id;
    public int vote_count;
}

[Endpoint(ApiName.PopuplarityExec)]
public class PopuplarityVoteExecRepository : IResult
{
    public PopuplarityVoteExecEntity result = new();
}

/// <summary>The vote as it now stands, and the rewards that the new votes brought.</summary>
public class PopuplarityVoteExecEntity : PopuplarityTopEntity
{
    public PopuplarityRewardEntity[] get_reward_data_list = [];
}
