/*
 * Answers the list, detail and count-recovery calls for patrols and practices. The handlers
 * combine the fixed stages of SearchTable with the player's SearchBook, reached through
 * call.Searches(), and turn both into protocol entities. Both families share the same handlers:
 * Add passes the family to List and Recover, while Detail needs only the stage id. List builds its
 * reply from the top down, from kinds through quests to stages. Recover checks the request against
 * the book before it takes payment and adds counts.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The lists of patrols and practices, their stages, and the recovery of daily counts.</summary>
sealed class SearchEndpoints : IEndpoints
{
    /// <summary>
    /// Sent as the quest_type of the extra all-skip entry, which List puts before the kinds of the
    /// family.
    /// </summary>
    const int PatrolSkip = 299;
    const int PracticeSkip = 799;

    public void Add(EndpointTable table)
    {
        table.On(ApiName.PatrolQuestList, call => List(call, QuestKind.Patrol, PatrolSkip));
        table.On(ApiName.PracticeQuestList, call => List(call, QuestKind.Practice, PracticeSkip));
        table.On<QuestStageDetailRequestEntity, QuestStageDetailResultEntity>(ApiName.SearchQuestStageDetail, Detail);
        table.On<QuestStageDetailRequestEntity, QuestStageDetailResultEntity>(ApiName.PracticeQuestStageDetail, Detail);
        table.On<SearchQuestRecoveryRequestEntity, SearchQuestRecoveryResultEntity>(ApiName.SearchQuestRecovery, (call, request) =>
            Recover(call, QuestKind.Patrol, request)
        );
        table.On<SearchQuestRecoveryRequestEntity, SearchQuestRecoveryResultEntity>(ApiName.PracticeQuestRecovery, (call, request) =>
            Recover(call, QuestKind.Practice, request)
        );
    }

    static SearchQuestListResultEntity List(Call call, QuestKind family, int skipType)
    {
        // A locked family refuses the whole call. A kind locked only by player rank is still
        // listed, and Plate marks it with its condition.
        if (call.LockOf(family) is { } text)
            throw Refusal.Notice(text);
        var skip = new SearchQuestListContentsListEntity
        {
            quest_type = skipType,
            is_unlock = 1,
            is_daily_quest_all_skip_contents = 1,
            daily_quest_all_skip_status_text = AllSkip.StatusText(call, family),
            recovery_data = RecoveryItem(call),
        };
        return new() { contents_list = [skip, .. SearchTable.KindsOf(family).Select(kind => Plate(call, kind))] };
    }

    /// <summary>
    /// The count shown is the daily allowance plus what was recovered today, minus what was used
    /// today. With an allowance of 3, two used and one recovered, effective_count is 2 while
    /// limit_count stays 3.
    /// </summary>
    static SearchQuestListContentsListEntity Plate(Call call, SearchKind kind) =>
        new()
        {
            quest_type = kind.Type,
            is_unlock = (call.LockOf(kind) is null).AsFlag(),
            unlock_condition = call.LockOf(kind) ?? "",
            play_count_type = (int)kind.Limit,
            effective_count = call.CountsLeft(kind),
            limit_count = SearchRules.Values.Counts,
            remain_recovery_count = call.Searches().RecoveriesLeft(kind, call.Today),
            recovery_data = RecoveryItem(call),
            campaign_list = [.. call.RunningCampaigns().Where(each => each.Quest == kind.Family).Select(each => each.ForQuests(call))],
            quest_list = [.. SearchTable.QuestsOf(kind).Select(stages => Quest(call, stages))],
        };

    /// <summary>
    /// Expects the stages in order of play, as QuestsOf yields them, because the first one stands
    /// for the quest: its lock is the quest's lock. The reply lists them from last to first.
    /// Stamina is replaced by StaminaCost, so that kinds limited by challenges show 0.
    /// </summary>
    static QuestListEntity Quest(Call call, SearchStage[] stages) =>
        new()
        {
            quest_no = stages[0].QuestNumber,
            quest_id = stages[0].QuestId,
            quest_name = stages[0].QuestName,
            is_unlock = (call.LockOf(stages[0]) is null).AsFlag(),
            unlock_condition = call.LockOf(stages[0]) ?? "",
            stage_list =
            [
                .. stages
                    .Reverse()
                    .Select(each =>
                        call.AsListed(each.Stage with { Stamina = each.StaminaCost }, call.Searches().Stages, call.LockOf(each))
                    ),
            ],
        };

    static QuestStageDetailResultEntity Detail(Call call, QuestStageDetailRequestEntity request)
    {
        SearchStage search = call.EnterSearch(request.stage_id);
        // Coins have to be worked out from this unchanged stage. The copy made below has a Stamina
        // of 0 for kinds limited by challenges, although their table value still determines the
        // coins.
        Stage stage = search.Stage;
        // Coins are only listed for stages that give more of them than usual.
        int usual = StageRules.Values.Coins.Of(stage) * stage.Riches;
        Drop[] coins = stage.Riches > 1 ? [new(Reward.Coins(call.BoostsFor(search.Kind.Family).Raise(Boost.Coins, usual)))] : [];
        // A copy for display only. Clearing a stage grants its coins separately from Drops, so the
        // added coin row must not get into the stage of the table.
        Stage shown = stage with { Stamina = search.StaminaCost, Drops = [.. coins, .. stage.Drops] };
        return call.AsDetail<QuestStageDetailResultEntity>(shown, call.Searches().Stages);
    }

    static SearchQuestRecoveryResultEntity Recover(Call call, QuestKind family, SearchQuestRecoveryRequestEntity request)
    {
        // Searches only the kinds of the family that was called, so a practice type sent to the
        // patrol call is refused like an unknown one.
        SearchKind kind = SearchTable.KindsOf(family).FirstOrDefault(each => each.Type == request.quest_type)
            ?? throw Refusal.Notice("そのクエストは見つかりません。");
        SearchBook progress = call.Searches();
        // Two limits apply: the recoveries left today, and the gap up to the full allowance. With
        // an allowance of 3 and one used, the gap is 1, so only one count can be recovered even if
        // more recoveries are left.
        int most = Math.Min(progress.RecoveriesLeft(kind, call.Today), SearchRules.Values.Counts - call.CountsLeft(kind));
        // Zero and negative counts need their own test, since they would pass the upper limit and
        // reach the payment and the book.
        if (request.exe_count < 1 || request.exe_count > most)
            throw Refusal.Notice("これ以上回復することはできません。");
        // Payment comes before the book is changed, so that a payment that throws leaves the
        // counts as they were.
        call.Pay(Reward.Item(SearchRules.Values.RecoveryItem, request.exe_count));
        progress.Recover(kind, call.Today, request.exe_count);
        call.Did(DeedKind.DailyCountRecovered, kind.Type, request.exe_count);
        return new()
        {
            effective_count = call.CountsLeft(kind),
            remain_recovery_count = progress.RecoveriesLeft(kind, call.Today),
            recovery_data = RecoveryItem(call),
        };
    }

    /// <summary>
    /// One item restores one count, which matches Recover: it charges exe_count items for exe_count
    /// counts.
    /// </summary>
    static RecoveryDataEntity RecoveryItem(Call call)
    {
        Description item = call.Describe(Reward.Item(SearchRules.Values.RecoveryItem));
        return new RecoveryDataEntity
        {
            item_id = item.Id,
            name = item.Name,
            rarity = item.Rarity,
            have_count = item.Held,
            illust_id = item.Illust,
            detail = item.Text,
            recovery_effective_count = 1,
        };
    }
}
