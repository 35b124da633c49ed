/*
 * Asks for the ranking of one raid stage and answers with the ranked entries, the player's own
 * entry and the rewards by rank.
 */
namespace VEM.Network.Domain;

public class SoloRaidEventRankingRequest : StageIdRequest, IRequest<SoloRaidEventRankingRepository>;

public class SoloRaidEventRankingRepository : IResult
{
    public SoloRaidEventRankingResultEntity result = new();
}

public class SoloRaidEventRankingResultEntity
{
    public SoloRaidRankingEntity[] ranking_list = [];
    public SoloRaidRankingEntity my_ranking = new();
    public SoloRaidEventRankingRewardEntity[] reward_data = [];
}
