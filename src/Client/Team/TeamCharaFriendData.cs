namespace VEM.Team;

/// <param name="Index">Her place in it.</param>
public sealed record TeamCharaFriendData(int UnitId, int FriendId, int Index);
