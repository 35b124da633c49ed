namespace VEM.Network.Domain;

/// <summary>What every request says that is about one quest alone.</summary>
public abstract class QuestIdRequest : IRequest
{
    public int quest_id;
}
