/*
 * Serves the top screen and stage details of story events, and sets the team bonus to 0 for stages
 * with a ticket cost. Top builds its answer from one EventVisit: the held items, the normal and
 * hard groups, the bosses, and stories of other events whose first episode belongs to a stage of
 * this one. NewStories takes the episodes it returns, so it may only be called when the answer
 * will show them. Row makes the common part of a stage entry, and BossRow extends it.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Story events: normal and hard stages for stamina, and bosses for the tickets that drop there.</summary>
sealed class StoryEventFamily() : EventFamily(EventKind.Story), IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<StoryEventRequest, StoryEventTopEntity>(ApiName.StoryEventTop, (call, request) =>
            Top(call.VisitEvent(request.quest_id, Kind))
        );
        table.On<QuestStageDetailRequestEntity, QuestStageDetailResultEntity>(ApiName.StoryEventStageDetail, (call, request) =>
            Detail<QuestStageDetailResultEntity>(call, request.stage_id)
        );
    }

    /// <summary>There are no bonuses for bosses.</summary>
    protected override int BonusOf(EventStage stage, BattleTeam team) => stage.Cost is null ? base.BonusOf(stage, team) : 0;

    static StoryEventTopEntity Top(EventVisit visit)
    {
        (Call call, GameEvent of) = (visit.Call, visit.Event);
        // The position of a tab gives its meaning: first normal, second hard, last bosses. At
        // least three are needed, because with two the hard group would list the bosses.
        EventTab bosses = of.Tabs[^1];
        var top = visit.Top<StoryEventTopEntity>();
        (top.event_id, top.event_top_unit) = (of.Look, visit.Host());
        top.event_item_data_list = [.. of.Items.Select(call.AsHeld)];
        // The ticket of the first boss stands for the whole tab, so the bosses should share one
        // kind. The tab can't be empty, and its first stage needs a cost.
        top.boss_ticket_data = top.boss_stage_data.cost_item_data = call.AsHeld(bosses.Stages[0].Cost!.Id);
        top.normal_stage_list = [Group(visit, of.Tabs[0], Difficulty.Normal), Group(visit, of.Tabs[1], Difficulty.Hard)];
        // Reversed, so the boss that was reached last is at the top, as in the groups.
        top.boss_stage_data.stage_list = [.. visit.Reached(bosses).Reverse().Select(stage => BossRow(visit, stage))];
        // The client only shows one of both. The others are kept for the next visit.
        if (top.unlock_scenario_list.Length == 0)
            top.unlock_adv_group_list =
            [
                .. NewStories(visit).Select(story => new UnlockEventBannerEntity { banner_id = story.Banner, quest_id = story.Id }),
            ];
        return top;
    }

    /// <summary>New stories of other events that were unlocked by stages of this one.</summary>
    static IEnumerable<Story> NewStories(EventVisit visit) =>
        visit
            .Call.TakeNewEpisodes(
                from story in StoryTable.Of(StoryKind.Event)
                where story.Id != visit.Event.Id && EventTable.FindStage(story.Episodes[0].EventStage)?.Quest == visit.Event.Id
                select story.Episodes[0]
            )
            .Select(episode => episode.Story);

    /// <summary>
    /// The lock of the tab is separate from those of its stages: a locked group still lists its
    /// rows. A null lock means open, with an empty condition.
    /// </summary>
    static StoryEventStageEntity Group(EventVisit visit, EventTab tab, Difficulty difficulty) =>
        new()
        {
            class_type = (int)difficulty,
            is_unlock = (visit.LockOf(tab) is null).AsFlag(),
            unlock_condition = visit.LockOf(tab) ?? "",
            stage_list = [.. visit.Reached(tab).Reverse().Select(stage => Row(visit, stage))],
        };

    static StageListEntity Row(EventVisit visit, EventStage stage)
    {
        StageListEntity row = visit.Call.AsListed(stage.AsStage(), visit.Progress.Stages, visit.LockOf(stage));
        // The same text goes into both fields. BossRow copies it from here.
        row.popup_text = row.unlock_condition;
        return row;
    }

    static EventBossStageListEntity BossRow(EventVisit visit, EventStage stage)
    {
        // The boss entry is a different type, so the common fields are copied one by one. A field
        // that is newly set in Row reaches bosses only if it is copied below as well.
        StageListEntity row = Row(visit, stage);
        // Each boss needs a cost, not just the first. Only the price is given for each row; the
        // number of held tickets is in boss_stage_data.
        Description ticket = visit.Call.Describe(stage.Cost!);
        // is_challenge is set while damage to this boss is stored, and has nothing to do with the
        // challenge stage of a solo raid.
        return new EventBossStageListEntity
        {
            stage_no = row.stage_no,
            stage_id = row.stage_id,
            stage_name = row.stage_name,
            is_unlock = row.is_unlock,
            unlock_condition = row.unlock_condition,
            popup_text = row.popup_text,
            is_clear = row.is_clear,
            highest_rank = row.highest_rank,
            highest_score = row.highest_score,
            cost_item_data =
            {
                item_id = ticket.Id,
                illust_id = ticket.Illust,
                cost_count = ticket.Count,
            },
            is_special = stage.KeepsHp.AsFlag(),
            is_challenge = visit.Progress.Wounds.IsHurt(stage.Id).AsFlag(),
            hp = (int)visit.HpLeft(stage),
            max_hp = (int)stage.MaxHp,
        };
    }
}
