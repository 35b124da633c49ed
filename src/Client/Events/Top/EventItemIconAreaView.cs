namespace VEM.Events;

/// <summary>The strip of an event's items; it is as wide as they need, and gone without any.</summary>
[FromTemplate]
public sealed class EventItemIconAreaView : Component
{
    EventItemIconAreaItemView[] items = [];

    public void SetItems(IReadOnlyList<EventItemData> held)
    {
        Object.SetActive(held.Count > 0);
        foreach ((int index, EventItemIconAreaItemView slot) in items.Index())
        {
            slot.Object.SetActive(index < held.Count);
            if (index < held.Count)
                slot.SetItem(held[index]);
        }
    }
}
