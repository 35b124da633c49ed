/*
 * Answers the two requests of a subdue event, its top screen and a stage's details. Top first
 * gives the step rewards, then lists the open bosses of the first tab, the reward tracks and the
 * counts, and TellChallenge fills in the damage challenge. Both kinds of stage pass through
 * Describe and Boss, which turn a stage and the HP left in it into the client's records. Stage
 * details come from SubdueFamily, which also holds the battle rules.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The first tab of a subdue event contains its ladder, the second one its damage challenge.</summary>
sealed class SubdueEndpoints : IEndpoints
{
    /// <summary>
    /// For this pattern Top reads the totals of the first two tracks, so such an event needs at
    /// least two. Other patterns send -1, 0 and an empty stamp.
    /// </summary>
    const int MiniPattern = 2;
    const int Nothing = -1;
    const string EverybodysStamp = "clear_stamp_03";
    const string ChallengeNews = "damage challenge";

    /// <summary>In percent, so that a boss of average height fills the top screen.</summary>
    const int BossScale = 44;

    /// <summary>Moves figures up, so that their feet are on the ground. Their position is that of their middle.</summary>
    const int BossHeight = 202;

    static readonly EventBoss voices = new(Greetings: [(1, 1)], Answers: [(2, 1), (3, 8), (4, 1)]);
    static readonly SubdueFamily family = new();

    public void Add(EndpointTable table)
    {
        table.On<SubdueEventRequest, SubdueEventTopEntity>(ApiName.SubdueEventTop, Top);
        table.On<QuestStageDetailRequestEntity, SubdueEventStageDetail>(ApiName.SubdueEventStageDetail, (call, request) =>
            family.Detail<SubdueEventStageDetail>(call, request.stage_id)
        );
    }

    static SubdueEventTopEntity Top(Call call, SubdueEventRequest request)
    {
        EventVisit visit = call.VisitEvent(request.quest_id, EventKind.Subdue);
        // The keys from GiveSteps must differ between the event's tracks, because ToDictionary
        // throws on a duplicate.
        GameEvent of = visit.Event;
        // Before the rest, because it changes what the player has and which missions can be received.
        Dictionary<int, Reward> given = of.Tracks.SelectMany(visit.GiveSteps).ToDictionary();
        // Locked bosses are left out entirely instead of being sent as locked.
        EventStage[] ladder = [.. of.Tabs[0].Stages.Where(stage => visit.LockOf(stage) is null)];
        var top = visit.Top<SubdueEventTopEntity>();
        top.exchange_item_data = call.AsHeld(of.Items[0]);
        // The first open boss with damage counts as the one being fought. SubdueFamily.EnterStage
        // heals the others, so the order rarely matters; without a hurt boss the id is -1.
        top.challenge_stage_id = Array.Find(ladder, stage => visit.Progress.Wounds.IsHurt(stage.Id))?.Id ?? Nothing;
        top.stage_list =
        [
            .. ladder.Select(stage => new SubdueEventStageListEntity
            {
                enemy_data = Boss(visit, stage),
                stage_data = Describe<EventStageDataEntity>(call, stage),
            }),
        ];
        (top.subjugation_reward_list, top.get_reward_achieved_ids) = (
            [.. of.Tracks.Select(track => visit.Describe(track, given))],
            [.. given.Keys]
        );
        (top.subjugation_count, top.all_subjugation_count, top.all_subjugation_stamp) =
            of.Pattern == MiniPattern
                ? ((int)visit.TotalOf(of.Tracks[0]), (int)visit.TotalOf(of.Tracks[1]), EverybodysStamp)
                : (Nothing, 0, "");
        // Matches only exactly two tabs with exactly one stage in the second. For any other shape
        // the challenge fields keep what visit.Top left in them.
        if (of.Tabs is [_, { Stages: [var challenge] }])
            TellChallenge(visit, challenge, top);
        return top;
    }

    static void TellChallenge(EventVisit visit, EventStage stage, SubdueEventTopEntity top)
    {
        string? text = visit.LockOf(stage);
        top.is_unlock_damage_challenge_stage = (text is null).AsFlag();
        // After the end nothing opens it any more.
        top.unlock_condition_damage_challenge_stage =
            text is null ? ""
            : visit.IsRunning ? text
            : "このイベントは終了しました。";
        // The check for the lock must stay on the left: while the stage is locked, TakeFirst isn't
        // called, so the news isn't used up before the player can enter.
        top.is_first_view_damage_challenge_stage = (text is null && visit.Progress.TakeFirst(ChallengeNews)).AsFlag();
        var record = Describe<EventDamageChallengeStageDataEntity>(visit.Call, stage);
        record.highest_total_damage = visit.BestDamage(stage);
        record.battle_ct = stage.Counts;
        record.hp_step_data = visit.HpSteps(stage);
        top.damage_challenge_stage_data = [new() { enemy_data = Boss(visit, stage), stage_data = record }];
        top.damage_challenge_stage_reward_list = visit.StepRewards(stage);
    }

    static T Describe<T>(Call call, EventStage stage)
        where T : EventStageDataEntity, new()
    {
        var record = new T { stage_no = stage.No, stage_id = stage.Id };
        // The var pattern matches anything and only names the description, so the cost alone
        // decides. A stage without a cost leaves cost_item_data unset.
        if (stage.Cost is { } cost && call.Describe(cost) is var ticket)
        {
            record.cost_item_data = new EventCostItemEntity
            {
                item_id = cost.Id,
                item_name = ticket.Name,
                illust_id = ticket.Illust,
                cost_count = cost.Count,
                have_count = ticket.Held,
                max_have_count = ItemTable.Get(cost.Id).Limit,
            };
        }
        return record;
    }

    static EventEnemyDataEntity Boss(EventVisit visit, EventStage stage)
    {
        EventEnemyDataEntity boss = voices.AsEntity(stage, visit.HpLeft(stage));
        (boss.y_coordinate, boss.scale) = (BossHeight, BossScale);
        return boss;
    }
}
