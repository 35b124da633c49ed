namespace VEM.Network.Domain;

/// <summary>Announcements that the player doesn't want to see again.</summary>
[Endpoint(ApiName.StartupNotification)]
public class StartupNotificationRequest : IRequest<StartupNotificationRepository>
{
    public int[] target_popup_list = [];
}

[Endpoint(ApiName.StartupNotification)]
public class StartupNotificationRepository : EmptyRepository;
