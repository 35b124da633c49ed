namespace VEM.Team;

/// <param name="Index">The place of the borrowed character in the team.</param>
public sealed record TeamCharaFriendData(int UnitId, int FriendId, int Index);
