using VEM.Server;

namespace VEM.Tests;

public sealed class TeamMenuTests : SortieSceneTestBase
{
    [Fact]
    public void A_copy_brings_the_sisters_along()
    {
        play.GoTo(Presenter.Team);
        play.Tap("Copy");
        play.Tap("チーム2");
        play.Tap("コピー", near: "キャンセル");
        play.WaitFor("チームをコピーしました");
        play.Back();
        play.Tap("Right");
        play.WaitFor("チーム2");
        Assert.Equal((false, false), (play.Sees("メンバーを選ぶ"), play.Sees("シスターを選ぶ")));
    }

    [Fact]
    public void A_new_name_reaches_the_server_as_it_was_typed()
    {
        const string Name = "星 (A+B) #2?";
        play.GoTo(Presenter.Team);
        play.Tap("Right");
        play.Tap("名前変更");
        TextField field = play.Find<TextField>()!;
        field.Text = "";
        field.Type(Name);
        play.Tap("決定");
        play.WaitFor(Name);
        Assert.Equal(Name, play.Arrange(call => call.Player.Get<TeamBook>().NameOf(TeamSet.Ordinary, 2)));
    }

    [Fact]
    public void A_formation_gives_the_place_of_a_hidden_borrowed_sister_to_an_own_one()
    {
        const int Borrowed = Torte;
        play.Arrange(call => call.SaveTeam(TeamSet.Ordinary, 1, new Server.Team([], [new(Borrowed, IsBorrowed: true)])));
        play.GoTo(Presenter.Team);
        Assert.True(play.Sees("シスターを選ぶ"));
        play.Tap("おまかせ編成");
        play.Tap("決定");
        play.Settle();
        Server.Team formed = play.Arrange(call => call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, 1));
        Assert.Equal((5, 2), (formed.Characters.Length, formed.Sisters.Length));
        Assert.DoesNotContain(formed.Sisters, sister => sister.IsBorrowed);
        Assert.False(play.Sees("シスターを選ぶ"));
    }

    [Fact]
    public void A_hidden_borrowed_sister_keeps_her_place_when_the_characters_change()
    {
        Server.Team.Supporter[] sisters = [new(Torte, IsBorrowed: true), new(Mariela)];
        play.Arrange(call => call.SaveTeam(TeamSet.Ordinary, 1, new Server.Team([Akari], sisters)));
        play.GoTo(Presenter.Team);
        play.Tap("メンバーを選ぶ");
        play.Tap("決定");
        Assert.True(play.Sees("おまかせ編成"), play.Describe());
        Assert.Equal(sisters, play.Arrange(call => call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, 1)).Sisters);
    }

    [Fact]
    public void The_list_begins_at_the_member_whom_the_player_wants_to_replace()
    {
        play.GoTo(Presenter.Team);
        play.Tap(CharacterTable.Get(Kohaku).Name);
        play.WaitFor("変更中の仲間と入れ替わります");
        var rows = play.Find<TeamListView>()!.list.CurrentList.GetItemViews().OfType<UnitListItemView>();
        Assert.Equal([Kohaku], rows.Where(row => row is { Object.IsActive: true, Shown.IsSelect: true }).Select(row => row.CharaId));
    }

    [Fact]
    public void A_tap_on_an_empty_place_keeps_the_member_who_would_be_replaced()
    {
        play.Arrange(call => call.SaveTeam(TeamSet.Ordinary, 1, new Server.Team([Akari, Kohaku], [])));
        play.GoTo(Presenter.Team);
        play.Tap(CharacterTable.Get(Kohaku).Name);
        play.WaitFor("変更中の仲間と入れ替わります");
        TeamSlotView[] places = [.. play.Find<TeamAssignedView>()!.Object.GetAllInChildren<TeamSlotView>()];
        play.Host.Tap(places[4].Object);
        play.WaitFor("タップで編成・仲間をドラッグで入れ替え");
        var rows = play.Find<TeamListView>()!.list.CurrentList.GetItemViews().OfType<UnitListItemView>();
        play.Host.Tap(rows.First(row => row is { Object.IsActive: true, Shown.Assigned: false }).Object);
        play.Settle();
        Assert.Equal([Akari, Kohaku], places.Where(place => place.IsFilled).Take(2).Select(place => place.item.CharaId));
        Assert.Equal(3, places.Count(place => place.IsFilled));
    }

    [Fact]
    public void A_borrowed_sister_is_left_out_and_an_own_one_moves_up()
    {
        var entity = new TeamListItemEntity
        {
            sister_unit_list = [new() { sister_unit_id = 1, is_rental = 1 }, new() { sister_unit_id = 2 }],
        };
        using TeamModel team = TeamModel.Of(entity, dropsBorrowed: true);
        Assert.Equal([2, 0], team.Sisters.Select(sister => sister.GetIdValue()));
    }
}
