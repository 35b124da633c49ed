using VEM.Server;

namespace VEM.Tests;

public sealed class EventMissionTests
{
    const int Quest = 777;

    sealed class Event(bool hasDaily) : IMissionKeeper
    {
        public IEnumerable<MissionList> Lists =>
            new[]
            {
                ListOf(901, MissionListKind.Event, "かぼちゃを集めよう"),
                ListOf(902, MissionListKind.EventDaily, "今日のかぼちゃ"),
            }.Take(hasDaily ? 2 : 1);

        static MissionList ListOf(int id, MissionListKind kind, string name) =>
            new(
                id,
                kind,
                name,
                [
                    new(id, name, [Reward.Stones(7)]) { Measure = Measure.Rank },
                    new(id * 10, "仲間に会おう", [Reward.Sister(Vespera)]) { Deed = DeedKind.GiftGiven, Link = new(MoveType.CharaList) },
                ]
            )
            {
                Period = Calendar.Week,
                Quest = Quest,
            };
    }

    [Theory]
    [InlineData(true, EventMissionType.ThemeEvent, ApiName.ThemeEventMissionRecive)]
    [InlineData(false, EventMissionType.Camp, ApiName.CampMissinoRecive)]
    public void The_popup_receives_through_its_own_endpoint_and_follows_a_challenge(bool hasDaily, EventMissionType type, ApiName receive)
    {
        using var play = new PlayHost(options: options => options with { Extras = [new Event(hasDaily)] });
        List<bool> more = Open(play, type);
        Assert.Equal(hasDaily, play.Sees("今日のかぼちゃ"));

        play.Tap("期間限定");
        play.WaitFor("かぼちゃを集めよう");
        play.Tap("受け取り");
        play.WaitFor("×7");
        Assert.Equal([hasDaily], more);
        Assert.NotNull(RepositoryClient.Get(receive));
        play.Back();
        play.Settle();
        Assert.False(play.Sees("受け取り"));

        play.Tap("挑戦");
        play.Settle();
        Assert.Equal(Presenter.Chara, play.Screen);
    }

    [Fact]
    public void A_refused_receive_closes_the_popup_with_its_old_rows()
    {
        using var play = new PlayHost(options: options => options with { Extras = [new Event(hasDaily: false)] });
        Open(play, EventMissionType.ThemeEvent);
        play.Arrange(call => call.Player.Get<MissionBook>().Sheets[901].Value.Received.Add(901));
        play.Tap("受け取り");
        play.WaitFor("受け取れるミッション報酬がありません。\n終了したミッションの報酬は、プレゼントボックスに届きます。");
        play.Back();
        play.Settle();
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    /// <returns>A list that grows each time the player receives rewards. The new entry tells whether there are more to receive.</returns>
    static List<bool> Open(PlayHost play, EventMissionType type)
    {
        play.GoTo(Presenter.Warehouse);
        play.ClosePopups();
        RepositoryClient
            .Get<EventQuestMissionListRequest, EventQuestMissionListRepository>(ApiName.WorldRaidMissionList, new() { quest_id = Quest })
            .Forget();
        play.Settle();
        var list = (EventQuestMissionListRepository)RepositoryClient.Get(ApiName.WorldRaidMissionList)!;
        List<bool> more = [];
        var model = new PopupEventMissionModel(type, Quest, list.result) { ReceiveAction = more.Add };
        PopupController.Show<PopupEventMissionPresenter>(model, immediately: false).Forget();
        play.WaitFor("期間限定");
        return more;
    }
}
