/*
 * Sends a time as text and resets the change again; both calls answer with only a message.
 */
namespace VEM.Network.Domain;

/// <summary>Moves the player to another time.</summary>
public class DebugCarbonChangeRequest : IRequest<DebugCarbonChangeRepository>
{
    public string change_time = "";
}

public class DebugCarbonChangeRepository : DebugMessageRepository;

public class DebugResetCarbonChangeRepository : DebugMessageRepository;
