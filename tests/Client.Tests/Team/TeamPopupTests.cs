using VEM.Server;

namespace VEM.Tests;

public sealed class TeamPopupTests : StagePopupTestBase
{
    Task<IPopupData> Open<T>(IPopupModel model)
        where T : PopupPresenterBase, new()
    {
        Task<IPopupData> answer = opener.Popup<T>(model);
        play.Host.Run(1);
        return answer;
    }

    [Theory]
    [InlineData("一番隊", "一番隊", false)]
    [InlineData(" 　", " 　", false)]
    [InlineData("一番\\隊😀", "一番隊", false)]
    [InlineData("あいうえおかきくけこさしす", "あいうえおかきくけこさし", true)]
    public void Only_a_clean_and_new_name_can_be_confirmed(string typed, string kept, bool canDecide)
    {
        var name = new PopupChangeTeamNameModel("一番隊");
        Task<IPopupData> answer = Open<PopupChangeTeamNamePresenter>(name);
        TextField field = play.Find<TextField>()!;
        field.Text = "";
        field.Type(typed);
        play.Host.Tap(play.Find<PopupChangeTeamNameView>()!.btns[DialogButton.Yes].Object);
        play.Host.Run(1);
        Assert.Equal((kept, kept, canDecide), (name.TeamName, field.Text, answer.IsCompleted));
    }

    [Fact]
    public void A_full_name_takes_nothing_more_and_keeps_its_end()
    {
        const string full = "あいうえおかきくけこさし";
        Open<PopupChangeTeamNamePresenter>(new PopupChangeTeamNameModel(full));
        TextField field = play.Find<TextField>()!;
        field.Key(EditKey.Home);
        field.Type("ん");
        Assert.Equal(full, field.Text);
    }

    [Fact]
    public void Conditions_add_up_until_the_strongest_are_asked_for()
    {
        var wish = new PopupTeamAutoModel(Enum.GetValues<TeamAutoButtonType>());
        Open<PopupTeamAutoPresenter>(wish);
        foreach (string button in (string[])["闇", "最大戦力", "水", "炎", "雷", "雷", "人間", "無所属", "優先する", "優先する"])
            play.Tap(button);
        play.Tap("決定");
        Assert.Equal(
            [
                [1, 2],
                [1],
                [],
                [0],
            ],
            [wish.GetSelectedAttributes(), wish.GetSelectCamp(), wish.GetSelectAttack(), wish.GetSelectAffiliation()]
        );
        Assert.True(wish.UseEffect);
    }

    [Fact]
    public void In_a_lesson_only_its_button_closes_the_conditions()
    {
        Open<PopupTeamAutoPresenter>(new PopupTeamAutoModel([TeamAutoButtonType.Attribute]) { IsTutorial = true });
        play.Host.Run(2);
        play.Host.Tap(new Vector2(0, -350));
        play.Settle();
        Assert.True(play.Sees("決定"));
        play.Tap("決定");
        Assert.False(play.Sees("決定"));
    }

    [Fact]
    public void A_team_is_copied_over_the_tapped_one_after_a_question()
    {
        TeamListItemEntity[] teams = play.Arrange(call => call.DescribeTeams(TeamSet.Ordinary)).team_list;
        var copy = new PopupTeamListModel(teams.Select(team => TeamModel.Of(team)), currentTeamId: 1);
        Task<IPopupData> answer = Open<PopupTeamListPresenter>(copy);
        play.Host.Tap(play.Find(teams[0].team_name)!);
        play.Settle();
        Assert.False(play.Sees("チームコピー確認"));
        play.Tap(teams[2].team_name);
        play.Back();
        play.Tap(teams[1].team_name);
        play.Tap("コピー");
        play.WaitFor("チームをコピーしました");
        play.Back();
        play.Host.Await(answer);

        Assert.True(copy.IsCopied);
        Assert.Equal(
            [5, 5, 0],
            play.Arrange(call => call.DescribeTeams(TeamSet.Ordinary)).team_list.Take(3).Select(team => team.unit_list.Length)
        );
    }
}
