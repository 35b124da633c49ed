namespace VEM.Network.Domain;

[Endpoint(ApiName.SoloRaidEventRanking)]
public class SoloRaidEventRankingRequest : StageIdRequest, IRequest<SoloRaidEventRankingRepository>;

[Endpoint(ApiName.SoloRaidEventRanking)]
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
