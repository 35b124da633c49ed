/*
 * Turns finished battles and skipped runs into the data of their result screens. Both paths take
 * the player's values, let a delegate change the player's state, and take the values again, so the
 * order of steps decides what is shown. For a battle, Tell runs the caller's settle step, in which
 * Win can clear the stage and fill in rank, rewards and scores on the same result object. Skips
 * have no report: SkipAll pays, clears each stage and adds up the hauls. The price of a rematch is
 * filled in last, and gives way to one that settle has already written.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Builds the answers for the result screens of battles and skips, for every quest family.</summary>
public static class BattleResults
{
    const int Won = 1;
    const int Lost = 2;

    /// <param name="settle">Gives the battle's rewards. The result contains the player's and the team's levels before and after it.</param>
    internal static BattleEndResultEntity Tell(Call call, BattleReport battle, Action<BattleEndBattleResultDataEntity> settle)
    {
        // Scored before settle runs, because Win reads stage_score from the result to store it and
        // to compare it with the best.
        BattleEndScoreDetailEntity[] score = battle.ScoreRows();
        var result = new BattleEndBattleResultDataEntity
        {
            stage_name = battle.Start.StageName,
            score_detail = score,
            stage_score = score.Sum(row => row.point),
            user_data = { before = PlayerOf<BattleEndUserDataEntity>(call) },
            unit_data =
            [
                .. battle
                    .Start.Characters.Index()
                    .Where(own => own.Item > 0)
                    .Select(own => new BattleEndUnitDatumListEntity { entry_line = own.Index, before = LevelsOf(call, own.Item) }),
            ],
            retry_data = { stage_id = battle.Start.Stage, team_id = battle.Start.Order.team_id },
        };
        // Collected into a set now, so that the same query after settle, minus this set, leaves
        // just the episodes that this battle has opened.
        HashSet<Episode> known = [.. call.NewEpisodes()];
        settle(result);
        Story[] opened = [.. call.NewEpisodes().Except(known).Select(episode => episode.Story)];
        result.is_unlock_main_adv = opened.Any(story => story.Kind == StoryKind.Main).AsFlag();
        result.is_unlock_adv = opened.Any(story => story.Kind == StoryKind.Unit).AsFlag();
        result.user_data.after = PlayerOf<BattleEndUserDataEntity>(call);
        foreach (BattleEndUnitDatumListEntity unit in result.unit_data)
            unit.after = LevelsOf(call, battle.Start.Characters[unit.entry_line]);
        // Has to follow settle, which may have set a price of its own. Practice passes no cost,
        // which gives a rematch for 0 stamina.
        TellCost(call, battle.Start.IsPractice ? [] : battle.Start.Cost, result.retry_data);
        return new BattleEndResultEntity { battle_result_type = battle.IsWon ? Won : Lost, battle_result_data = result };
    }

    /// <summary>Clears the stage of a won battle with its team and score, and fills in the result.</summary>
    public static void Win(this Call call, StageWin win, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        // Read before Clear receives the new score; afterwards the comparisons below could no
        // longer rely on it being the earlier best.
        int best = win.Results.Of(win.Stage.Id).Score;
        Haul haul = call.Clear(
            win with
            {
                Score = result.stage_score,
                Characters = battle.Start.Characters,
                AutoSell = battle.Start.Order.equip_auto_sell_setting,
            }
        );
        result.stage_rank = win.Rank;
        result.highest_score = Math.Max(best, result.stage_score);
        // A tie is no new record: with a best of 5000, a score of 5000 leaves the flag unset, and
        // 5001 sets it.
        result.is_highest_score = (result.stage_score > best).AsFlag();
        // Lists the conditions of the top rank alone, each checked against this battle and not
        // against earlier clears.
        result.max_stage_rank_condition_list =
        [
            .. StageRules
                .Values.ConditionsOf(win.Stage)
                .Where(condition => condition.Rank == StageRules.Values.TopRank)
                .Select(condition => new BattleEndMaxStageRankConditionListEntity
                {
                    detail = condition.Text,
                    is_clear = condition.IsMetBy(battle.Victory).AsFlag(),
                }),
        ];
        result.get_reward_list.first_only = [.. haul.First.Select(each => call.AsDrop(each.Reward, each.Rank))];
        result.have_count_over = haul.IsAnyBoxed.AsFlag();
        // Coins are kept apart from the drops in a haul, so they are put in front as a reward of
        // their own.
        result.get_reward_list.drop = [.. haul.Drops.Prepend(Reward.Coins(haul.Coins)).Select(drop => call.AsDrop(drop))];
    }

    /// <summary>Clears a stage several times without a battle.</summary>
    /// <param name="pay">Pays for the runs, and returns what they clear.</param>
    public static BattleSkipResultEntity Skip(this Call call, Func<StageWin> pay) => call.SkipAll(() => [pay()]);

    /// <summary>The same for several stages, with one result for all.</summary>
    public static BattleSkipResultEntity SkipAll(this Call call, Func<StageWin[]> pay)
    {
        // Taken before pay runs, so that the stamina spent on the runs shows as a difference. This
        // is why callers hand over a delegate and not finished wins.
        var before = PlayerOf<BattleSkipUserDataParamEntity>(call);
        // Needs at least one win, since the first one provides the background and the characters
        // for the whole result.
        StageWin[] wins = pay();
        // Stored as an array because the hauls are read several times below; a lazy query would
        // clear the stages again with each reading.
        Haul[] hauls = [.. wins.Select(call.Clear)];
        // Described after the clears, so the held amount is the one after the coins were given.
        Description coins = call.Describe(Reward.Coins(hauls.Sum(haul => haul.Coins)));
        return new BattleSkipResultEntity
        {
            get_user_exp = hauls.Sum(haul => haul.Exp),
            get_currency = coins.Count,
            currency_detail =
            {
                item_name = coins.Name,
                illust_id = coins.Illust,
                rarity = coins.Rarity,
                detail = coins.Text,
                have_count = coins.Held,
            },
            user_data = { before = before, after = PlayerOf<BattleSkipUserDataParamEntity>(call) },
            drop_reward_list =
            [
                .. Reward.Sum(hauls.SelectMany(haul => haul.Drops)).Prepend(coins.Reward).Select(drop => call.AsDrop(drop)),
            ],
            have_count_over = hauls.Any(haul => haul.IsAnyBoxed).AsFlag(),
            active_box_gacha = (call.MainQuestBox() is not null).AsFlag(),
            valid_popup = wins.Any(win => win.CallsBoss).AsFlag(),
            cancel_skip_count = wins.Sum(win => win.CancelledRuns),
            bg_id = wins[0].Ground ?? wins[0].Stage.Opposition().Encounter.Ground,
            unit_illust_id_list = wins[0].Characters,
        };
    }

    /// <param name="rank">The rank that has earned this first-clear reward; 0 for a drop.</param>
    public static BattleEndDropEntity AsDrop(this Call call, Reward reward, int rank = 0)
    {
        // The held count is looked up at this moment, so call this after the reward has been
        // given.
        Description thing = call.Describe(reward);
        return new BattleEndDropEntity
        {
            condition_rank = rank,
            reward_type = thing.Type,
            reward_id = thing.Id,
            reward_count = thing.Count,
            rarity = thing.Rarity,
            illust_id = thing.Illust,
            attr_type = (int)thing.Attribute,
            role = (int)thing.Role,
            name = thing.Name,
            detail = thing.Text,
            have_count = thing.Held,
            is_group_item = thing.IsPack.AsFlag(),
        };
    }

    /// <summary>Adds the price of fighting the same battle again, unless the quest family has already done so.</summary>
    static void TellCost(Call call, Reward[] cost, BattleEndRetryDataEntity retry)
    {
        // A filled cost_name is the sign that a price is already set.
        if (retry.cost_name.Length > 0)
            return;
        retry.cost_stamina = cost.Where(price => price.Kind == RewardKind.Stamina).Sum(price => price.Count);
        retry.cost_name = "スタミナ";
        // An item takes over the label, while the stamina stays as summed above. If the cost has
        // several items, the first is shown.
        if (Array.Find(cost, price => price.Kind == RewardKind.Item) is { } item)
            (retry.cost_name, retry.cost_item_data) = ("アイテム", CostItem(call.Describe(item)));
    }

    /// <summary>
    /// For a stage with a ticket, tells both prices of a rematch: stamina and the ticket. The client takes the ticket if the player prefers
    /// it and has one.
    /// </summary>
    public static void OfferTicket(this Call call, Stage stage, BattleEndRetryDataEntity retry)
    {
        if (stage.Ticket is null)
            return;
        // Filling in the stamina price also sets cost_name, so the later call in Tell leaves both
        // prices alone. That works if this runs during settle. The ticket is added afterwards and
        // the label remains that for stamina.
        TellCost(call, [Reward.Stamina(stage.Stamina)], retry);
        retry.cost_item_data = CostItem(call.Describe(stage.Ticket));
    }

    static BattleEndRetryCostItemDataEntity CostItem(Description item) =>
        new()
        {
            item_id = item.Id,
            illust_id = item.Illust,
            cost_count = item.Count,
            have_count = item.Held,
        };

    /// <summary>
    /// Generic because battles and skips use different entity types with these same fields. Each
    /// call copies the current numbers into a new object, so a "before" keeps its values while the
    /// profile changes.
    /// </summary>
    static T PlayerOf<T>(Call call)
        where T : BattleEndUserDataEntity, new()
    {
        var profile = call.Player.Get<ProfileBook>();
        return new T
        {
            rank = profile.Rank,
            is_max_rank = (profile.Rank == ProfileBook.MaxRank).AsFlag(),
            current_exp = profile.Exp,
            max_exp = profile.NextExp,
            stamina = call.Stamina(),
            max_stamina = profile.MaxStamina,
        };
    }

    /// <summary>Characters that the player doesn't own are shown at their initial level.</summary>
    static BattleEndUnitDatumEntity LevelsOf(Call call, int character)
    {
        OwnedCharacter owned = call.Player.Get<CharacterBook>().Find(character) ?? OwnedCharacter.Fresh(character);
        // The love table is indexed with the current love level, so it needs a row for the highest
        // level too.
        CharacterGrowth growth = CharacterGrowth.Values;
        return new BattleEndUnitDatumEntity
        {
            lv = owned.Level,
            is_max_lv = (owned.Level == owned.MaxLevel).AsFlag(),
            current_exp = owned.Exp,
            max_exp = growth.Exp.Width(owned.Level),
            love_lv = owned.LoveLevel,
            is_max_love_lv = (owned.LoveLevel == growth.MaxLoveLevel).AsFlag(),
            current_love_exp = owned.LoveExp,
            max_love_exp = growth.Love[owned.LoveLevel].Exp,
        };
    }
}
