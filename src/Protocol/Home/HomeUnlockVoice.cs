namespace VEM.Network.Domain;

/// <summary>Adds a voice that the player has heard to the picture book.</summary>
public class HomeUnlockVoiceRequestEntity : IRequest<HomeUnlockVoiceRepository>
{
    public int voice_id;
}

public class HomeUnlockVoiceRepository : EmptyRepository;
