namespace VEM.Network.Domain;

/// <summary>The base of requests about a single quest.</summary>
public abstract class QuestIdRequest : IRequest
{
    public int quest_id;
}
