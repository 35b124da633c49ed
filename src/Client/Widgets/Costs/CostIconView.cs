namespace VEM.Widgets;

/// <summary>The picture of what something costs.</summary>
public sealed class CostIconView : Component
{
    [FromTemplate]
    SpriteView costIcon = null!;

    public Task UpdateRender(CostType costType, int item_id, string image_url)
    {
        costIcon.Object.SetActive(true);
        return costIcon.UpdateRender(image_url, false);
    }
}
