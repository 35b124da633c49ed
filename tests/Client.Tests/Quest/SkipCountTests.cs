namespace VEM.Tests;

public sealed class SkipCountTests : StagePopupTestBase
{
    static SkipPrice PriceOf(QuestStageDetailResultEntity stage, int challengesLeft = 0, string itemText = "")
    {
        var skip = new StageDetailSkipData();
        skip.InjectData(stage.skip_data, stage.is_skip > 0, stage.unlock_skip > 0);
        return SkipPrice.Of(stage, skip, challengesLeft, itemText);
    }

    [Fact]
    public void Runs_are_chosen_between_one_and_what_the_stamina_pays()
    {
        QuestStageDetailResultEntity stage = Detail();
        int held = stage.cost_stamina * 3 + 1;
        HeaderController.GetModel().SetStaminaCount(held);
        Task<int> asked = Open(new StageSkip(opener).AskCount(PriceOf(stage)));
        AssertSees("スタミナを消費してクエストをスキップします ", $"{held}", $"{held - stage.cost_stamina}");
        play.Tap("最大");
        Assert.Equal("1", After());
        play.Tap("最小");
        Assert.Equal($"{held - stage.cost_stamina}", After());
        play.Tap("最大");
        play.Tap("スキップ");
        Assert.Equal(3, play.Host.Await(asked));

        string After() => play.Find("afterNum")!.Get<Label>()!.Text;
    }

    [Fact]
    public void The_question_closes_together_with_the_screen_that_asks_it()
    {
        Task<int> asked = Open(new StageSkip(opener).AskCount(PriceOf(Detail())));
        Assert.NotNull(play.Find<PopupStageSkipView>());
        opener.Dispose();
        play.Settle();
        Assert.Null(play.Find<PopupStageSkipView>());
        Assert.True(asked.IsCanceled);
    }

    [Theory]
    [InlineData("item_0010001", 2, 7, 10, "チケット", 3)]
    [InlineData("item_0010001", 2, 7, 2, "チケット", 2)]
    [InlineData("item_0010001", 0, 7, 10, "チケット", 0)]
    [InlineData("item_0010001", -1, 7, 5, "挑戦回数", 4)]
    [InlineData("", 2, 7, 3, "挑戦回数", 3)]
    public void Without_stamina_a_ticket_pays_or_else_challenges(string ticket, int cost, int held, int limit, string name, int most)
    {
        var stage = new QuestStageDetailResultEntity
        {
            skip_data = new()
            {
                item_illust_id = ticket,
                cost_count = cost,
                have_count = held,
                skip_limit = limit,
            },
        };
        SkipPrice price = PriceOf(stage, challengesLeft: 4);
        Assert.Equal((name, most, name == "チケット"), (price.Name, price.MostRuns, price.ItemPath.Length > 0));
    }

    [Fact]
    public void The_count_never_leaves_its_range()
    {
        using var skip = new PopupStageSkipModel(SkipPrice.OfDailyClears(left: 2, most: 3));
        skip.Step(StepCountBtn.MinusBtn);
        Assert.Equal((1, 1), (skip.UseNum.CurrentValue, skip.AfterNum));
        skip.Step(StepCountBtn.PlusBtn);
        skip.Step(StepCountBtn.PlusBtn);
        Assert.Equal((2, 0), (skip.UseNum.CurrentValue, skip.AfterNum));
    }

    [Fact]
    public void Where_no_run_can_be_paid_the_player_can_only_leave()
    {
        Task<int> asked = Open(new StageSkip(opener).AskCount(SkipPrice.OfCampItem(held: 0, "item_0010001"), "人間の陣"));
        AssertSees("人間の陣", "本日クリア済みのためスキップしますか？", "残り挑戦可能回数", "-1");
        List<VEMButton> buttons = play.Find<PopupStageSkipView>()!.Object.GetAllInChildren<VEMButton>();
        Assert.Equal(2, buttons.Count(button => button.interactable));
        play.Back();
        Assert.Equal(0, play.Host.Await(asked));
    }
}
