using VEM.Battle;

namespace VEM.Tests;

public sealed class SkipResultTests : StagePopupTestBase
{
    const string Hint = "もう一度タップでスキップ";
    const string CloseHint = "タップして閉じる";
    static readonly Vector2 beside = new(0, -300);

    /// <summary>A point on the strip of rewards, but not on an icon.</summary>
    static readonly Vector2 amongIcons = new(0, 80);

    BattleSkipResultEntity Skip() =>
        Call<BattleSkipRequestEntity, BattleSkipRepository>(
            ApiName.BattleSkip,
            new()
            {
                stage_id = FirstStage,
                exec_count = 3,
                team_id = 1,
            }
        ).result;

    void Tap()
    {
        play.Host.Tap(beside);
        play.Host.Run(0.3);
    }

    Task Watch(BattleSkipResultEntity result)
    {
        Task shown = new StageSkip(opener).Show(result);
        Assert.True(play.Host.RunUntil(() => play.Find<SkipAnimation>() is not null));
        return shown;
    }

    [Fact]
    public void The_first_tap_shows_the_hint_and_the_second_ends_the_direction()
    {
        BattleSkipResultEntity result = Skip();
        result.user_data.after.rank = result.user_data.before.rank;
        Task shown = Watch(result);
        Assert.DoesNotContain(Hint, play.Texts);
        Tap();
        AssertSees(Hint);
        Assert.NotNull(play.Find<SkipAnimation>());
        Tap();
        Assert.Null(play.Find<SkipAnimation>());
        play.WaitFor(CloseHint);
        AssertSees($"{result.get_user_exp}");
        play.Host.Tap(play.Find<BattleResultReward>()!.Object.GetInChildren<CommonIconView>()!.Object);
        play.WaitFor(result.drop_reward_list[0].name);
        play.Settle();
        play.Back();
        play.Host.Tap(amongIcons);
        play.Host.Run(0.3);
        Assert.True(shown.IsCompletedSuccessfully);
        Assert.Null(play.Find<StageSkipRewardView>());
    }

    [Fact]
    public void A_new_rank_follows_the_rewards_even_when_there_are_none()
    {
        BattleSkipResultEntity result = Skip();
        result.drop_reward_list = [];
        result.user_data.before.rank = 76;
        result.user_data.after.rank = 77;
        Task shown = Watch(result);
        play.WaitFor(CloseHint);
        Tap();
        play.WaitFor("77");
        play.Host.Await(shown);
    }

    [Fact]
    public void The_result_goes_with_the_screen_that_shows_it()
    {
        Task shown = Watch(Skip());
        opener.Dispose();
        play.Host.Run(0.2);
        Assert.True(shown.IsCanceled);
        Assert.Null(play.Find<StageSkipRewardView>());
    }

    [Theory]
    [InlineData("Akari")]
    [InlineData("Ruri")]
    [InlineData("Uta")]
    [InlineData("Kureha")]
    [InlineData("Tsubaki")]
    public void Every_direction_has_its_figures_and_ends_by_itself(string name)
    {
        using IDisposableAsset<Template> template = play.Host.Await(
            AssetWrapper<Template>.Load($"Assets/Prefabs/Popup/Quest/Skip/{name}.prefab")
        )!;
        var direction = template.Value.Instantiate<SkipAnimation>(PopupController.GetLayer(PopupLayer.First)!);
        Assert.All(direction.Object.GetAllInChildren<SkeletonGraphic>(), figure => Assert.True(figure.IsValid));
        play.Host.Await(direction.PlayToEnd(), seconds: 4);
    }
}
