namespace VEM.Network.Domain;

/// <summary>Moves the player to another time.</summary>
[Endpoint(ApiName.DebugCarbonChange)]
public class DebugCarbonChangeRequest : IRequest<DebugCarbonChangeRepository>
{
    public string change_time = "";
}

[Endpoint(ApiName.DebugCarbonChange)]
public class DebugCarbonChangeRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugResetCarbonChange)]
public class DebugResetCarbonChangeRepository : DebugMessageRepository;
