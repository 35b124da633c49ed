/*
 * Answers the requests of the weekly damage challenge: its top screen, the details of a stage, and
 * the listing, editing and automatic forming of its teams. The team requests go to shared code
 * together with the event's own team set, while Top and Row describe the event and its stages for
 * the visiting player.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class WeeklyEndpoints : IEndpoints
{
    const int Guide = 61;

    public void Add(EndpointTable table)
    {
        // The same set that WeeklyFamily returns as its Teams. With another one here, players
        // would edit teams that the family doesn't use.
        TeamSet set = WeeklyFamily.Set;
        table.On<QuestEventRequest, EnchantQuestTopEntity>(ApiName.EnchantQuestTop, Top);
        table.On<QuestStageDetailRequestEntity, EnchantQuestStageDetailEntity>(ApiName.EnchantQuestStageDetail, (call, request) =>
            new WeeklyFamily().Detail<EnchantQuestStageDetailEntity>(call, request.stage_id)
        );
        table.On<TeamListRequest, TeamListEntity>(ApiName.EnchantQuestTeamList, (call, _) => call.DescribeTeams(set));
        table.On(ApiName.EnchantQuestTeamUnitList, call => call.DescribeCandidates(set));
        table.On<TeamUpdateRequestEntity, TeamListItemEntity>(ApiName.EnchantQuestTeamUpdate, (call, request) =>
            TeamEndpoints.Update(call, set, request)
        );
        table.On<CampTeamAutoRequestEntity, TeamListItemEntity>(ApiName.EnchantQuestAutoTeam, (call, request) =>
            TeamEndpoints.Form(call, set, request, new())
        );
    }

    static EnchantQuestTopEntity Top(Call call, QuestEventRequest request)
    {
        // TakeFirstView comes first in the condition below, so the first view is used up even for
        // a player who already knows the guide.
        EventVisit visit = call.VisitEvent(request.quest_id, EventKind.Weekly);
        GameEvent of = visit.Event;
        return new()
        {
            is_hold = 1,
            // The guide is the same every week.
            is_first_view = (visit.TakeFirstView() && !call.HasSeenGuide(Guide)).AsFlag(),
            quest_id = of.Id,
            event_id = of.Look,
            event_name = of.Name,
            banner_id = $"{of.Look}",
            bg_id = $"{of.Look}",
            bgm_id = of.Music,
            mission_batch = visit.MissionBadge(),
            // The number of challenges isn't limited.
            challenge_count = 1,
            max_challenge_count = 1,
            period_data = visit.Run.AsSchedule(),
            stage_list = [.. of.Stages.Select(stage => Row(visit, stage))],
            reward_list = visit.StepRewards(of.Stages),
        };
    }

    /// <summary>
    /// The inner braces have no new, so they fill objects that EnchantQuestStageList must have
    /// created itself; a null there would throw. No lock is checked, as each stage is sent as open.
    /// Without a recommended attribute the hint is 0.
    /// </summary>
    static EnchantQuestStageList Row(EventVisit visit, EventStage stage) =>
        new()
        {
            stage_data =
            {
                stage_id = stage.Id,
                stage_name = stage.Name,
                is_clear = visit.IsCleared(stage).AsFlag(),
                is_unlock = 1,
                highest_total_damage = visit.BestDamage(stage),
                hint_attr_type = (int)stage.Opposition().RecommendedAttributes().FirstOrDefault(),
                hp_step_data = visit.HpSteps(stage),
            },
            enemy_data =
            {
                unit_id = stage.Boss.Id,
                unit_illust_id = stage.Boss.Id,
                unit_name = stage.Boss.Name,
                attr_type = (int)stage.Boss.Attribute,
            },
        };
}
