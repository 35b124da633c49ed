/*
 * Answers the client's requests for a world raid's top screen, boss map and stage lists, and for
 * releasing or giving up a stage. The handlers work through a RaidVisit, whose Step during a run
 * is the last one announced to the player, so the screens stay consistent even when the shared
 * raid has moved on. Map advances that step and rewards new defeats, while Top only reports that
 * news is waiting. Release records the one stage a ticket has paid for in the player's progress;
 * Retire clears it, and the map and stage list read it back.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The top screen and the map of the world raid, the stages of its bosses, and releasing them.</summary>
sealed class WorldRaidEndpoints : IEndpoints
{
    /// <summary>
    /// Sent as boss_status, chosen by whether RaidVisit.HpOf is above 0. That method keeps the last
    /// boss at 1 HP or more during its step, so it stays Alive until its defeat can be announced.
    /// </summary>
    const int Alive = 1;
    const int Dead = 2;

    static WorldRaidTable Table => WorldRaidTable.Values;

    public void Add(EndpointTable table)
    {
        table.On<WorldRaidEventRequest, WorldRaidEventTopEntity>(ApiName.WorldRaidEventTop, (call, request) =>
            Top(new(call, request.quest_id))
        );
        table.On<WorldRaidEventSelectBossRequest, WorldRaidEventSelectBossEntity>(ApiName.WorldRaidEventSelectBoss, (call, request) =>
            Map(new(call, request.quest_id))
        );
        table.On<WorldRaidEventStageListRequest, WorldRaidEventStageListEntity>(ApiName.WorldRaidEventStageList, (call, request) =>
            Stages(new(call, request.quest_id), request.world_raid_boss_id)
        );
        table.On<WorldRaidEventStageRetireRequest, WorldRaidEventStageListEntity>(ApiName.WorldRaidEventStageRetire, Retire);
        table.On<QuestCampStageUnlockRequest, QuestCampStageUnlockEntity>(ApiName.WorldRaidEventStageUnlock, Release);
    }

    /// <summary>
    /// Changes neither the announced step nor the defeats, so notice_flg stays set until the player
    /// opens the map and Map works through the news.
    /// </summary>
    static WorldRaidEventTopEntity Top(RaidVisit raid)
    {
        (EventVisit visit, GameEvent of) = (raid.Visit, raid.Visit.Event);
        var top = visit.Top<WorldRaidEventTopEntity>();
        top.event_id = Table.Scene;
        top.event_top_unit = visit.Host();
        top.cost_item_data = Tickets(raid);
        top.shop_id = of.Shop;
        top.shop_batch = raid.Call.ShopBadge(of);
        top.gacha_id = of.Gacha;
        top.lap_count = raid.Lap;
        top.lap_status = raid.LapStatus;
        top.boss_progress_status = (int)raid.Step;
        // LockOf also locks bosses when the run is over, so no boss may qualify; the answer is
        // then 1.
        top.latest_released_boss_id = Table.FirstBosses.LastOrDefault(boss => raid.LockOf(boss) is null)?.Id ?? 1;
        top.is_view_unlock_last_boss = (visit.IsRunning && raid.Step != RaidStep.FirstBosses).AsFlag();
        top.notice_flg = raid.HasNews.AsFlag();
        // Only complete hours earn anything, so a character lent 59 minutes ago doesn't light the
        // badge yet.
        top.friend_rental_reward_batch = raid.Progress.Loans.Any(loan => raid.EarningsOf(loan).Count > 0).AsFlag();
        top.play_scenario_list = Unread(raid, episode: 0);
        return top;
    }

    /// <summary>
    /// News is told over several requests. When the first bosses have all fallen, one request
    /// rewards the untold defeats, because CatchUp refuses to advance before that. The next one
    /// advances to LastBoss and shows the release. A step to LastBossFallen makes CatchUp return
    /// false, so the last boss's defeat is rewarded in that same request.
    /// </summary>
    static WorldRaidEventSelectBossEntity Map(RaidVisit raid)
    {
        // After it has shown the release, the client requests the data again, and would ignore defeats in this answer.
        bool releases = raid.CatchUp();
        // TakeFalls marks defeats as seen and grants their rewards, so it must not run in an
        // answer whose defeats the client would ignore. They remain untold and come with the next
        // request.
        RaidBoss[] fallen = releases ? [] : raid.TakeFalls();
        GameEvent of = raid.Visit.Event;
        bool isLastBossOut = raid.Step != RaidStep.FirstBosses;
        // Done before the answer is built, because its story lists are read further down. Episode
        // 1 belongs to the appearance of the last boss, episode 0 to the top screen.
        if (isLastBossOut && raid.Visit.IsRunning)
            raid.Call.Player.Get<StoryBook>().Released.Add(StoryTable.Find(of.Id)!.Episodes[1].Id);
        return new()
        {
            quest_id = of.Id,
            event_id = Table.Scene,
            event_name = of.Name,
            event_status = raid.Visit.Status,
            bgm_id = of.Music,
            bg_id = raid.Visit.IsRunning ? $"{Table.Scene}" : "",
            lap_count = raid.Lap,
            lap_status = raid.LapStatus,
            cost_item_data = Tickets(raid),
            enemy_list = [.. Table.Bosses.Select(boss => OnMap(raid, boss, releases, falls: fallen.Contains(boss)))],
            play_scenario_list = isLastBossOut ? Unread(raid, episode: 1) : [],
            unlock_scenario_list = [.. raid.Call.TakeNewEpisodes(StoryTable.Find(of.Id)!.Episodes).Select(raid.Call.AsDetail)],
        };
    }

    /// <summary>
    /// Falls is true only in the answer that rewards the defeat, and only then is reward_list
    /// filled. HasSeenFall looks at the boss's present life, which changes with a revival; the
    /// check of the step therefore keeps the first bosses marked as beaten once after they are
    /// revived.
    /// </summary>
    static WorldRaidEventEnemyListEntity OnMap(RaidVisit raid, RaidBoss boss, bool releases, bool falls)
    {
        // CatchUp has already moved the step when releases is true, so the step alone would give
        // the new position. The old one is sent here once more, with the new one in the second set
        // of coordinates, so that the answer holds both ends of the move.
        RaidBoss.Spot now = releases || raid.Step == RaidStep.FirstBosses ? boss.Before : boss.After;
        return new()
        {
            world_raid_boss_id = boss.Id,
            boss_name = boss.Enemy,
            boss_type = boss.Type,
            illust_id = boss.Kind.Id,
            voice_file_id = boss.Voice,
            hp = raid.HpOf(boss),
            max_hp = boss.Hp,
            boss_status = raid.HpOf(boss) > 0 ? Alive : Dead,
            is_unlock = (raid.LockOf(boss) is null).AsFlag(),
            unlock_condition_text = raid.LockOf(boss) ?? "",
            days_left = DaysLeft(raid),
            effect_reward_rate = boss.DropUp,
            is_stage_drop_up = (boss.DropUp > 0).AsFlag(),
            is_challenge = (raid.Released is { } stage && RaidBoss.Of(stage) == boss).AsFlag(),
            is_battled = raid.HasFought(boss).AsFlag(),
            is_view_subjugation = (raid.HasSeenFall(boss) || (!boss.IsLast && raid.Step != RaidStep.FirstBosses)).AsFlag(),
            is_first_view_subjugation = falls.AsFlag(),
            is_first_view_unlock = (releases && boss.IsLast).AsFlag(),
            x_coordinate = now.X,
            y_coordinate = now.Y,
            scale = now.Scale,
            x_coordinate_2 = boss.After.X,
            y_coordinate_2 = boss.After.Y,
            scale_2 = boss.After.Scale,
            reward_list = falls ? [.. boss.Rewards.Select(reward => Given(raid.Call.Describe(reward)))] : [],
        };
    }

    static WorldRaidEventStageListEntity Stages(RaidVisit raid, int bossId)
    {
        RaidBoss boss = Table.Bosses.FirstOrDefault(each => each.Id == bossId) ?? throw Refusal.Notice("そのボスは見つかりません。");
        // The first stage is in StagesOf in every lap, so this check refuses only when the run is
        // over or the boss is locked.
        raid.DemandOpen(raid.StagesOf(boss)[0]);
        (Call call, GameEvent of) = (raid.Call, raid.Visit.Event);
        // StagesOf ascends in difficulty and is reversed here, so the hardest stage comes first.
        // The last boss has one row in lap 1 and two in lap 2.
        return new()
        {
            quest_id = of.Id,
            boss_name = boss.Enemy,
            boss_type = boss.Type,
            hp = raid.HpOf(boss),
            max_hp = boss.Hp,
            boss_status = raid.HpOf(boss) > 0 ? Alive : Dead,
            days_left = DaysLeft(raid),
            effect_reward_rate = boss.DropUp,
            is_stage_drop_up = (boss.DropUp > 0).AsFlag(),
            retire_flg = (raid.Released is not null).AsFlag(),
            receive_reward_flg = raid.HasSeenFall(boss).AsFlag(),
            is_battled = raid.HasFought(boss).AsFlag(),
            period_data = raid.Visit.Run.AsSchedule(),
            cost_item_data = call.AsRaidTicket<WorldRaidEventStageListCostItemDataEntity>(),
            stage_list = [.. raid.StagesOf(boss).Reverse().Select(stage => Row(raid, boss, stage))],
            effect_unit_list = call.BonusCharacters(of),
            effect_sister_unit_list = call.BonusSisters(of),
            reward_list =
            [
                .. boss.Rewards.Select(reward => call.Describe(reward).AsRewardDetail<WorldRaidEventStageListRewardListEntity>()),
            ],
        };
    }

    /// <summary>
    /// With no stage released, the fallback to the row's own stage makes every row unlocked;
    /// otherwise only the released stage is. Stages of the last boss can't be skipped, even when
    /// cleared.
    /// </summary>
    static WorldRaidEventStageListDetailEntity Row(RaidVisit raid, RaidBoss boss, EventStage stage) =>
        new()
        {
            stage_id = stage.Id,
            stage_name = stage.Name,
            is_clear = raid.Visit.IsCleared(stage).AsFlag(),
            is_unlock = ((raid.Released ?? stage) == stage).AsFlag(),
            boss_unit_illust_id = boss.Kind.Id,
            boss_name = boss.Enemy,
            attr_type = (int)boss.Kind.Attribute,
            hp = raid.Visit.HpLeft(stage),
            max_hp = stage.MaxHp,
            is_skip = (!boss.IsLast && raid.Visit.IsCleared(stage)).AsFlag(),
        };

    /// <summary>
    /// The checks come before the payment, so a refused request costs no ticket. Only one stage can
    /// be released at a time, across all bosses.
    /// </summary>
    static QuestCampStageUnlockEntity Release(Call call, QuestCampStageUnlockRequest request)
    {
        var (visit, stage) = call.VisitStage(request.stage_id, EventKind.WorldRaid);
        var raid = new RaidVisit(visit);
        raid.DemandOpen(stage);
        raid.DemandNoneReleased();
        // A stage without a cost is refused while the argument is evaluated, before Pay is called.
        call.Pay(stage.Cost ?? throw Refusal.Notice("このボスにチケットは必要ありません。"));
        raid.Progress.Released = stage.Id;
        return new() { challenge_count = 1 };
    }

    /// <summary>Gives up the released stage, whichever boss's list is open.</summary>
    static WorldRaidEventStageListEntity Retire(Call call, WorldRaidEventStageRetireRequest request)
    {
        var raid = new RaidVisit(call, request.quest_id);
        // Heal needs the id of the released stage, so it must come before the reset to 0. The
        // ticket is not given back here.
        raid.Visit.Progress.Wounds.Heal(raid.Progress.Released);
        raid.Progress.Released = 0;
        return Stages(raid, request.world_raid_boss_id);
    }

    /// <summary>
    /// Gives at most one episode, and none once the run is over or when Unheard finds nothing due.
    /// The index must exist in the event's story.
    /// </summary>
    static FirstPlayScenarioEntity[] Unread(RaidVisit raid, int episode) =>
        raid.Visit.IsRunning && raid.Call.Unheard(StoryTable.Find(raid.Visit.Event.Id)!.Episodes[episode]) is { } due
            ? [due.AsOpening()]
            : [];

    static string DaysLeft(RaidVisit raid) =>
        raid.Visit.IsRunning ? TimeText.DaysLeft(raid.Call.EndOf(raid.Visit.Run.Last), raid.Call.Now) : "";

    static WorldRaidCostItemDataEntity Tickets(RaidVisit raid)
    {
        // The event's first top-up serves as the description of the ticket, and its count is sent
        // as max_count.
        Description full = raid.Call.Describe(raid.Visit.Event.TopUp[0]);
        return new()
        {
            item_id = full.Id,
            illust_id = full.Illust,
            have_count = full.Held,
            max_count = full.Count,
        };
    }

    static WorldRaidEventRewardListEntity Given(Description item) =>
        new()
        {
            reward_id = item.Id,
            reward_count = item.Count,
            rarity = item.Rarity,
            illust_id = item.Illust,
            detail = item.Text,
            have_count = item.Held,
            item_name = item.Name,
        };
}
