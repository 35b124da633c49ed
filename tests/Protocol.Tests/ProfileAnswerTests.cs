/*
 * Reads a profile, a friend list and a friend setting from JSON and compares fields at several
 * depths. The three reads are independent, though they run in order within one test.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class ProfileAnswerTests
{
    [Fact]
    public void Profile_and_friends()
    {
        var profile = WireJson
            .Read<ProfileDataRepository>(
                """
                {"result":{"user_name":"ユイ","open_id":"0012345","birthday":"","profile_unit":{"unit_id":1001,"unit_view_type":2},
                "rental_unit":{"unit_id":1002,"lv":70},
                "main_quest_progress":[{"class_type":2,"now_count":4,"max_count":90}],"friend_data":{"is_follower":1,"is_follow":0,
                "own_follow_limit":0,"target_follower_limit":1},"icon_frame_is_skeleton":1}}
                """
            )
            .result;
        // open_id must stay a text: as a number, "0012345" would become 12345 and lose its leading
        // zeros. The two units have different ids and fields, so each must fill its own object.
        Assert.Equal(
            ("ユイ", "0012345", 2, 70),
            (profile.user_name, profile.open_id, profile.profile_unit.unit_view_type, profile.rental_unit.lv)
        );
        Assert.Equal(
            (2, 4, 90),
            (profile.main_quest_progress[0].class_type, profile.main_quest_progress[0].now_count, profile.main_quest_progress[0].max_count)
        );
        // The flags are the numbers 0 and 1, not JSON booleans. Within each pair the values
        // differ, so swapping is_follower with is_follow, or the two limits, would fail.
        Assert.Equal(
            (1, 0, 0, 1),
            (
                profile.friend_data.is_follower,
                profile.friend_data.is_follow,
                profile.friend_data.own_follow_limit,
                profile.friend_data.target_follower_limit
            )
        );

        var friends = WireJson
            .Read<FriendListRepository>(
                """
                {"result":{"follow_count":1,"max_follow_count":50,"user_list":[{"open_id":"77","mutual_follows":1,
                "profile_unit":{"icon_frame_illust_id":"frame_3"}}]}}
                """
            )
            .result;
        Assert.Equal(
            (50, "77", "frame_3"),
            (friends.max_follow_count, friends.user_list[0].open_id, friends.user_list[0].profile_unit.icon_frame_illust_id)
        );
        // Unlike the 0 and 1 flags of the profile, is_success is a real JSON boolean and needs a
        // bool field.
        Assert.True(WireJson.Read<FriendSettingRepository>("""{"result":{"is_success":true}}""").result.is_success);
    }
}
