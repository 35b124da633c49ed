namespace VEM.Events;

/// <summary>The items of an event side by side. Without items it is hidden.</summary>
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
