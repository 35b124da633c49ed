/*
 * Answers the client's requests about the weekly vote and fills in its icon on the home screen.
 * Each call builds a VoteWeek, whose phase decides what is allowed: the top screen and voting need
 * the open phase, the result needs the last one. Both open-phase requests pass through Enter,
 * which hands out owed tickets first, and reply with State, so a vote returns the refreshed screen
 * too. Result only reads the watched flags, and Watched sets them.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The weekly popularity vote, and its icon on the home screen.</summary>
sealed class VoteEndpoints : IEndpoints, IHomePart
{
    static VoteTable Rules => VoteTable.Values;

    public void Add(EndpointTable table)
    {
        table.On<PopuplarityTopEntity>(ApiName.PopuplarityTop, call => State<PopuplarityTopEntity>(call, Enter(call)));
        table.On<PopuplarityVoteExecRequest, PopuplarityVoteExecEntity>(ApiName.PopuplarityExec, Vote);
        table.On<PopuplarityVoteResultEntity>(ApiName.PopuplarityResult, Result);
        table.On(ApiName.PopuplarityResultCheck, Watched);
    }

    public void Fill(Call call, HomeDataResultEntity home)
    {
        // The icon is hidden until the vote is unlocked.
        if (call.LockOf(Unlocks.Find(Unlocks.Vote)) is not null)
            return;
        var week = new VoteWeek(call);
        // HasTickets also counts days not yet paid out, so the notice can appear before the player
        // has opened the vote. There is none during counting.
        bool isOpen = week.Phase == VotePhase.Open;
        // With 5 hours, 7 minutes and 9 seconds left, the last day shows あと05:07:09.
        TimeSpan left = call.EndOf(week.Run.Last) - call.Now;
        home.popularity_vote_data = new()
        {
            status = (int)week.Phase,
            notice_flg = (isOpen ? week.HasTickets : week.Phase == VotePhase.Result && !week.Ballot.HasWatched).AsFlag(),
            // When a countdown ends, the client changes the icon to "counting votes". So only the last open day has a countdown.
            limit_text =
                week.IsLastDay ? $"あと{(int)left.TotalHours:00}:{left:mm\\:ss}"
                : isOpen ? TimeText.DaysLeft(call.EndOf(week.Run.Last), call.Now)
                : "",
        };
    }

    /// <summary>
    /// Calling this repeatedly on one day is harmless, since paid days are recorded. On day 3 with
    /// one day paid, two are owed.
    /// </summary>
    static VoteWeek Enter(Call call)
    {
        var week = new VoteWeek(call);
        if (week.Phase != VotePhase.Open)
            throw Refusal.Notice("投票期間は終了しました。");
        week.HandOutTickets();
        return week;
    }

    static PopuplarityVoteExecEntity Vote(Call call, PopuplarityVoteExecRequest request)
    {
        VoteWeek week = Enter(call);
        // The request names a character id, but votes are stored by unit id. If several units
        // shared a character id, the one with the most resident votes would be chosen.
        Character candidate = VoteTable.Candidates.FirstOrDefault(each => each.CharacterId == request.character_id)
            ?? throw Refusal.Notice("このキャラクターには投票できません。");
        // Cast doesn't check the count itself, and a negative one would lower the tallies.
        if (request.vote_count < 1)
            throw Refusal.Notice("投票数が正しくありません。");
        VoteMilestone[] reached = week.Cast(candidate, request.vote_count);
        // This must follow Cast, so that the ranking and totals include the new votes.
        var result = State<PopuplarityVoteExecEntity>(call, week);
        // These milestones hold what was really granted, which can differ from the rewards in the
        // table.
        result.get_reward_data_list = Describe(call, week, reached);
        return result;
    }

    static T State<T>(Call call, VoteWeek week)
        where T : PopuplarityTopEntity, new()
    {
        Description ticket = call.Describe(Reward.Item(Rules.Ticket));
        return new T
        {
            period_data = week.Run.AsSchedule(),
            popularity_vote_secret_worst_rank = Rules.Threshold,
            unit_list = VoteRanking.Of(week),
            vote_item_data = new()
            {
                item_id = ticket.Id,
                item_name = ticket.Name,
                illust_id = ticket.Illust,
                cost_count = ticket.Count,
                max_have_count = VoteWeek.TicketLimit,
                have_count = ticket.Held,
            },
            total_individual_vote_count = week.VotesCast,
            reward_list = Describe(call, week, Rules.Milestones),
        };
    }

    static PopuplarityRewardEntity[] Describe(Call call, VoteWeek week, VoteMilestone[] milestones) =>
        Array.ConvertAll(milestones, milestone =>
        {
            // Reaching the number exactly is enough, as in Cast.
            bool isReached = week.VotesCast >= milestone.Votes;
            Description reward = call.DescribePrize(milestone.Reward, isReached);
            var entity = reward.AsRewardItem<PopuplarityRewardEntity>();
            (entity.need_value, entity.max_rarity) = (milestone.Votes, reward.MaxRarity);
            entity.is_get = isReached.AsFlag();
            return entity;
        });

    static PopuplarityVoteResultEntity Result(Call call)
    {
        var week = new VoteWeek(call);
        if (week.Phase != VotePhase.Result)
            throw Refusal.Notice("結果発表の期間ではありません。");
        (int id, string chapter, string label) = Rules.Scenario;
        var scenario = new FirstPlayScenarioEntity
        {
            adv_id = id,
            adv_file_name = chapter,
            adv_label_name = label,
        };
        // The story is left out once it was heard in any week, but is_view_result starts afresh
        // with each week's ballot.
        return new()
        {
            is_view_result = week.Ballot.HasWatched.AsFlag(),
            play_scenario = week.Ballot.HasWatched || call.Player.Get<VoteBook>().HasHeardStory ? [] : [scenario],
        };
    }

    static void Watched(Call call)
    {
        // If the result's scene ends after midnight, it must not count for the new week.
        if (new VoteWeek(call) is { Phase: VotePhase.Result } week)
            week.Ballot.HasWatched = call.Player.Get<VoteBook>().HasHeardStory = true;
    }
}
