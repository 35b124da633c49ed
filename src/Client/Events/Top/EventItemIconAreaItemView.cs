namespace VEM.Events;

/// <summary>An event's item, and how many the player holds.</summary>
[FromTemplate]
public sealed class EventItemIconAreaItemView : Component
{
    SpriteView itemIcon = null!;
    VEMTextLabel countText = null!;

    public void SetItem(EventItemData item) => SetItem(item.Path, $"{item.HaveCount}");

    public void SetItem(string path, string count)
    {
        countText.SetText(count);
        itemIcon.UpdateRender(path, keepActive: true).Forget();
    }
}
