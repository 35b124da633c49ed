/*
 * Feeds server entities to a HomeModel without a screen or a server, and checks what it derives
 * from them: places, marks, banners, campaigns and buttons. xUnit creates the class anew for each
 * test case and disposes it afterwards, so no case sees the position or data of another. Tests of
 * server data call InjectData before they read anything, while the swipes need no data.
 */
using static VEM.Home.HomeScreenPosition;

namespace VEM.Tests;

public sealed class HomeModelTests : IDisposable
{
    readonly HomeModel model = new();

    public void Dispose() => model.Dispose();

    /// <summary>
    /// The places lie in the order Left, Center, Right, and isRight leads one step towards Right.
    /// The direction is the opposite of the step: from Center to Right it is -1. At an end,
    /// ChangeScreenPosition returns false and the place stays.
    /// </summary>
    [Theory]
    [InlineData(Center, true, Right, -1)]
    [InlineData(Center, false, Left, 1)]
    [InlineData(Left, true, Center, -1)]
    [InlineData(Left, false, Left, 0)]
    [InlineData(Right, true, Right, 0)]
    [InlineData(Right, false, Center, 1)]
    public void A_swipe_goes_one_place_on_and_stops_at_the_ends(HomeScreenPosition from, bool isRight, HomeScreenPosition to, int way)
    {
        // A new model already stands at Center, so the Center rows check the starting place as
        // well.
        if (from != Center)
            model.SetScreenPosition(from);
        Assert.Equal(from != to, model.ChangeScreenPosition(isRight));
        Assert.Equal(to, model.GetScreenPosition());
        // Nothing moves at an end, so there is no pair of directions to compare.
        if (from == to)
            return;
        // When the player swipes, the old and the new place move together. The third place doesn't move.
        Assert.Equal((way, way), (model.GetScreenMoveDirection(from), model.GetScreenMoveDirection(to)));
        Assert.Equal(0, model.GetScreenMoveDirection(Enum.GetValues<HomeScreenPosition>().First(place => place != from && place != to)));
    }

    [Fact]
    public void The_edges_tell_of_stories_beyond_them()
    {
        // The character in the middle has a new story, the one on the left a played one. There is nobody on the right.
        model.InjectData([Unit(1, Akari, story: 5, isNew: true), Unit(3, Ruri, story: 6, isNew: false), Unit(2, 0, story: 7, isNew: true)]);
        // Nobody stands on the right (id 0), so that side has no mark, although its story is
        // flagged as new.
        Assert.Equal("left played", Marks());
        model.SetScreenPosition(Left);
        Assert.Equal("right new", Marks());
        // Both other places lie to the left now. Center has a new story and Left a played one, and
        // the mark says new.
        model.SetScreenPosition(Right);
        Assert.Equal("left new", Marks());

        string Marks() =>
            string.Join(
                ", ",
                new[]
                {
                    Mark("left", model.GetLeftAdvAnnounceIsDisplayed(), model.GetLeftAdvAnnounceIsNotPlayed()),
                    Mark("right", model.GetRightAdvAnnounceIsDisplayed(), model.GetRightAdvAnnounceIsNotPlayed()),
                }.Where(mark => mark.Length > 0)
            );

        static string Mark(string side, bool isShown, bool isNew) => isShown ? $"{side} {(isNew ? "new" : "played")}" : "";
    }

    static HomeUnitEntity Unit(int position, int id, int story, bool isNew) =>
        new()
        {
            position = position,
            unit_illust_id = id,
            adv_info = { adv_id = story, notice_flg = isNew ? 1 : 0 },
        };

    [Fact]
    public void Banners_stand_in_their_order_and_campaigns_that_say_the_same_once()
    {
        // The banners are given as 3, 1, 2 and get their ids from the sorted order, starting at 0.
        // An end date loses its time, one that can't be parsed becomes 0001/01/01, and a missing
        // one stays empty.
        var home = new HomeDataRepository
        {
            result =
            {
                bg_list = [new BgEntity { screen_type = 3, bg_id = "home_bg_harbor_2" }],
                banner_list =
                [
                    new BannerEntity { order_no = 3, file_name = "c" },
                    new BannerEntity
                    {
                        order_no = 1,
                        file_name = "a",
                        period_data = { end_date = "2024-05-31 23:59:00" },
                    },
                    new BannerEntity
                    {
                        order_no = 2,
                        file_name = "b",
                        period_data = { end_date = "soon" },
                    },
                ],
                campaign_list = [Campaign("A"), Campaign("A"), Campaign("B")],
            },
        };
        model.InjectData(home);
        Assert.Equal(
            ["0 a 2024/05/31", "1 b 0001/01/01", "2 c "],
            model
                .SubBannerList.ListItems.Cast<HomeBannerModel>()
                .Select(banner => $"{banner.GetIdValue()} {banner.FileName} {banner.ScheduleEnd}")
        );
        Assert.Equal(["0 A", "1 B"], model.CampaignModels.Cast<CampaignModel>().Select(row => $"{row.GetIdValue()} {row.Detail}"));
        // Both values come from the background "home_bg_harbor_2": "harbor" names the picture and
        // the 2 at the end is the time of day.
        Assert.Equal("Assets/AssetBundles/Sprites/Bg/Home/Jukebox/jukebox_harbor.png", model.GetJukeBoxPath());
        Assert.Equal(2, model.TimeOfDay);
    }

    static CampaignEntity Campaign(string detail) => new() { detail = detail };

    [Fact]
    public void Buttons_show_what_the_server_counts()
    {
        var home = new HomeDataRepository
        {
            result =
            {
                button_data =
                {
                    info = { is_batch = 1 },
                    mission = { is_batch = 1, batch_count = 5 },
                    menu = { is_item_batch = 1 },
                    comeback_mission = { mission_group_id = 7, batch_count = 2 },
                },
            },
        };
        model.InjectData(home);
        // The badge and its count are independent: Information has a badge with count 0,
        // ComeBackMission a count of 2 without a badge. The group id 7 makes the latter active,
        // while the special mission has no group and is missing from the text.
        Assert.Equal(
            "Information 0 !, Mission 5 !, Present 0, Menu 1 !, ComeBackMission 2",
            string.Join(", ", model.Buttons.Select(Describe).Where(text => text.Length > 0))
        );
        Assert.Equal((0, 7), (model.SpecialMissionGroupId, model.ComeBackMissionId));

        // A button's index in Buttons is its HomeBtnType, so the order of that list is checked
        // too. Inactive buttons give an empty text, which the caller drops.
        static string Describe(ButtonModel button, int index) =>
            button.Active.CurrentValue
                ? $"{(HomeBtnType)index} {button.BadgeCount.CurrentValue}{(button.Badged.CurrentValue ? " !" : "")}"
                : "";
    }
}
