namespace VEM.Network.Domain;

/// <summary>
/// The answer of calls that change a team, with its new state. Each call has its own record, so that a stored answer can be identified.
/// </summary>
public abstract class TeamRepository : IResult
{
    public TeamListItemEntity result = new();
}
