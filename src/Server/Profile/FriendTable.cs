/*
 * Holds the follow limits and the ids of residents who greet new players, follow back, take no
 * more followers, or are linked to a seasoned start.
 */
namespace VEM.Server;

/// <summary>The rules for following players, and how residents react: <c>content/World/Friends</c>.</summary>
public sealed record FriendTable(
    int FollowLimit,
    int FollowerLimit,
    [KeyOf(typeof(Residents))] int[] Welcomers,
    [KeyOf(typeof(Residents))] int[] FollowingBack,
    [KeyOf(typeof(Residents))] int[] Crowded,
    [KeyOf(typeof(Residents))] int[] SeasonedFollows,
    [KeyOf(typeof(Residents))] int[] SeasonedFollowers,
    string[] ForbiddenWords
)
{
    public static FriendTable Values { get; } = Tables.Read<FriendTable>("World/Friends");
}
