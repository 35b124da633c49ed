namespace VEM.Network.Domain;

/// <summary>Announcements that the player doesn't want to see again.</summary>
public class StartupNotificationRequest : IRequest<StartupNotificationRepository>
{
    public int[] target_popup_list = [];
}

public class StartupNotificationRepository : EmptyRepository;
