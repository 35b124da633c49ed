namespace VEM.Events;

/// <summary>The tickets that the player holds, and the way to more.</summary>
public sealed class WorldRaidTicketView : Component
{
    [FromTemplate]
    EventItemIconAreaItemView costItemView = null!;

    [FromTemplate]
    ButtonWrapper ticketRecovery = null!;

    public Observable<Unit> OnClickTicketRecovery => ticketRecovery.OnClick;

    public void Show(WorldRaidEventItemData tickets, bool isEnded)
    {
        costItemView.SetItem(tickets.Path, tickets.CountText);
        ticketRecovery.Object.SetActive(!isEnded);
    }
}
