/*
 * Answers the requests about solo raids. Each handler first turns the quest or stage id of the
 * request into a visit, then lets the visit change the progress, and last builds the answer from
 * it. The records for the top and detail screens come from SoloRaidEntities, and those for the
 * ranking from SoloRaidRanking.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class SoloRaidEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<SubdueEventRequest, SoloRaidEventTopEntity>(ApiName.SoloRaidEventTop, (call, request) =>
            new SoloRaidVisit(call.VisitEvent(request.quest_id, EventKind.SoloRaid)).AsTop()
        );
        table.On<SoloRaidStageUnlockRequestEntity, SoloRaidStageUnlockResultEntity>(ApiName.SoloRaidEventStageUnlock, Release);
        table.On<SoloRaidEventStageRetireRequest, SoloRaidEventTopEntity>(ApiName.SoloRaidEventStageRetire, Retire);
        table.On<SoloRaidStageDetailRequestEntity, SoloRaidStageDetailResultEntity>(ApiName.SoloRaidEventStageDetail, Detail);
        table.On<SoloRaidEventRankingRequest, SoloRaidEventRankingResultEntity>(ApiName.SoloRaidEventRanking, Ranking);
        // Single throws unless exactly one SoloRaidFamily is registered among the features.
        table.On<SoloRaidTeamUpdateRequestEntity, TeamListItemEntity>(ApiName.SoloRaidEventTeamUpdate, (call, request) =>
            call.World.Features.All<SoloRaidFamily>().Single().SaveTeam(call, request)
        );
    }

    static SoloRaidStageUnlockResultEntity Release(Call call, SoloRaidStageUnlockRequestEntity request)
    {
        var (visit, stage) = call.VisitRaid(request.stage_id);
        // A visit also exists after the end, when it refers to the last run, so this has to be
        // checked separately.
        visit.Visit.DemandRunning();
        if (visit.Raid.IsChallenge(stage))
            throw Refusal.Notice("このステージは解放せずに挑戦できます。");
        // Must come before ClearsLeft is read, so that the answer has the count after the release.
        visit.Release(stage);
        return new() { challenge_count = visit.ClearsLeft };
    }

    /// <summary>The client doesn't read the answer, so nothing that is only shown once is marked as shown.</summary>
    static SoloRaidEventTopEntity Retire(Call call, SoloRaidEventStageRetireRequest request)
    {
        var (visit, stage) = call.VisitRaid(request.stage_id);
        visit.Retire(stage);
        return new()
        {
            quest_id = stage.Quest,
            max_challenge_count = SoloRaid.DailyClears,
            challenge_count = visit.ClearsLeft,
        };
    }

    static SoloRaidStageDetailResultEntity Detail(Call call, SoloRaidStageDetailRequestEntity request)
    {
        var (visit, stage) = call.VisitRaid(request.stage_id);
        // A wave of 0 asks for the next real round, and another number for practice of that round.
        return visit.AsDetail(stage, practised: request.wave);
    }

    static SoloRaidEventRankingResultEntity Ranking(Call call, SoloRaidEventRankingRequest request)
    {
        // The stage id only serves to find the raid; the ranking is the same whichever of its
        // stages is sent.
        SoloRaidRanking ranking = call.VisitRaid(request.stage_id).Visit.Ranking();
        return new()
        {
            ranking_list = ranking.Rows(),
            my_ranking = ranking.OwnRow(),
            reward_data = ranking.Bands(),
        };
    }
}
