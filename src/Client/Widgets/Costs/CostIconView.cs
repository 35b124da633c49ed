namespace VEM.Widgets;

/// <summary>The icon of an item or a currency that something costs.</summary>
[FromTemplate]
public sealed class CostIconView : Component
{
    SpriteView costIcon = null!;

    public Task UpdateRender(ICostModel cost) => costIcon.UpdateRender(cost.GetThumbPath());
}
