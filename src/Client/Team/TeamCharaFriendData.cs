namespace VEM.Team;

/// <summary>A friend's character in a team.</summary>
/// <param name="Index">Her place in it.</param>
public sealed record TeamCharaFriendData(int UnitId, int FriendId, int Index);
