using VEM.Server;

namespace VEM.Tests;

public sealed class SortieTests : SortieSceneTestBase
{
    [Fact]
    public void A_stage_of_the_list_is_fought_with_the_shown_team_and_takes_its_stamina()
    {
        play.GoTo(Presenter.Quest, Link());
        play.Tap("ステージ 2");
        play.Tap("02");
        int left = Stamina - Detail.cost_stamina;
        play.Tap("Start");
        Assert.Equal((StageId(2, 2), 2, false), (Battle.StageID, Battle.TeamID, Battle.IsMockBattle));
        Assert.Equal(left, play.Arrange(call => call.Held(Reward.Stamina(1))));
        Assert.Equal(2, GameManager.Instance.SaveManager.GetValue(SaveManager.Key.SelectTeamId));
    }

    [Fact]
    public void The_teams_turn_round_and_an_empty_one_does_not_start()
    {
        Open(2, 2);
        play.Tap("Left");
        play.WaitFor("チーム10");
        Assert.False(CanPress("Start"));
        play.Back();
        play.Tap("ステージ 1");
        play.WaitFor("チーム10");
        play.Tap("Right");
        play.WaitFor("チーム1");
        Assert.True(CanPress("Start"));
    }

    [Fact]
    public void While_a_box_gacha_runs_the_team_shows_what_it_brings_to_its_item()
    {
        Open(2, 2);
        play.WaitFor("特効");
    }

    [Fact]
    public void The_conditions_of_all_ranks_are_a_tap_away_and_so_is_a_character_who_is_a_reward()
    {
        Open(1, 5);
        play.Tap("StageDetail");
        play.WaitFor(Detail.stage_rank_condition_list.MinBy(condition => condition.rank)!.detail);
        play.Tap("達成報酬");
        int chara = Array.FindIndex(Detail.reward_list.first_only, reward => reward.reward_type == (int)RewardType.Chara);
        play.Host.Tap(play.Find<PopupStageListView>()!.List.GetItemViews().ElementAt(chara).Object);
        play.WaitFor(Detail.reward_list.first_only[chara].name);
        play.Settle();
        Assert.Equal(0, PopupController.GetPopupLength());
        play.Back();
        play.WaitFor(Detail.stage_name);
        Assert.True(CanPress("Start"));
    }

    [Theory]
    [InlineData(2, 1, "StageLeft", 1, 5)]
    [InlineData(2, 1, "StageRight", 2, 2)]
    [InlineData(1, 5, "StageRight", 2, 1)]
    [InlineData(2, 2, "StageRight", 1, 1)]
    [InlineData(1, 1, "StageLeft", 2, 2)]
    public void The_arrows_cross_chapters_and_pass_what_is_locked_or_a_challenge(
        int chapter,
        int number,
        string arrow,
        int toChapter,
        int toNumber
    )
    {
        Open(chapter, number);
        play.Tap(arrow);
        Assert.Equal(StageId(toChapter, toNumber), Detail.stage_id);
        play.WaitFor(Detail.stage_name);
    }

    [Theory]
    [InlineData(ApiName.MainStageDetail, "StageLeft")]
    [InlineData(ApiName.BattleStart, "Start")]
    public void After_a_refusal_the_shown_stage_can_still_be_fought(ApiName refused, string button)
    {
        Open(2, 2);
        Refuse(refused);
        play.Tap(button);
        play.WaitFor("いまは入れません");
        play.Server.Interfere = null;
        play.Back();
        play.Tap("Start");
        Assert.Equal(StageId(2, 2), Battle.StageID);
    }

    [Fact]
    public void A_refused_list_of_teams_leads_back_to_the_stages()
    {
        play.GoTo(Presenter.Quest, Link());
        Refuse(ApiName.EventQuestTeamList);
        play.Tap("ステージ 2");
        play.WaitFor("いまは入れません");
        play.Server.Interfere = null;
        play.Back();
        play.Tap("ステージ 2");
        play.WaitFor("チーム1");
    }

