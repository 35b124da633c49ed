namespace VEM.Widgets;

/// <summary>The picture of what something costs.</summary>
public sealed class CostIconView : Component
{
    [FromTemplate]
    SpriteView costIcon = null!;

    public Task UpdateRender(ICostModel cost) => costIcon.UpdateRender(cost.GetThumbPath());
}
