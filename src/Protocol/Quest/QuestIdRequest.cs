namespace VEM.Network.Domain;

/// <summary>
/// A request that names a quest and nothing else. Many calls need no more: each has a record of its own all the same,
/// so that what a call sends is found under the call's name.
/// </summary>
public abstract class QuestIdRequest : IRequest
{
    public int quest_id;
}
