using System.Text.RegularExpressions;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class FriendTests : ServerTestBase
{
    const string FollowsBack = "589570174";
    const string Crowded = "615033372";

    async Task<bool> Do(ApiName name, string id) =>
        (await Ask<FriendSettingRepository>(name, new FriendSettingRequest { open_id = id })).result.is_success;

    async Task<FriendListEntity> List(ApiName name) => (await Ask<FriendListRepository>(name)).result;

    async Task<ProfileDataEntity> Profile(string id = "") =>
        (await Ask<ProfileDataRepository>(ApiName.ProfileData, new ProfileDataRequest { open_id = id })).result;

    [Fact]
    public async Task A_follow_is_refused_for_the_reason_that_the_profile_shows()
    {
        await SignIn();
        foreach (string nobody in new[] { Player.OpenId, "0" + Player.OpenId, "999", "" })
            Assert.False(await Do(ApiName.FriendFollow, nobody) || await Do(ApiName.FriendSearch, nobody));
        Assert.Equal((false, 1), (await Do(ApiName.FriendFollow, Crowded), (await Profile(Crowded)).friend_data.target_follower_limit));
        Assert.True(await Do(ApiName.FriendFollow, FollowsBack));
        Assert.False(await Do(ApiName.FriendFollow, "0" + FollowsBack));
        Assert.True((await Profile(FollowsBack)).friend_data is { is_follow: 1, is_follower: 1, own_follow_limit: 0 });

        foreach (Resident resident in Residents.All)
            await Do(ApiName.FriendFollow, $"{resident.Id}");
        FriendListEntity follows = await List(ApiName.FriendFollowList);
        Assert.Equal((20, 20, 1), (follows.follow_count, follows.user_list.Length, (await Profile(Crowded)).friend_data.own_follow_limit));
        FriendListEntity others = await List(ApiName.FriendRecommend);
        Assert.Empty(
            others.user_list.Select(row => row.open_id).Intersect(follows.user_list.Select(row => row.open_id).Append(Player.OpenId))
        );
    }

    [Fact]
    public async Task Accounts_see_each_other_until_one_is_deleted()
    {
        await SignIn(platformId: 8);
        string other = Player.OpenId;
        await SignIn();
        string first = Player.OpenId;
        await Ask<ProfileChangeCharaRepository>(
            ApiName.ProfileCharaChange,
            new ProfileChangeCharaRequest { unit_id = 1002001, unit_view_type = 2 }
        );
        await Ask<ProfileChangeIconFrameRepository>(ApiName.ChangeIconFrame, new ProfileChangeIconFrameRequest { icon_frame_id = 3 });
        await Do(ApiName.FriendFollow, other);

        await Restart();
        await SignIn(platformId: 8);
        FriendListEntity followers = await List(ApiName.FriendFollowerList);
        ProfileUnitIconEntity icon = followers.user_list.Single(row => row.open_id == first).profile_unit;
        Assert.Equal((1002001, 2, "frame_0003"), (icon.unit_id, icon.unit_view_type, icon.icon_frame_illust_id));
        Assert.Equal(followers.follower_count, (await Ask<HomeDataRepository>(ApiName.HomeData)).result.get_friend_point_data.follow_count);

        await SignIn();
        await Ask<AccountDeleteRepository>(ApiName.AccountDelete, new AccountDeleteRequest());
        await SignIn(platformId: 8);
        Assert.Equal(followers.follower_count - 1, (await List(ApiName.FriendFollowerList)).follower_count);
    }

    [Fact]
    public async Task Every_resident_has_a_profile_and_lends_a_character()
    {
        await SignIn();
        foreach (string id in Residents.All.Select(resident => $"{resident.Id}"))
        {
            ProfileDataEntity profile = await Profile(id);
            Assert.Equal([1, 2], profile.main_quest_progress.Select(each => each.class_type));
            UnitEntity lent = (
                await Ask<ProfileUnitDetailRepository>(ApiName.ProfileCharaDetail, new ProfileUnitDetailRequest { open_id = id })
            ).result;
            Assert.Equal((profile.rental_unit.unit_id, profile.rental_unit.lv), (lent.unit_id, lent.lv));
            Assert.InRange(lent.lv, 1, lent.max_lv);
        }
    }

    [Fact]
    public async Task A_profile_agrees_with_the_book_and_the_shelf_whoever_looks_at_it()
    {
        await SignIn();
        string owner = Player.OpenId;
        var battleDress = new ProfileChangeCharaRequest { unit_id = 1002001, unit_view_type = 2 };
        await Ask<ProfileChangeCharaRepository>(ApiName.ProfileCharaChange, battleDress);
        var book = (await Ask<PictureBookListRepository>(ApiName.PictureBookList)).result;
        ProfileDataEntity own = await Profile();
        Assert.Equal(book.equip_book_list.SelectMany(part => part.equip_list).Count(kind => kind.is_get > 0), own.equip_book_count);

        await SignIn(platformId: 8);
        Arrange(call => call.Player.Get<TrophyBook>().Won.Clear());
        Arrange(call => call.Player.Get<StoryBook>().Read.Clear());
        Arrange(call => call.AscentOf(TowerTable.Normal).Stages.Results.Clear());
        Assert.True(await Profile() is { trophy_count: 0, main_adv_count: 0, tower_quest_get_star_count: 0 });
        Assert.Equal(CountsOf(own), CountsOf(await Profile(owner)));
        Assert.DoesNotContain(0, CountsOf(own));

        foreach (string id in Residents.All.Select(resident => $"{resident.Id}").Append(owner))
        {
            ProfileDataEntity profile = await Profile(id);
            var shelf = (await Ask<TrophyTopRepository>(ApiName.TrophyTop, new TrophyTopRequest { open_id = id })).result;
            int trophies = shelf.category_list.SelectMany(category => category.event_list).Sum(past => past.trophy_list.Length);
            Assert.Equal((profile.trophy_count, profile.profile_unit.unit_view_type), (trophies, shelf.profile_unit.unit_view_type));
        }

        static int[] CountsOf(ProfileDataEntity of) =>
            [of.main_quest_progress[0].now_count, of.main_adv_count, of.equip_book_count, of.trophy_count, of.tower_quest_get_star_count];
    }

    [Theory]
    [InlineData("星 (a+b)", true, true)]
    [InlineData("1234567890123", false, true)]
    [InlineData("12345678901234567890\n12345678901234567890", false, true)]
    [InlineData("12345678901234567890\n123456789012345678901", false, false)]
    [InlineData("a\nb", false, true)]
    [InlineData("a\nb\nc", false, false)]
    [InlineData("a\tb", false, false)]
    [InlineData(" 　", false, false)]
    [InlineData("\u200B\u3164", false, false)]
    [InlineData("運\n営", false, false)]
    [InlineData("ADMIN", false, false)]
    public async Task A_text_is_checked_twice_and_stored_plain(string text, bool isName, bool isComment)
    {
        await SignIn();
        string sent = Regex.Escape(text);
        var name = await Ask<ProfilePlayerNameCheckRepository>(
            ApiName.ProfileNameCheck,
            new ProfilePlayerNameCheckRequest { user_name = sent }
        );
        var comment = await Ask<ProfileCommentCheckRepository>(
            ApiName.ProfileCommentCheck,
            new ProfileCommentCheckRequest { comment = sent }
        );
        Assert.Equal((isName, isComment), (name.result.is_success == 1, comment.result.is_success == 1));
        await Ask<CommonRepository>(ApiName.ProfileNameChange, new ProfilePlayerNameChangeRequest { user_name = sent, text_id = 1 });
        await Ask<CommonRepository>(ApiName.ProfileCommentChange, new ProfileCommentChangeRequest { comment = sent, text_id = 1 });
        ProfileDataEntity profile = await Profile();
        Assert.Equal((isName, isComment), (profile.user_name == text, profile.comment == text));
    }

    [Fact]
    public async Task What_is_not_the_players_to_set_is_refused()
    {
        await SignIn();
        await AssertRefused(ApiName.ProfileSettingBirthday, new ProfileSettingBirthdayRequest { month = 2, day = 30 });
        await Ask<CommonRepository>(ApiName.ProfileSettingBirthday, new ProfileSettingBirthdayRequest { month = 2, day = 29 });
        await AssertRefused(ApiName.ProfileSettingBirthday, new ProfileSettingBirthdayRequest { month = 1, day = 1 });
        await AssertRefused(ApiName.ProfileNameChange, new ProfilePlayerNameChangeRequest { user_name = "a", text_id = 0 });
        await AssertRefused(ApiName.ChangeIconFrame, new ProfileChangeIconFrameRequest { icon_frame_id = 8 });
        await AssertRefused(ApiName.ProfileCharaChange, new ProfileChangeCharaRequest { unit_id = 7, unit_view_type = 1 });
        Assert.Equal("2月29日", (await Profile()).birthday);

        async Task AssertRefused(ApiName name, IRequest request) =>
            Assert.Equal(Refusal.NoticeOnly, (await Ask<CommonRepository>(name, request)).code);
    }
}
