namespace VEM.Network.Domain;

public class PopuplarityVoteExecRequest : IRequest<PopuplarityVoteExecRepository>
{
    public int character_id;
    public int vote_count;
}

public class PopuplarityVoteExecRepository : IResult
{
    public PopuplarityVoteExecEntity result = new();
}

/// <summary>The new state of the vote, and the rewards for the new votes.</summary>
public class PopuplarityVoteExecEntity : PopuplarityTopEntity
{
    public PopuplarityRewardEntity[] get_reward_data_list = [];
}
