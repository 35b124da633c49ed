/*
 * Offers and carries out the skipping of daily runs for the patrol and practice quests. Show and
 * StatusText both rest on Rows, which picks a stage for each quest and plans how many runs the
 * player's stamina allows. Skip doesn't use that plan: it takes the client's orders and has Pay
 * check and charge each one. SaveSisters stores the chosen sisters in the SearchBook, where Pay
 * later reads them to raise the drops.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// Skips all remaining daily runs of a quest family at once. Only cleared stages can be skipped. It needs no team, and only runs that cost
/// stamina give player experience.
/// </summary>
sealed class AllSkip : IEndpoints
{
    /// <summary>
    /// These two are the values of quest_category that Show accepts; it refuses others with a
    /// notice.
    /// </summary>
    const int PatrolCategory = 2;
    const int PracticeCategory = 7;

    public void Add(EndpointTable table)
    {
        table.On<QuestDailySkipDataRequest, QuestDailySkipDataEntity>(ApiName.DailySkipData, Show);
        table.On<QuestDailySkipExecRequest, BattleSkipResultEntity>(ApiName.DailySkipExec, Skip);
        table.On<DailySkipSisterSaveRequest>(ApiName.DailySkipSisterSave, SaveSisters);
    }

    /// <summary>The text on the button for skipping all.</summary>
    public static string StatusText(Call call, QuestKind family)
    {
        // Without runs, the text depends on whether a stage is cleared: if one is, counts or
        // stamina are lacking; if none is, the player is told to clear stages first.
        DailySkipQuestDataEntity[] rows = Rows(call, family);
        return MostRuns(rows) is > 0 and int runs ? $"あと{runs}回\nスキップできます"
            : rows.Any(row => row.clear_stage_count > 0) ? "スキップできる\nステージなし"
            : "ステージを\nクリアしましょう";
    }

    static QuestDailySkipDataEntity Show(Call call, QuestDailySkipDataRequest request)
    {
        QuestKind family = request.quest_category switch
        {
            PatrolCategory => QuestKind.Patrol,
            PracticeCategory => QuestKind.Practice,
            _ => throw Refusal.Notice("そのクエストは見つかりません。"),
        };
        DailySkipQuestDataEntity[] rows = Rows(call, family);
        return new()
        {
            quest_list = rows,
            sister_unit_list = [.. SisterTable.All.OrderBy(who => who.Id).Select(who => Candidate(call, who))],
            max_skip_count = MostRuns(rows),
            campaign_list = [.. call.RunningCampaigns().Where(each => each.Quest == family).Select(each => each.Detail)],
            shop_id = SisterRentals.Values.Shop,
            max_sister_count = SearchRules.Values.MostSisters,
        };
    }

    /// <summary>Quests of the same kind share their daily runs.</summary>
    static int MostRuns(DailySkipQuestDataEntity[] rows) =>
        rows.Where(row => row.clear_stage_count > 0).DistinctBy(row => row.quest_type).Sum(row => row.skip_count);

    /// <summary>
    /// Returns each quest with its highest cleared stage. Stamina is divided among them from the last row up, so that the player can pay for
    /// all of them together.
    /// </summary>
    static DailySkipQuestDataEntity[] Rows(Call call, QuestKind family)
    {
        // One inner array holds the stages of one quest. The order of the quests is also the order
        // of the rows, and so decides who gets stamina first.
        SearchStage[][] quests = [.. SearchTable.KindsOf(family).SelectMany(SearchTable.QuestsOf)];
        var rows = new DailySkipQuestDataEntity[quests.Length];
        // A local budget for planning; nothing is paid here.
        int stamina = call.Stamina();
        // The last quests serve everybody, so they get their stamina first.
        for (int i = quests.Length - 1; i >= 0; i--)
        {
            // The count serves as a position, which relies on stages being cleared in order: with
            // 3 cleared, index 2 is the highest. With none cleared, Math.Max keeps the index at 0
            // and the first stage is shown.
            int cleared = quests[i].Count(stage => call.Searches().Stages.IsCleared(stage.Id));
            SearchStage best = quests[i][Math.Max(0, cleared - 1)];
            int runs = RunsOf(call, best, isCleared: cleared > 0, stamina);
            // With 50 stamina, a cost of 20 and 3 runs left, this row gets 2 runs and leaves 10
            // for the rows above it.
            stamina -= runs * best.StaminaCost;
            rows[i] = Row(best, cleared, quests[i].Length, runs);
        }
        return rows;
    }

    static int RunsOf(Call call, SearchStage best, bool isCleared, int stamina)
    {
        int left = call.CountsLeft(best.Kind);
        // Returning early avoids a division by zero. A free stage gets its runs even if it isn't
        // cleared, but MostRuns leaves such rows out.
        if (best.StaminaCost <= 0)
            return left;
        // An uncleared stage gets 0 runs, so it takes no stamina from the other quests.
        return isCleared ? Math.Min(left, stamina / best.StaminaCost) : 0;
    }

    static DailySkipQuestDataEntity Row(SearchStage best, int cleared, int count, int runs) =>
        new()
        {
            quest_id = best.QuestId,
            quest_no = best.QuestNumber,
            quest_type = best.Kind.Type,
            quest_name = best.Kind.Quests.Length > 1 ? "上限解放素材クエスト" : "素材クエスト",
            stage_id = best.Id,
            stage_name = best.Stage.Name,
            is_unlock_skip = (cleared > 0).AsFlag(),
            is_clear_final_stage = (cleared == count).AsFlag(),
            clear_stage_count = cleared,
            all_stage_count = count,
            skip_count = runs,
        };

    /// <summary>
    /// Built for sisters the player doesn't own as well; for them, owned is null and both is_have
    /// and is_release_skill come out false.
    /// </summary>
    static DailySkipSisterListEntity Candidate(Call call, Sister who)
    {
        OwnedSister? owned = call.Player.Get<SisterBook>().Find(who.Id);
        SisterSkills skills = SisterSkills.Of(who.Id);
        return new DailySkipSisterListEntity
        {
            sister_unit_id = who.Id,
            unit_illust_id = who.Id,
            is_have = (owned is not null).AsFlag(),
            is_release_skill = (owned?.HasExtra == true).AsFlag(),
            is_apply = call.Searches().Sisters.Contains(who.Id).AsFlag(),
            character_id = who.CharacterId,
            character_name = who.Name,
            character_name_kana = who.Reading,
            sister_name = who.Nickname,
            attr_type = (int)who.Attribute,
            role = (int)who.Role,
            camp = (int)who.Camp,
            extra_support_skill_id = skills.ExtraId,
            extra_support_skill_detail = $"{skills.Extra.Name}\nまとめてスキップのドロップ率+{SearchRules.Values.SisterBonus}%",
        };
    }

    static void SaveSisters(Call call, DailySkipSisterSaveRequest request)
    {
        int[] ids = request.sister_unit_id_list;
        // Counts distinct sisters that are owned and have their extra skill. A duplicate makes the
        // count fall short: two equal ids give 1, which is less than 2, and the list is refused.
        // An empty list passes and clears the choice.
        int able = ids.Distinct().Count(id => call.Player.Get<SisterBook>().Find(id) is { HasExtra: true });
        if (able < ids.Length || able > SearchRules.Values.MostSisters)
            throw Refusal.Notice("そのシスターは適用できません。");
        call.Searches().Sisters = ids;
    }

    static BattleSkipResultEntity Skip(Call call, QuestDailySkipExecRequest request)
    {
        // The pattern also catches a null order. The test covers the whole list before anything is
        // paid.
        if (request.exec_list.Length == 0 || request.exec_list.Any(order => order is not { exec_count: > 0 }))
            throw Refusal.Notice("スキップの回数が正しくありません。");
        // The orders are paid one after another, so a later one has to manage with the stamina
        // that the earlier ones left.
        BattleSkipResultEntity result = call.SkipAll(() => [.. request.exec_list.Select(order => Pay(call, order))]);
        // No characters take part or gain experience; the first team is only shown in the animation.
        result.unit_illust_id_list = call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, TeamSet.Ordinary.FirstId).Characters;
        call.Did(DeedKind.AllSkipped);
        return result;
    }

    static StageWin Pay(Call call, DailySkipExecRequestEntity order)
    {
        SearchStage stage = call.EnterSearch(order.stage_id);
        SearchBook progress = call.Searches();
        if (!progress.Stages.IsCleared(stage.Id))
            throw Refusal.Notice("クリアしていないステージはスキップできません。");
        // The counts are demanded before the stamina is paid, and the runs are counted last, with
        // the rank the player already holds on the stage.
        call.DemandCounts(stage.Kind, order.exec_count);
        call.Pay(Reward.Stamina(stage.StaminaCost).Times(order.exec_count));
        StageWin runs = call.CountRuns(stage, progress.Stages.Of(stage.Id).Rank, order.exec_count);
        // For a free stage, the experience boosts are removed before -100 is added, so that Raise
        // gives exactly 0. If a campaign's +50 stayed in, the sum would be -50 and half the
        // experience would remain. The drop bonus grows with each saved sister: two give twice
        // SisterBonus.
        return runs with
        {
            Boosts = new([
                .. runs.Boosts.Added.Where(each => each.Kind != Boost.Exp || stage.StaminaCost > 0),
                .. stage.StaminaCost > 0 ? [] : new[] { (Boost.Exp, -100) },
                (Boost.Drops, SearchRules.Values.SisterBonus * progress.Sisters.Length),
            ]),
        };
    }
}
