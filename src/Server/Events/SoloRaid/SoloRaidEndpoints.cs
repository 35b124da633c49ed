using VEM.Network.Domain;

namespace VEM.Server;

sealed class SoloRaidEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<SubdueEventRequest, SoloRaidEventTopRepository>(ApiName.SoloRaidEventTop, (call, request) =>
            new() { result = new SoloRaidVisit(call.VisitEvent(request.quest_id, EventKind.SoloRaid)).AsTop() }
        );
        table.On<SoloRaidStageUnlockRequestEntity, SoloRaidStageUnlockRepository>(ApiName.SoloRaidEventStageUnlock, Release);
        table.On<SoloRaidEventStageRetireRequest, SoloRaidEventTopRepository>(ApiName.SoloRaidEventStageRetire, Retire);
        table.On<SoloRaidStageDetailRequestEntity, SoloRaidStageDetailRepository>(ApiName.SoloRaidEventStageDetail, Detail);
        table.On<SoloRaidEventRankingRequest, SoloRaidEventRankingRepository>(ApiName.SoloRaidEventRanking, Ranking);
        table.On<SoloRaidTeamUpdateRequestEntity, TeamUpdateRepository>(ApiName.SoloRaidEventTeamUpdate, (call, request) =>
            new() { result = call.World.Features.All<SoloRaidFamily>().Single().SaveTeam(call, request) }
        );
    }

    static SoloRaidStageUnlockRepository Release(Call call, SoloRaidStageUnlockRequestEntity request)
    {
        var (visit, stage) = call.VisitRaid(request.stage_id);
        visit.Visit.DemandRunning();
        if (visit.Raid.IsChallenge(stage))
            throw Refusal.Notice("このステージは解放せずに挑戦できます。");
        visit.Release(stage);
        return new() { result = { challenge_count = visit.ClearsLeft } };
    }

    /// <summary>The client doesn't read the answer, so nothing that is only shown once is marked as shown.</summary>
    static SoloRaidEventTopRepository Retire(Call call, SoloRaidEventStageRetireRequest request)
    {
        var (visit, stage) = call.VisitRaid(request.stage_id);
        visit.Retire(stage);
        return new()
        {
            result =
            {
                quest_id = stage.Quest,
                max_challenge_count = SoloRaid.DailyClears,
                challenge_count = visit.ClearsLeft,
            },
        };
    }

    static SoloRaidStageDetailRepository Detail(Call call, SoloRaidStageDetailRequestEntity request)
    {
        var (visit, stage) = call.VisitRaid(request.stage_id);
        return new() { result = visit.AsDetail(stage, practised: request.wave) };
    }

    static SoloRaidEventRankingRepository Ranking(Call call, SoloRaidEventRankingRequest request)
    {
        SoloRaidRanking ranking = call.VisitRaid(request.stage_id).Visit.Ranking();
        return new()
        {
            result =
            {
                ranking_list = ranking.Rows(),
                my_ranking = ranking.OwnRow(),
                reward_data = ranking.Bands(),
            },
        };
    }
}
