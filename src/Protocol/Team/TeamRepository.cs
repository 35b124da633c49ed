namespace VEM.Network.Domain;

/// <summary>
/// The answer of the calls that change a team: the team as the server now holds it. Each call has a record of its own,
/// so that a stored answer tells which call it came from.
/// </summary>
public abstract class TeamRepository : IResult
{
    public TeamListItemEntity result = new();
}
