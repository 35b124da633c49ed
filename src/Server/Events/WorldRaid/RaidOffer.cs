using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A character that can be borrowed for a world raid.</summary>
/// <param name="Lender">The open id.</param>
sealed record RaidOffer(int Lender, BattleTeam.Member Member)
{
    public UnitEntity AsEntity()
    {
        UnitEntity unit = Member.Character.AsEntity(Member.Worn);
        (unit.friend_user_id, unit.notice_flg) = (Lender, 0);
        return unit;
    }
}
