namespace VEM.Events;

/// <summary>The number of tickets that the player has, and the button to get more.</summary>
[FromTemplate]
public sealed class WorldRaidTicketView : Component
{
    EventItemIconAreaItemView costItemView = null!;
    ButtonWrapper ticketRecovery = null!;

    public Observable<Unit> OnClickTicketRecovery => ticketRecovery.OnClick;

    public void Show(WorldRaidEventItemData tickets, bool isEnded)
    {
        costItemView.SetItem(tickets.Path, tickets.CountText);
        ticketRecovery.Object.SetActive(!isEnded);
    }
}
