/*
 * Checks how the stages of the main quest open, what the client is told about them and what a win
 * pays, starting from a new player. Clear and ClearChapter book wins directly in the server's
 * state, without playing a battle, while List, Top and Detail ask the API for what a client would
 * see. Asking is not neutral: List and Top report an unlock once and remember that they did, so
 * the number and order of these calls matter in the tests about unlocks.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class MainQuestTests : ServerTestBase
{
    const int FirstStage = 10001101;

    /// <summary>
    /// The tests count on an empty record, in which the first stage alone is open.
    /// </summary>
    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.New };

    async Task<QuestStageListResultEntity> List() => (await Ask<QuestStageListRepository>(ApiName.MainStageList)).result;

    async Task<QuestTopResultEntity> Top() => (await Ask<QuestTopRepository>(ApiName.QuestTop)).result;

    /// <summary>
    /// Takes a long so that a test can send an id that does not fit into an int.
    /// </summary>
    async Task<QuestStageDetailResultEntity> Detail(long stage) =>
        (await Ask<QuestStageDetailRepository>(ApiName.MainStageDetail, new QuestStageDetailRequestEntity { stage_id = stage })).result;

    /// <summary>
    /// Enters the stage in the player's book, makes a win of the given rank from it and books that
    /// win. The callback can alter the win in between, for example its runs, boosts or sale
    /// settings. Without one it passes unaltered.
    /// </summary>
    Haul Clear(int stage, int rank = 1, Func<StageWin, StageWin>? change = null) =>
        Arrange(call => call.Clear((change ?? (same => same))(call.WinOf(call.Player.Get<MainQuestBook>().Enter(stage), rank))));

    /// <summary>
    /// Clears stages 1 to 5 in ascending order, as each opens the next, and leaves out the
    /// challenge, stage 6. The id is put together from its parts: chapter 1, Normal, stage 3 gives
    /// 10001 * 1000 + 1 * 100 + 3 = 10001103.
    /// </summary>
    void ClearChapter(int number, Difficulty difficulty = Difficulty.Normal, int rank = 1)
    {
        for (int stage = 1; stage <= 5; stage++)
            Clear((10000 + number) * 1000 + (int)difficulty * 100 + stage, rank);
    }

    /// <summary>Returns the ids of the stages that are open but not cleared yet.</summary>
    async Task<List<int>> Next() =>
        [
            .. (await List())
                .contents_list.SelectMany(block => block.quest_list)
                .SelectMany(chapter => chapter.stage_list)
                .Where(stage => stage is { is_unlock: 1, is_clear: 0 })
                .Select(stage => stage.stage_id)
                .Order(),
        ];

    [Fact]
    public async Task Stages_open_one_after_another()
    {
        await SignIn();
        Assert.Equal([FirstStage], await Next());
        Clear(FirstStage);
        Assert.Equal([10001102], await Next());
        ClearChapter(1);
        // The fifth stage opens three others at once: the chapter's challenge, its first hard
        // stage and the next chapter.
        Assert.Equal([10001106, 10001201, 10002101], await Next());
        // The second hard chapter waits for both the first hard one and the second normal one.
        ClearChapter(1, Difficulty.Hard);
        Assert.Equal([10001106, 10001206, 10002101], await Next());
        // This meets the second condition, so 10002201 appears below together with the third
        // normal chapter.
        ClearChapter(2);
        // The open stages must be the same after a restart, so the wins have to be stored.
        await Restart();
        Assert.Equal([10001106, 10001206, 10002106, 10002201, 10003101], await Next());
    }

    [Fact]
    public async Task The_list_runs_downwards_and_says_why_anything_is_locked()
    {
        await SignIn();
        Clear(FirstStage);
        QuestStageListResultEntity list = await List();
        // The list says -1 when no box is running, so the check holds with and without one.
        Assert.Equal(Arrange(call => call.MainQuestBox()?.Id ?? -1), list.box_gacha_quest_id);
        Assert.Equal(
            [(1, 1, false), (2, 0, true)],
            list.contents_list.Select(block => (block.class_type, block.is_unlock, block.unlock_condition != ""))
        );
        // Chapters are listed from the last to the first, in the locked hard block too.
        Assert.All(list.contents_list, block =>
            Assert.Equal([10004, 10003, 10002, 10001], block.quest_list.Select(chapter => chapter.quest_id))
        );
        // A chapter without stages must give the reason, and one with stages must not.
        Assert.All(list.contents_list.SelectMany(block => block.quest_list), chapter =>
            Assert.Equal(chapter.stage_list.Length == 0, chapter.unlock_condition != "")
        );
        // As the order is descending, the last entry is chapter 1 and its first stage is the
        // challenge.
        QuestListChapterListEntity first = list.contents_list[0].quest_list[^1];
        Assert.Equal([6, 5, 4, 3, 2, 1], first.stage_list.Select(stage => stage.stage_no));
        Assert.All(first.stage_list, stage => Assert.Equal(stage.is_unlock == 0, stage.unlock_condition != ""));
        // One of five stages is 20 percent. The challenge is not counted, as one of six would give
        // 16.
        Assert.Equal(
            (20, 0, 1, 23001),
            (first.quest_progress, first.clear_status, first.stage_list[0].is_challenge, first.stage_list[0].cost_item_data.item_id)
        );

        // All five stages at rank 5 give status 1, and the challenge at rank 5 raises it to 2.
        ClearChapter(1, rank: 5);
        Assert.Equal(1, (await List()).contents_list[0].quest_list[^1].clear_status);
        Clear(10001106, rank: 5);
        Assert.Equal(2, (await List()).contents_list[0].quest_list[^1].clear_status);
    }

    [Fact]
    public async Task A_chapter_of_the_story_is_announced_when_it_can_be_begun()
    {
        await SignIn();
        Story first = Arrange(call => call.NextChapter())!;
        // Reads the first episode and leaves the others unread, so the next chapter can't be begun
        // although the stages are cleared.
        Arrange(call => call.Player.Get<StoryBook>().Read.Add(first.Episodes[0].Id));
        ClearChapter(1);
        Assert.DoesNotContain((await List()).unlock_list, unlock => unlock.name.StartsWith("メインストーリー"));
        // Once the whole chapter is read, NextChapter moves on to the second.
        Arrange(call => call.Player.Get<StoryBook>().Read.UnionWith(first.Episodes.Select(episode => episode.Id)));
        Story second = Arrange(call => call.NextChapter())!;
        // A single entry is left because the request above has already told the other unlocks.
        Assert.Equal($"メインストーリー {second.Number}", Assert.Single((await List()).unlock_list).name);
    }

    [Fact]
    public async Task An_unlock_is_told_once_in_each_place()
    {
        await SignIn();
        QuestTopResultEntity top = await Top();
        Assert.Equal(
            [1, 1, 1, 0, 0, 0],
            new[] { top.main, top.tower, top.events, top.practice, top.search, top.camp }.Select(button => button.is_unlock)
        );
        // What is open from the beginning is not announced as new.
        Assert.Empty((await List()).unlock_list);
        // At least one campaign concerns something that this player has not opened yet.
        Assert.Contains(await HomeCampaigns(), campaign => campaign.is_release_contents == 0);

        ClearChapter(1);
        QuestStageListResultEntity list = await List();
        // The unlocked things are the practices, the hard stages and a chapter of the story.
        Assert.Equal((3, 1), (list.unlock_list.Length, list.show_sub_tutorial));
        // The practices were just announced by the list, yet the quest screen still marks them as
        // new, because each place keeps its own record.
        top = await Top();
        Assert.Equal((1, 1, 0), (top.practice.is_unlock, top.practice.is_first_unlock, top.search.is_unlock));

        await Restart();
        (list, top) = (await List(), await Top());
        // Both places have told their news, and a restart must not make them repeat it. The
        // practices stay open.
        Assert.Equal((0, 0, 1, 0), (list.unlock_list.Length, list.show_sub_tutorial, top.practice.is_unlock, top.practice.is_first_unlock));
        ClearChapter(2);
        Assert.All(await HomeCampaigns(), campaign => Assert.Equal(1, campaign.is_release_contents));

        async Task<CampaignEntity[]> HomeCampaigns() => (await Ask<HomeDataRepository>(ApiName.HomeData)).result.campaign_list;
    }

    [Fact]
    public async Task A_campaign_for_hard_stages_opens_with_them()
    {
        // Must be set before the sign-in, to a time at which a campaign for hard stages runs.
        // Without one, First would throw.
        Time.Now = new DateTimeOffset(2027, 1, 5, 12, 0, 0, TimeSpan.FromHours(9));
        await SignIn();
        string forHard = Arrange(call => call.RunningCampaigns().First(campaign => campaign.Difficulty == Difficulty.Hard).Name);
        Assert.Equal(0, await IsOpen());
        ClearChapter(1);
        Assert.Equal(1, await IsOpen());

        async Task<int> IsOpen() =>
            (await Ask<HomeDataRepository>(ApiName.HomeData))
                .result.campaign_list.Single(campaign => campaign.name == forHard)
                .is_release_contents;
    }

    [Fact]
    public async Task First_rewards_are_given_once_each_by_the_best_rank()
    {
        await SignIn();
        int stones = Held(ItemTable.Stone);
        // Rank 3 brings the rewards of rank 1 alone, so this stage has none for ranks 2 and 3.
        Assert.Equal([1], Clear(FirstStage, rank: 3).First.Select(each => each.Rank).Distinct());
        Assert.Equal(0, (await Detail(FirstStage)).unlock_skip);
        // A better rank brings just the ranks not paid before, here 4 and 5. Later wins bring
        // nothing, whatever their rank.
        Assert.Equal([4, 5], Clear(FirstStage, rank: 5).First.Select(each => each.Rank).Distinct());
        Assert.Empty(Clear(FirstStage, rank: 2).First);
        Assert.Empty(Clear(FirstStage, rank: 5).First);

        QuestStageDetailResultEntity detail = await Detail(FirstStage);
        // Rank 3 did not unlock the skip, but rank 5 does, with up to ten runs at a time.
        Assert.Equal((5, 1, -1, 10), (detail.highest_rank, detail.unlock_skip, detail.skip_data!.cost_count, detail.skip_data.skip_limit));
        Assert.All(detail.reward_list.first_only, reward => Assert.Equal(1, reward.is_receive));
        // The stones held have grown by exactly what the detail lists, so no reward was paid twice
        // over the four wins.
        Assert.Equal(
            stones + detail.reward_list.first_only.Where(reward => reward.reward_id == ItemTable.Stone).Sum(reward => reward.reward_count),
            Held(ItemTable.Stone)
        );
    }

    [Fact]
    public async Task Runs_bring_what_the_campaigns_promise_and_equipment_can_be_sold_at_once()
    {
        await SignIn();
        // Empty boosts switch the campaigns off, which gives the base to compare with. A hundred
        // runs make the chance drops countable.
        Haul plain = Clear(FirstStage, change: clearing => clearing with { Runs = 100, Boosts = new() });
        Haul boosted = Clear(FirstStage, change: clearing => clearing with { Runs = 100 });
        // Takes the campaign for the whole main quest, not for one difficulty. For example, 15
        // experience a run and 50 percent more give 15 * 150 / 100 = 22, so 2200 for 100 runs and
        // not 2250.
        int more = Arrange(call =>
            call.RunningCampaigns().First(each => each is { Quest: QuestKind.Main, Difficulty: null }).Adds![Boost.Exp]
        );
        // The bonus is calculated for each run, and rounded down.
        Assert.Equal((100 * (plain.Exp / 100 * (100 + more) / 100), plain.Coins), (boosted.Exp, boosted.Coins));
        // Equipment drops by chance, so the test accepts a range for the 100 runs.
        Assert.InRange(plain.Drops.Single(drop => drop.Kind == RewardKind.Equipment).Count, 20, 50);

        // This rarity and this part cover the equipment that the first stage drops, so none of it
        // is kept.
        var setting = new BattleStartEquipAutoSell
        {
            equip_auto_sell_flg = 1,
            rarity_list = [1],
            equip_part_list = [1],
        };
        int coins = Held(ItemTable.Coin);
        Haul sold = Clear(FirstStage, change: clearing => clearing with { Runs = 100, AutoSell = setting });
        Assert.DoesNotContain(sold.Drops, drop => drop.Kind == RewardKind.Equipment);
        int price = EquipmentGrowth.Values.Grades[1].Coins;
        // The surplus over the plain run is the money from the sale. Its drops were drawn anew, so
        // the bounds are the range from above times the price of one piece.
        Assert.InRange(sold.Coins - plain.Coins, 20 * price, 50 * price);
        // The money from the sale is part of the haul's coins and has really been paid.
        Assert.Equal(coins + sold.Coins, Held(ItemTable.Coin));
    }

    [Fact]
    public void A_win_takes_the_highest_rank_whose_conditions_it_meets()
    {
        // The limits are taken from the rules themselves, so the test follows when their values
        // change.
        Dictionary<int, StageRules.Demand> ranks = StageRules.Values.Ranks;
        Assert.Equal(5, RankOf(hpLeft: 100, counts: 1));
        Assert.Equal(4, RankOf(hpLeft: 100, counts: 9999));
        // One point below the limit for rank 5 misses it, whereas the exact limit for rank 3 in
        // the next check is enough.
        Assert.Equal(4, RankOf(ranks[5].Hp - 1, counts: 1));
        Assert.Equal(3, RankOf(ranks[3].Hp, counts: 1));
        // A win that meets no higher condition still has rank 1.
        Assert.Equal(1, RankOf(hpLeft: 0, counts: 9999));

        static int RankOf(int hpLeft, int counts) =>
            StageRules.Values.RankOf(MainQuestTable.Find(FirstStage)!.Stage, new Victory(hpLeft, counts));
    }

    /// <summary>
    /// The last id has FirstStage in its lower 32 bits. If it were cut down to an int, it would
    /// pass for an open stage.
    /// </summary>
    [Theory]
    [InlineData(10001102)]
    [InlineData(10001201)]
    [InlineData(10001107)]
    [InlineData(0)]
    [InlineData(FirstStage + (1L << 32))]
    public async Task Locked_and_unknown_stages_have_no_detail(long stage)
    {
        await SignIn();
        await Detail(stage);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
    }

    [Fact]
    public async Task Every_stage_can_be_reached_and_tells_all_that_the_client_reads()
    {
        await SignIn();
        // Depends on the table's order: a stage must come after those that open it, or its detail
        // would be refused.
        foreach (MainStage stage in MainQuestTable.Stages)
        {
            QuestStageDetailResultEntity detail = await Detail(stage.Id);
            Assert.Equal([5, 4, 3, 2, 1], detail.stage_rank_condition_list.Select(condition => condition.rank).Distinct());
            Assert.NotEmpty(detail.enemy_list);
            Assert.Equal(stage.Stage.Stamina, detail.cost_stamina);
            Assert.All(detail.reward_list.first_only.Concat(detail.reward_list.drop), reward => Assert.InRange(reward.reward_type, 1, 3));
            // What has to be cleared before a stage must be of a lower level.
            Assert.All(stage.After, before => Assert.True(before.Stage.Level < stage.Stage.Level));
            // Comes last in the loop, since it opens stages that are checked later.
            Clear(stage.Id);
        }
        // Four chapters in two difficulties with six stages each make 48.
        Assert.Equal(48, Player.Get<MainQuestBook>().Stages.Results.Count);
    }
}
