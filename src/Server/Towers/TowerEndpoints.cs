/*
 * Answers the requests for the tower list, a tower's floors and a floor's details, and adds the
 * running extra tower to the event list. The three floor list requests differ only in how they
 * choose the tower; all of them then go through List. Asking for a floor list also changes the
 * player's progress: GiveSteps pays out the total score rewards that have become due, and for an
 * extra tower TellEvent records what the player has now seen. Gate, Events and Detail build their
 * answers from the same ascent.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The list of towers, the floors of a tower, and the details of a floor.</summary>
sealed class TowerEndpoints : IEndpoints, IEventListPart
{
    const int ExtraEvent = 7000;
    const int Running = 1;
    const int WithUpperFloors = 2;
    const int TotalScoreTrack = 1;
    /// <summary>
    /// Sent as the highest rank of a cleared floor when its tower has no ranks, in place of the
    /// stored rank.
    /// </summary>
    const int ClearedWithoutRank = 999;
    const int ExtraGuide = 42;

    public void Add(EndpointTable table)
    {
        table.On<FinisTowerListResultEntity>(ApiName.FinisTowerList, call =>
            new() { tower_list = [.. TowerTable.Lasting.Select(tower => Gate(call, tower))] }
        );
        table.On(ApiName.FinisStageList, call => List(call, TowerTable.Normal));
        // The id comes from the request, so the filter makes Get refuse a tower with ranks here,
        // just as it refuses an unknown id.
        table.On<FinisAttributeTowerListRequestEntity, FinisQuestStageListResultEntity>(ApiName.FinisAttributeStageList, (call, request) =>
            List(call, TowerTable.Get(request.quest_type, tower => !tower.HasRanks))
        );
        table.On<ExtraFinisStageListRequestEntity, FinisQuestStageListResultEntity>(ApiName.ExtraFinisStageList, (call, request) =>
            List(call, TowerTable.Get(request.quest_id, tower => tower.Extra is not null))
        );
        table.On<QuestStageDetailRequestEntity, QuestStageDetailResultEntity>(ApiName.FinisStageDetail, Detail);
        table.On<QuestStageDetailRequestEntity, QuestStageDetailResultEntity>(ApiName.ExtraFinisStageDetail, Detail);
    }

    /// <summary>
    /// Yields exactly one entry. Its tower comes from RunningTower, which looks only among towers
    /// with an Extra, so Extra can't be null here. The is_batch flag stays 1 until TellEvent sets
    /// HasEntered, which happens when the player opens the floor list.
    /// </summary>
    public IEnumerable<QuestEventDataEntity> Events(Call call)
    {
        Tower tower = call.RunningTower();
        yield return new QuestEventDataEntity
        {
            is_unlock = 1,
            quest_type = ExtraEvent,
            quest_id = tower.Id,
            banner_id = $"{tower.Extra!.Banner}",
            event_status = Running,
            end_date_text = TimeText.Until(call.RunOf(tower.Extra.Period).LastMinute),
            event_pattern = WithUpperFloors,
            is_batch = (!call.AscentOf(tower).HasEntered).AsFlag(),
        };
    }

    /// <summary>
    /// The challenge floor is the one after the last cleared, capped at the top: in a tower of 100
    /// floors, 12 cleared gives 13, and 100 cleared gives 100 instead of 101. WhyClosed returns
    /// null for an open tower, so the same call supplies both the flag and the text.
    /// </summary>
    static FinisTowerListEntity Gate(Call call, Tower tower) =>
        new()
        {
            quest_type = tower.Id,
            quest_id = tower.Id,
            challenge_floor = Math.Min(tower.Height, call.AscentOf(tower).Cleared() + 1),
            is_unlock = (call.WhyClosed(tower) is null).AsFlag(),
            unlock_condition = call.WhyClosed(tower) ?? "",
            campaign_list =
            [
                .. call.RunningCampaigns().Where(each => each.Quest == QuestKind.Tower && tower.HasRanks).Select(each => each.Name),
            ],
        };

    static FinisQuestStageListResultEntity List(Call call, Tower tower)
    {
        Ascent ascent = call.Enter(tower);
        var list = new FinisQuestStageListResultEntity
        {
            effective_count = call.ChallengesLeft(tower),
            limit_count = tower.HasRanks ? 0 : Tower.Challenges,
        };
        GiveSteps(call, tower, ascent, list);
        // FloorsOf begins with the lowest floor, so the order is reversed to put the highest floor
        // first.
        list.stage_list = [.. TowerTable.FloorsOf(tower).Reverse().Select(floor => Show(call, floor, ascent))];
        if (tower.Extra is { } extra)
            TellEvent(call, extra, ascent, list);
        return list;
    }

    /// <summary>
    /// Pays the steps that the total score has reached, then describes the whole track and the next
    /// step. A tower without steps gets an empty track with a maximum of 0.
    /// </summary>
    static void GiveSteps(Call call, Tower tower, Ascent ascent, FinisQuestStageListResultEntity list)
    {
        Tower.Step[] steps = tower.Steps ?? [];
        int total = ascent.TotalScore();
        // Must be read before TakeSteps, because the ids and the receipt rows below are counted
        // from the steps given before this request.
        int given = ascent.StepsGiven;
        Tower.Step[] due = ascent.TakeSteps(tower);
        Receipt receipt = call.Grant(due.Select(step => step.Reward));
        // Ids are positions in the track, counted from 1. With 2 steps given earlier and 2 due
        // now, the ids are 3 and 4.
        list.get_reward_achieved_ids = [.. due.Select((_, index) => given + index + 1)];
        list.reward_list =
        [
            new()
            {
                achieved_reward_type = TotalScoreTrack,
                achieved_value = total,
                achieved_max_value = steps.LastOrDefault()?.Need ?? 0,
                achieved_list = [.. steps.Select(Show)],
            },
        ];
        // StepsGiven is read again after TakeSteps, so it is the index of the first step not yet
        // given. Past the last step there is no element, and next_reward stays unset. A step that
        // needs 20000 with a total of 18500 leaves 1500.
        if (steps.ElementAtOrDefault(ascent.StepsGiven) is { Reward: var reward } next)
        {
            list.next_reward = new()
            {
                reward_type = (int)reward.Kind,
                reward_id = reward.Id,
                reward_count = reward.Count,
                remain_value = next.Need - total,
            };
        }

        // The receipt has rows only for the steps paid in this request, so the index is shifted by
        // the earlier count. With 2 given earlier, step index 2 reads row 0. Index 0 becomes -1,
        // for which ElementAtOrDefault returns null, and the step's own reward is shown; the same
        // happens for steps beyond the paid ones.
        FinisQuestStageAchievedListEntity Show(Tower.Step step, int index)
        {
            // A companion who is already there has become pieces.
            Reward got = receipt.Rows.ElementAtOrDefault(index - given)?.Instead ?? step.Reward;
            bool isGiven = index < ascent.StepsGiven;
            var shown = call.DescribePrize(got, isGiven).AsRewardDetail<FinisQuestStageAchievedListEntity>();
            shown.achieved_id = index + 1;
            shown.need_value = step.Need;
            shown.is_get = isGiven.AsFlag();
            return shown;
        }
    }

    static void TellEvent(Call call, Tower.Event extra, Ascent ascent, FinisQuestStageListResultEntity list)
    {
        Run run = call.RunOf(extra.Period);
        // The upper floors open once the floor just below them is cleared: if UpperFrom is 51, a
        // cleared count of 50 is enough.
        bool isReleased = ascent.Cleared() + 1 >= extra.UpperFrom;
        // The client shows this text unchanged.
        list.event_period_data = new() { start_date = TimeText.Shown(run.FirstMinute), end_date = TimeText.Shown(run.LastMinute) };
        list.bg_id = extra.Look;
        list.bgm_id = extra.Music;
        list.event_pattern = WithUpperFloors;
        // This flag and the release flag below depend on the old state of the ascent, so they must
        // be set before the assignment that ends the method. Each is therefore sent as 1 only once
        // for an ascent, and a guide already seen suppresses the first view altogether.
        list.is_first_view = (!ascent.HasEntered && !call.HasSeenGuide(ExtraGuide)).AsFlag();
        list.is_release_strength_floor = (isReleased && !ascent.HasSeenUpperFloors).AsFlag();
        (ascent.HasEntered, ascent.HasSeenUpperFloors) = (true, isReleased);
    }

    /// <summary>
    /// A best rank above 0 means that the floor is cleared. Without ranks a win counts as rank 100,
    /// which is replaced by 999 for the client; an uncleared floor keeps 0.
    /// </summary>
    static FinisQuestStageListEntity Show(Call call, TowerFloor floor, Ascent ascent)
    {
        StageResults.Best best = ascent.Stages.Of(floor.Stage.Id);
        return new FinisQuestStageListEntity
        {
            stage_no = floor.Number,
            stage_id = floor.Stage.Id,
            is_defeat_attack = (floor.Stage.Opposition().Encounter.Mode == Rules.Battle.BattleMode.DefeatAttack).AsFlag(),
            is_unlock = ascent.IsOpen(floor).AsFlag(),
            is_clear = (best.Rank > 0).AsFlag(),
            highest_rank = best.Rank > 0 && !floor.Tower.HasRanks ? ClearedWithoutRank : best.Rank,
            highest_score = best.Score,
            class_type = floor.IsUpper ? 2 : 1,
            stage_reward_list = [.. floor.Stage.FirstRewards().Select(each => Prize(each.Rank, each.Reward))],
            enemy_list = floor.Enemies,
            stage_field_effect_list = floor.FieldEffects,
        };

        // A reward counts as received when the best rank is at least its own: a best of 102 covers
        // 101 and 102, but not 103. In a tower with ranks, the rank must be from 101 to 103,
        // because TargetOf uses it as an index into three targets.
        FinisQuestStageRewardListEntity Prize(int rank, Reward reward)
        {
            var prize = call.Describe(reward).AsRewardDetail<FinisQuestStageRewardListEntity>();
            prize.condition_rank = rank;
            prize.condition_score = floor.TargetOf(rank);
            prize.is_receive = (rank <= best.Rank).AsFlag();
            return prize;
        }
    }

    /// <summary>
    /// Serves both detail requests, since the stage id alone determines the floor and its tower.
    /// </summary>
    static QuestStageDetailResultEntity Detail(Call call, QuestStageDetailRequestEntity request)
    {
        TowerFloor floor = call.EnterFloor(request.stage_id);
        var detail = call.AsDetail<QuestStageDetailResultEntity>(floor.Stage, call.AscentOf(floor.Tower).Stages);
        // AsDetail fills the fields common to stages; the skip fields are then overwritten, so
        // that no floor offers a skip.
        detail.is_skip = 0;
        detail.unlock_skip = 0;
        detail.skip_data = null;
        detail.lock_skip_popup_text = "";
        // Keys below 101 have no target score and are left out. The rest are listed from the
        // highest rank down. At level 50, rank 102 needs 6200 + 10 * 50 = 6700 points.
        detail.stage_rank_condition_list =
        [
            .. floor
                .Stage.First.Keys.Where(rank => rank >= TowerFloor.FirstRank)
                .OrderDescending()
                .Select(rank => new QusetStageDetailRankConditionEntity
                {
                    rank = rank,
                    condition_value_1 = floor.TargetOf(rank),
                    detail = $"スコア {floor.TargetOf(rank)} 以上でクリア",
                }),
        ];
        return detail;
    }
}
