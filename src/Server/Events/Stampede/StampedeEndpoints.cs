/*
 * Answers the requests for the top screen of a stampede and for the details of one stage. Top
 * combines the event progress with the gauge of the current run and lists the normal stages and
 * the summoned boss. It also changes state: it gives the step rewards that are due and marks the
 * boss as announced, so a repeated request can get a different answer. Detail leaves the work to
 * the family, after a check that the boss is there.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class StampedeEndpoints : IEndpoints
{
    /// <summary>The <c>tab_type</c> of the tab with normal stages. That of the bosses follows.</summary>
    const int NormalTabType = 8;

    readonly StampedeFamily family = new();

    public void Add(EndpointTable table)
    {
        table.On<StampedeEventRequest, StampedeEventTopEntity>(ApiName.StampedeEventTop, Top);
        table.On<QuestStageDetailRequestEntity, QuestStageDetailResultEntity>(ApiName.StampedeEventStageDetail, Detail);
    }

    QuestStageDetailResultEntity Detail(Call call, QuestStageDetailRequestEntity request)
    {
        // Normal stages pass. A boss stage passes only while the gauge holds exactly its id, so an
        // old id is refused once the boss is beaten.
        family.DemandPresent(call, request.stage_id);
        return family.Detail<QuestStageDetailResultEntity>(call, request.stage_id);
    }

    static StampedeEventTopEntity Top(Call call, StampedeEventRequest request)
    {
        EventVisit visit = call.VisitEvent(request.quest_id, EventKind.Stampede);
        var (of, gauge) = (visit.Event, visit.Gauge());
        var top = visit.Top<StampedeEventTopEntity>();
        (top.event_id, top.event_top_unit) = (of.Look, visit.Host());
        (top.guerrilla_boss_gauge_percentage, top.valid_popup) = (
            visit.IsRunning ? gauge.Percentage : 0,
            (gauge.IsNews && visit.IsRunning).AsFlag()
        );
        // Only after valid_popup has been read, or the boss would never be announced here.
        gauge.IsNews = false;
        // The rewards given by this very call. Both the list of ids and the description of the
        // track below need them, so this comes first.
        Dictionary<int, Reward> given = visit.GiveSteps(of.Tracks[0]);
        top.get_reward_achieved_id_list = [.. given.Keys];
        (top.acquisition_count, top.acquisition_reward_list) = (visit.Progress.Count, [visit.Describe(of.Tracks[0], given)]);
        // Normal stages start with the highest number. The boss tab has one row at most, and none
        // while Boss is 0.
        top.stage_data =
        [
            Tab(visit, Stampedes.NormalTab, of.Tabs[Stampedes.NormalTab].Stages.OrderByDescending(stage => stage.No)),
            Tab(visit, Stampedes.BossTab, of.Stages.Where(stage => stage.Id == gauge.Boss)),
        ];
        return top;
    }

    /// <summary>
    /// The index is also the offset of the type: 8 for the normal stages, 9 for the bosses. The
    /// tabs themselves are open; locks are set for each row.
    /// </summary>
    static StampedeStageDataEntity Tab(EventVisit visit, int index, IEnumerable<EventStage> stages) =>
        new()
        {
            tab_type = NormalTabType + index,
            tab_name = visit.Event.Tabs[index].Name,
            is_unlock = 1,
            stage_list = [.. stages.Select(stage => Row(visit, stage))],
        };

    static StampedeStageListEntity Row(EventVisit visit, EventStage stage)
    {
        StageResults.Best best = visit.Progress.Stages.Of(stage.Id);
        UnlockCostItemEntity cost = visit.Call.AsCost(stage.Cost);
        string? lockText = visit.LockOf(stage);
        // The enemy of this stage, which normal stages have too, and not the boss in the gauge.
        Enemy boss = stage.Boss;
        // The braces after cost_item_data fill an object that the entity has already created; if
        // it were null, this would throw.
        return new StampedeStageListEntity
        {
            stage_no = stage.No,
            stage_id = stage.Id,
            stage_name = stage.Name,
            is_unlock = (lockText is null).AsFlag(),
            unlock_condition = lockText ?? "",
            is_clear = visit.IsCleared(stage).AsFlag(),
            highest_rank = best.Rank,
            highest_score = best.Score,
            boss_unit_id = boss.Id,
            boss_unit_illust_id = boss.Id,
            boss_name = boss.Name,
            boss_lv = stage.Level,
            attr_type = (int)boss.Attribute,
            hp = (int)visit.HpLeft(stage),
            max_hp = (int)stage.MaxHp,
            is_display_class = (!stage.IsGuerrillaBoss()).AsFlag(),
            stage_panel_file_name = stage.PanelName,
            cost_item_data =
            {
                item_id = cost.item_id,
                illust_id = cost.illust_id,
                cost_count = cost.cost_count,
                have_count = cost.have_count,
            },
        };
    }
}
