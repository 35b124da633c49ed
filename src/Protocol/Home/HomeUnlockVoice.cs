namespace VEM.Network.Domain;

/// <summary>Adds a voice that the player has heard to the picture book.</summary>
[Endpoint(ApiName.HomeUnlockVoice)]
public class HomeUnlockVoiceRequestEntity : IRequest<HomeUnlockVoiceRepository>
{
    public int voice_id;
}

[Endpoint(ApiName.HomeUnlockVoice)]
public class HomeUnlockVoiceRepository : EmptyRepository;
