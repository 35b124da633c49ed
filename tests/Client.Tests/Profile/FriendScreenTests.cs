/*
 * Plays the friends screen against a host with a simulated server: lists of followed players,
 * followers and recommendations, the search by ID and the profile opened from a row. Tests open
 * the screen with Open, press buttons by their text or, where rows repeat a button's name, through
 * Press, and then read notices, counts and the names on display. Some first change the server's
 * data with play.Arrange, which has to happen before the screen loads its list. Refused makes one
 * server call fail until it is set back to null.
 */
using VEM.Profile;
using VEM.Server;

namespace VEM.Tests;

public sealed class FriendScreenTests : PeopleTestBase
{
    const string Mutual = "灯台もりのカイ";

    void Search(string id)
    {
        Tap("ID検索");
        // The search button stays disabled until an ID has been entered, so this check has to come
        // before Enter.
        Assert.False(CanPress("検索する"));
        Enter(id);
        Tap("検索する");
    }

    /// <summary>
    /// Finds the row by the player's name, climbs to its FriendListItemView and takes the button
    /// from there, as the rows have buttons of the same name. The player must be on display, or the
    /// search gives null.
    /// </summary>
    void Press(string button, string player) => Tap(play.Find(player)!.GetInParents<FriendListItemView>()!.Object.Child(button)!);

    /// <summary>
    /// Keeps the order of the texts on the screen and drops repeated ones, so that a resident shown
    /// twice counts once.
    /// </summary>
    string[] Names => [.. play.Texts.Intersect(Residents.All.Select(resident => resident.Name))];

    [Fact]
    public void Rows_follow_and_part_and_tell_why_not()
    {
        Open(Presenter.Friend);
        Tap("フォロワー");
        Press("followBtn_s", Mutual);
        AssertTold("すでにフォローしています");
        Press("followBtn_s", "オリオン座");
        AssertTold("対象のフォロワー数が上限のためフォローできません");
        Press("followBtn_s", "ミルクパン");
        AssertTold("フォローしました。");
        Press("UnFollowBtn_s", "オリオン座");
        // Declining must keep the row; only the second attempt, answered with yes, removes it.
        Tap("いいえ");
        AssertSees("オリオン座");
        Press("UnFollowBtn_s", "オリオン座");
        Tap("はい");
        AssertTold("フォロワー解除しました");
        Assert.DoesNotContain("オリオン座", Names);

        Tap("フォロー", near: "フォロワー");
        Press("followBtn", Mutual);
        Tap("いいえ");
        AssertSees("7/20");
        Press("followBtn", Mutual);
        Tap("はい");
        AssertSees("6/20", "フォロー解除しました");
    }

    [Fact]
    public void A_double_tap_asks_for_one_follower_only()
    {
        Open(Presenter.Friend);
        Tap("フォロワー");
        int before = Names.Length;
        SceneObject button = play.Find(Names[0])!.GetInParents<FriendListItemView>()!.Object.Child("UnFollowBtn_s")!;
        // The place is worked out once, before the first tap, so that the second tap hits the same
        // spot even if a question has opened over the row by then.
        Vector2 place = button.Place.ToWorld(button.Place.Rect.Center);
        for (int tap = 0; tap < 2; tap++)
        {
            play.Host.Tap(place);
            // Only 0.12 seconds pass between the taps, and the popup is not waited for. One yes
            // afterwards must take exactly one name off the list.
            play.Host.Run(0.12);
        }
        play.Settle();
        Tap("はい");
        play.Host.Run(2);
        Assert.Equal(before - 1, Names.Length);
    }

    [Fact]
    public void A_followed_recommendation_goes_and_the_others_stay_until_the_list_is_full()
    {
        // Follows residents from the end of the list until 19 are followed. TakeWhile looks at the
        // number before each step, and Count is what makes the lazy query run. With a limit of 20
        // just one more can be followed.
        play.Arrange(call =>
            Residents
                .All.Reverse()
                .TakeWhile(_ => call.FollowedBy(call.Player.OpenId).Length < 19)
                .Count(each => call.Follow(call.FindPerson($"{each.Id}")!))
        );
        Open(Presenter.Friend);
        Tap("おすすめ");
        // オリオン座 is left out because following that player is refused for another reason, a full
        // list of followers. Of three names at least two remain: the first fills the last place,
        // the second meets the limit.
        string[] shown = [.. Names.Take(3).Where(name => name != "オリオン座")];
        Press("followBtn", shown[0]);
        AssertTold("フォローしました。");
        Assert.DoesNotContain(shown[0], Names);
        Press("followBtn", shown[1]);
        AssertTold("フォロー数が上限のためフォローできません");
        // The followed row has to vanish without the recommendations being loaded a second time.
        Assert.Single(calls, ApiName.FriendRecommend);
    }

    [Fact]
    public void A_player_is_found_followed_and_lends_a_character()
    {
        play.Arrange(call => call.Follows().Links.Clear());
        Open(Presenter.Friend);
        AssertSees("フォローしていません");
        Tap("おすすめ");
        Search("123");
        AssertTold("プレイヤーは見つかりませんでした");
        // The ID is entered with the spaces with which it is displayed, and must still be found.
        Search("724 372 027");
        Assert.False(CanPress("フォロワー解除"));
        Tap("FollowButton");
        AssertTold("フォローしました。");
        AssertSees("フォロー解除");
        play.Hold("rentalChara");
        play.Settle();
        Assert.NotNull(play.Find<CharaDetailView>());
        play.Back();
        Tap("フォロー", near: "フォロワー");
        AssertSees("マーマレード", "1/20");
    }

    [Fact]
    public void The_way_back_from_the_trophies_reopens_the_profile_once()
    {
        Open(Presenter.Friend);
        Tap("フォロワー");
        Tap(Mutual);
        Tap("trophyButton");
        Assert.Equal(Presenter.Trophy, play.Screen);
        // Steps back until the trophies are left, at most three times, so that a screen that does
        // not close fails the test instead of hanging it.
        for (int i = 0; i < 3 && play.Screen == Presenter.Trophy; i++)
            play.Back();
        play.WaitFor("567 833 820");
        play.Hold("rentalChara");
        play.Settle();
        // One step back must be enough to return to the followers; if the profile had been
        // reopened twice, its ID would still be on display.
        play.Back();
        AssertSees("フォロワー数");
        Assert.DoesNotContain("567 833 820", play.Texts);
    }

    [Fact]
    public void The_way_back_from_a_recommended_players_trophies_leads_to_the_recommendations()
    {
        Open(Presenter.Friend);
        Tap("おすすめ");
        play.Tap("item0");
        Tap("trophyButton");
        for (int i = 0; i < 3 && play.Screen == Presenter.Trophy; i++)
            play.Back();
        Assert.Equal(Presenter.Friend, play.Screen);
        play.WaitFor("trophyButton");
    }

    [Fact]
    public void A_refused_tab_leaves_the_one_before()
    {
        Open(Presenter.Friend);
        // With the follower list refused, the tab must fall back to the followed players, and work
        // again once the refusal is lifted.
        Refused = ApiName.FriendFollowerList;
        Tap("フォロワー");
        Tap("閉じる");
        AssertSees("フォロー数");
        Refused = null;
        Tap("フォロワー");
        AssertSees("フォロワー数");
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_list() => new Walk(play, Presenter.Friend).Take(taps: 200, proof: () =>
        {
            // After the 200 taps the follower tab must still open and show its count.
            play.Tap("フォロワー");
            play.WaitFor("フォロワー数");
        });
}