    [Theory]
    [InlineData("Start")]
    [InlineData("Skip")]
    public void Without_stamina_the_refill_opens(string button)
    {
        play.GoTo(Presenter.Home);
        DrainStamina();
        Open(1, 1);
        play.Tap(button);
        play.WaitFor("スタミナ回復");
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void A_challenge_is_paid_with_its_item_only_when_enough_are_held(bool isHeld, int paidWith)
    {
        ClearChapter(1, rank: 5);
        Open(1, 6);
        UnlockCostItemEntity item = Detail.cost_item_data;
        play.Arrange(call =>
        {
            if (item.have_count > 0)
                call.Pay(Reward.Item(item.item_id, item.have_count));
            if (isHeld)
                call.Grant(Reward.Item(item.item_id, item.cost_count));
        });
        GameManager.Instance.SaveManager.SetValue(SaveManager.Key.IsChallengeUseItem, isHeld ? 0 : 1);
        play.GoTo(Presenter.Home);
        Open(1, 6);
        Assert.False(play.Sees("StageLeft"));
        play.Tap("UseItem");
        play.Tap("Start");
        Assert.Equal(paidWith, Battle.QuestCostType);
    }

    [Fact]
    public void A_locked_skip_tells_why()
    {
        Open(2, 2);
        play.Tap("Skip");
        play.WaitFor(Detail.lock_skip_popup_text);
    }

    [Fact]
    public void A_skip_is_paid_and_its_gains_are_held_afterwards()
    {
        Open(1, 1);
        int before = Stamina;
        play.Tap("Skip");
        play.Tap("スキップ", near: "キャンセル");
        play.Host.RunUntil(() => play.Find<StageSkipRewardView>() is not null);
        for (int taps = 0; taps < 60 && play.Find<StageSkipRewardView>() is not null; taps++)
        {
            play.Host.Tap(new Vector2(0, -320));
            play.Host.Run(0.5);
        }
        Assert.Null(play.Find<StageSkipRewardView>());
        Assert.Equal(before - Detail.cost_stamina, Stamina);
        int[] shown = Held();
        play.Tap("StageRight");
        play.Tap("StageLeft");
        Assert.Equal(Held(), shown);

        static int[] Held() =>
            [.. Detail.reward_list.drop.Where(drop => drop.reward_type == (int)RewardType.Item).Select(drop => drop.have_count)];
    }

    [Fact]
    public void An_automatic_formation_makes_an_empty_team_ready()
    {
        Open(2, 2);
        play.Tap("03");
        play.Tap("Auto");
        play.Tap("決定");
        Assert.False(play.Sees("メンバーを選ぶ"));
        play.Tap("Start");
        Assert.Equal(3, Battle.TeamID);
    }

    [Theory]
    [InlineData(6, 90003, 0)]
    [InlineData(7, 90004, 3)]
    public void In_the_tutorial_only_the_formation_and_then_the_start_answer(int step, int battle, int message)
    {
        TutorialManager tutorial = GameManager.Instance.TutorialManager;
        tutorial.InjectProgress(step);
        play.GoTo(Presenter.Quest, WayTo(battle));
        play.WaitFor(tutorial.GetMessageData(message).Message);
        Assert.False(CanPress("Start"));
        play.Back();
        play.Tap("Auto");
        play.WaitFor(tutorial.GetMessageData(message + 1).Message);
        play.Tap("決定");
        play.WaitFor(tutorial.GetMessageData(message + 2).Message);
        Assert.False(CanPress("Auto"));
        Assert.InRange(Recommended(), 1, FormedPower());
        play.Tap("Start");
        Assert.Equal((battle, battle, true), (Battle.StageID, Battle.TeamID, Battle.IsMockBattle));

        static int Recommended() => ((QuestStageDetailRepository)RepositoryClient.Get(ApiName.TutorialStageDetail)!).result.hint_power;
        static int FormedPower() =>
            ((TeamListRepository)RepositoryClient.Get(ApiName.TutorialTeam)!).result.team_list[0].unit_list.Sum(unit => unit.power);
    }

    [Theory]
    [InlineData("再挑戦", Presenter.Battle, "autoButton")]
    [InlineData("編成を変える", Presenter.Quest, "Start")]
    [InlineData("強化する", Presenter.Chara, "Start")]
    public void A_defeat_tells_what_would_help_and_leads_there(string choice, Presenter next, string sign)
    {
        play.Arrange(call => call.SaveTeam(TeamSet.Ordinary, 1, Server.Team.Of([Uta], [])));
        GameManager.Instance.SaveManager.SetBattleSpeed(3);
        GameManager.Instance.SaveManager.SetBattleAuto(true);
        play.Host.FrameTime = 1.0 / 20;
        Open(2, 2);
        play.Tap("Start");
        Assert.True(play.Host.RunUntil(() => play.Sees(choice), 600), play.Describe());
        play.Settle();
        Assert.Contains(play.Texts, text => text.StartsWith("推奨戦力は"));
        play.Tap(choice);
        Assert.True(play.Host.RunUntil(() => play.Screen == next), play.Describe());
        play.Settle();
        // Go back several times, because some of the steps may only close the guide's pages.
        for (int steps = 0; steps < 6 && play.Screen == Presenter.Chara; steps++)
            play.Back();
        play.WaitFor(sign);
    }
}
