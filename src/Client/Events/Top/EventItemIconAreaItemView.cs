namespace VEM.Events;

/// <summary>An item of an event, and how many the player has.</summary>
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
