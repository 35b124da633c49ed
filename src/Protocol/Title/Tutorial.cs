/*
 * Sends the tutorial_id to save, and the answer carries a tutorial_id of its own in result.
 */
namespace VEM.Network.Domain;

/// <summary>Saves the progress in the tutorial.</summary>
public class TutorialUpdateRequest : IRequest<TutorialUpdateRepository>
{
    public int tutorial_id;
}

public class TutorialUpdateRepository : IResult
{
    public TutorialUpdateEntity result = new();
}

public class TutorialUpdateEntity
{
    public int tutorial_id;
}
