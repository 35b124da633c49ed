/*
 * Keeps the follow links between players, which stand in one FollowBook shared by the whole world.
 * RelationTo gathers the present links and limits, and Follow acts only if that result shows no
 * obstacle. FriendStart creates the first links of a new account, with residents found by their id
 * written as an open id.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Following other players, whether they are accounts or residents.</summary>
public static class Friends
{
    static FriendTable Table => FriendTable.Values;

    public static FollowBook Follows(this Call call) => call.World.State.Get<FollowBook>();

    public static Person[] FollowedBy(this Call call, string openId) =>
        call.Living(call.Follows().Links.Where(link => link.From == openId).Select(link => link.To));

    public static Person[] FollowersOf(this Call call, string openId) =>
        call.Living(call.Follows().Links.Where(link => link.To == openId).Select(link => link.From));

    /// <summary>
    /// Open ids that no longer lead to a person are dropped here, so links of deleted accounts
    /// neither show in lists nor use up a limit.
    /// </summary>
    static Person[] Living(this Call call, IEnumerable<string> openIds) => [.. openIds.Select(call.FindPerson).OfType<Person>()];

    /// <summary>Whether the caller and another player follow each other, and the limits that prevent a follow.</summary>
    public static ProfileFriendEntity RelationTo(this Call call, Person other)
    {
        string own = call.Player.OpenId;
        return new ProfileFriendEntity
        {
            is_follow = call.Follows().Has(own, other.OpenId).AsFlag(),
            is_follower = call.Follows().Has(other.OpenId, own).AsFlag(),
            own_follow_limit = (call.FollowedBy(own).Length >= Table.FollowLimit).AsFlag(),
            target_follower_limit = (IsAmong(other, Table.Crowded) || !call.HasRoomForFollower(other.OpenId)).AsFlag(),
        };
    }

    /// <returns>Whether the caller now follows the other player.</returns>
    public static bool Follow(this Call call, Person other)
    {
        // Refuses if the link exists, the caller's list is full, or the other player takes no more
        // followers. It doesn't compare the two players; FriendEndpoints.FindOther has already
        // excluded the caller.
        if (call.RelationTo(other) is not { is_follow: 0, own_follow_limit: 0, target_follower_limit: 0 })
            return false;
        string own = call.Player.OpenId;
        call.Follows().Add(own, other.OpenId);
        // The caller's own follower limit applies to the link back. If it is reached, the caller's
        // follow still stands. Add ignores a link that already exists, such as a welcomer's.
        if (IsAmong(other, Table.FollowingBack) && call.HasRoomForFollower(own))
            call.Follows().Add(other.OpenId, own);
        call.Did(DeedKind.PlayerFollowed);
        return true;
    }

    static bool HasRoomForFollower(this Call call, string openId) => call.FollowersOf(openId).Length < Table.FollowerLimit;

    static bool IsAmong(Person person, int[] residents) => person.Resident is { } resident && residents.Contains(resident.Id);

    sealed class FriendStart : IStartPart
    {
        public void Prepare(Call call, Start start)
        {
            bool isSeasoned = start == Start.Seasoned;
            // These links are added directly, without the limits, and count as no deed of the
            // player.
            foreach (int resident in Table.Welcomers.Concat(isSeasoned ? Table.SeasonedFollowers : []))
                call.Follows().Add($"{resident}", call.Player.OpenId);
            // These go through Follow, so limits, following back and the deed apply. The ids must
            // belong to existing residents.
            foreach (int resident in isSeasoned ? Table.SeasonedFollows : [])
                call.Follow(call.FindPerson($"{resident}")!);
        }
    }
}
