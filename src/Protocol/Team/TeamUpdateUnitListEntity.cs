namespace VEM.Network.Domain;

/// <summary>One character of a team, which can also be a friend's.</summary>
public class TeamUpdateUnitListEntity
{
    /// <summary>The friend who lends the character; 0 for the player's own.</summary>
    public int friend_user_id;
    public int unit_id;
}
