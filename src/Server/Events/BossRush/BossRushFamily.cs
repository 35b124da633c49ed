/*
 * Builds the screens of a boss rush event from its table data and the player's progress. Top fills
 * the event page, Tab one tab of it and Row one stage, all from the same EventVisit, which
 * supplies locks, clears and best damage. The methods only compose answers and change no progress
 * themselves. Stage details go through Detail with the result type of this event kind.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Boss rushes: tabs with bosses who drop the item for a box gacha, and optionally a tab with damage challenges.</summary>
sealed class BossRushFamily() : EventFamily(EventKind.BossRush), IEndpoints
{
    public override int StaminaForGivingUp => 0;

    public void Add(EndpointTable table)
    {
        table.On<BossRushEventRequest, BossRushEventTopEntity>(ApiName.BossRushEventTop, (call, request) =>
            Top(call.VisitEvent(request.quest_id, Kind))
        );
        table.On<QuestStageDetailRequestEntity, BossRushQuestStageDetailEntity>(ApiName.BossRushEventStageDetail, (call, request) =>
            Detail<BossRushQuestStageDetailEntity>(call, request.stage_id)
        );
    }

    /// <summary>
    /// An event without a box leaves the two box fields at their defaults, as Find then gives null.
    /// </summary>
    static BossRushEventTopEntity Top(EventVisit visit)
    {
        GameEvent of = visit.Event;
        var top = visit.Top<BossRushEventTopEntity>();
        top.event_id = of.Look;
        top.event_pattern = of.Pattern;
        top.event_top_unit = visit.Host();
        // The box stays open until its next run, even after the end of the boss rush.
        if (EventTable.Find(of.Box) is { } box)
            (top.box_gacha_quest_id, top.move_button_text) = (box.Id, "ボックス");
        top.stage_data = [.. of.Tabs.Select((tab, index) => Tab(visit, tab, index))];
        return top;
    }

    /// <summary>
    /// Tabs are numbered from 1 by their position. Stages are listed last to first, and the step
    /// rewards get the same order. A null lock means open, which the client receives as a set flag
    /// with an empty condition.
    /// </summary>
    static BossRushStageDataEntity Tab(EventVisit visit, EventTab tab, int index) =>
        new()
        {
            tab_type = index + 1,
            tab_name = tab.Name,
            is_unlock = (visit.LockOf(tab) is null).AsFlag(),
            unlock_condition = visit.LockOf(tab) ?? "",
            stage_list = [.. tab.Stages.Reverse().Select(stage => Row(visit, stage))],
            reward_list = visit.StepRewards(tab.Stages.Reverse()),
        };

    static BossRushStageListEntity Row(EventVisit visit, EventStage stage)
    {
        // Rank and score come from the stored results of this stage, while the highest damage is
        // asked from the visit.
        StageResults.Best best = visit.Progress.Stages.Of(stage.Id);
        // The remainder keeps the last two digits of the stage number, so 203 is shown as 3.
        return new BossRushStageListEntity
        {
            stage_no = stage.No % 100,
            stage_id = stage.Id,
            stage_name = stage.Name,
            cost_stamina = stage.Stamina,
            is_unlock = (visit.LockOf(stage) is null).AsFlag(),
            unlock_condition = visit.LockOf(stage) ?? "",
            is_clear = visit.IsCleared(stage).AsFlag(),
            highest_rank = best.Rank,
            highest_score = best.Score,
            boss_unit_id = stage.Boss.Id,
            boss_unit_illust_id = stage.Boss.Id,
            boss_name = stage.Boss.Name,
            attr_type = (int)stage.Boss.Attribute,
            is_display_class = (!visit.Event.ListsBosses).AsFlag(),
            stage_panel_file_name = stage.PanelName,
            highest_total_damage = visit.BestDamage(stage),
            hp_step_data = visit.HpSteps(stage),
            battle_ct = stage.Counts,
        };
    }
}
