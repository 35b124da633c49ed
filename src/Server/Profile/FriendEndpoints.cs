/*
 * Serves the friend lists, the search, and following and unfollowing. The three lists differ only
 * in the people they pass to List, which adds the caller's own counts and limits. The four actions
 * share Act, which finds the other player and reports the result as is_success.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class FriendEndpoints : IEndpoints
{
    const int Recommended = 10;

    public void Add(EndpointTable table)
    {
        table.On(ApiName.FriendFollowList, call => List(call, LatestFirst(call.FollowedBy(call.Player.OpenId))));
        table.On(ApiName.FriendFollowerList, call => List(call, LatestFirst(call.FollowersOf(call.Player.OpenId))));
        table.On(ApiName.FriendRecommend, call => List(call, Candidates(call)));
        // The search does nothing beyond finding the player, so its success means that the open id
        // belongs to somebody else.
        Act(ApiName.FriendSearch, (_, _) => true);
        Act(ApiName.FriendFollow, Friends.Follow);
        Act(ApiName.FriendUnFollow, (call, other) => call.Follows().Remove(call.Player.OpenId, other.OpenId));
        // The arguments are swapped against the line above: this removes the other player's link
        // to the caller.
        Act(ApiName.FriendUnFollower, (call, other) => call.Follows().Remove(other.OpenId, call.Player.OpenId));

        void Act(ApiName name, Func<Call, Person, bool> act) =>
            table.On<FriendSettingRequest, FriendSettingEntity>(name, (call, request) =>
                new() { is_success = FindOther(call, request.open_id) is { } other && act(call, other) }
            );
    }

    /// <summary>
    /// Gives null for the caller's own id as well as for an unknown one, so nobody can follow
    /// themselves here. Act then answers with is_success false instead of a refusal.
    /// </summary>
    static Person? FindOther(Call call, string openId) =>
        call.FindPerson(openId) is { } person && person.OpenId != call.Player.OpenId ? person : null;

    /// <summary>
    /// Links are stored in the order of following, so the lists are sorted anew by when people were
    /// last seen.
    /// </summary>
    static IEnumerable<Person> LatestFirst(Person[] people) => people.OrderByDescending(person => person.LastSeen);

    static IEnumerable<Person> Candidates(Call call)
    {
        string own = call.Player.OpenId;
        // Shuffling comes before Take, so the ten are drawn from all candidates. People who follow
        // the caller remain candidates until followed back.
        return call
            .Chance.Shuffled(call.Everybody().Where(each => each.OpenId != own && IsPlayed(each) && !call.Follows().Has(own, each.OpenId)))
            .Take(Recommended);

        // Residents have no account and always pass.
        bool IsPlayed(Person each) => each.Account is not { } account || call.World.Accounts.IsPlayed(account);
    }

    /// <summary>
    /// The counts describe the caller and not the people listed, so recommendations carry them
    /// unchanged.
    /// </summary>
    static FriendListEntity List(Call call, IEnumerable<Person> people) =>
        new()
        {
            follow_count = call.FollowedBy(call.Player.OpenId).Length,
            max_follow_count = FriendTable.Values.FollowLimit,
            follower_count = call.FollowersOf(call.Player.OpenId).Length,
            max_follower_count = FriendTable.Values.FollowerLimit,
            user_list = [.. people.Select(person => Row(call, person))],
        };

    static FriendUserEntity Row(Call call, Person person) =>
        new()
        {
            user_name = person.Name,
            rank = person.Rank,
            total_power = call.PowerOf(person),
            open_id = person.OpenId,
            mutual_follows = (
                call.Follows().Has(call.Player.OpenId, person.OpenId) && call.Follows().Has(person.OpenId, call.Player.OpenId)
            ).AsFlag(),
            last_login_text = TimeText.Ago(call.Now - person.LastSeen),
            comment = person.Comment,
            profile_unit = person.AsIcon(),
        };
}
