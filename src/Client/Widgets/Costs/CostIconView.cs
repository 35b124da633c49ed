namespace VEM.Widgets;

/// <summary>The picture of what something costs.</summary>
[FromTemplate]
public sealed class CostIconView : Component
{
    SpriteView costIcon = null!;

    public Task UpdateRender(ICostModel cost) => costIcon.UpdateRender(cost.GetThumbPath());
}
