/*
 * Sends an episode's id with three flags on how it was read.
 */
namespace VEM.Network.Domain;

/// <summary>Reports how an episode was read.</summary>
public class StorySaveDataRequest : IRequest<StorySaveDataRepository>
{
    public int adv_id;
    public int is_skip;
    public int is_fast;
    public int is_voice;

    /// <summary>
    /// Keeps new() and object initializers possible, since declaring the other constructor removes
    /// the implicit one.
    /// </summary>
    public StorySaveDataRequest() { }

    public StorySaveDataRequest(int advId, bool isSkip, bool isFast, bool isVoice)
    {
        adv_id = advId;
        // Flags travel as numbers: true becomes 1, false becomes 0.
        is_skip = isSkip ? 1 : 0;
        is_fast = isFast ? 1 : 0;
        is_voice = isVoice ? 1 : 0;
    }
}

public class StorySaveDataRepository : EmptyRepository;
