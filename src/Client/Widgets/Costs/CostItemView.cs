namespace VEM.Widgets;

/// <summary>Shows how much of a currency remains after the player's choice.</summary>
[FromTemplate]
public sealed class CostItemView : Component
{
    static readonly SKColor spentColor = new(255, 0, 0);

    ICostModel? shown;

    SpriteView costIconView = null!;
    VEMTextLabel valueText = null!;

    /// <summary>The colour of the amount if nothing is spent.</summary>
    [FromTemplate]
    SKColor navyBlue = default;

    public void UpdateView(ICostModel model) => Show(model).Forget();

    async Task Show(ICostModel model)
    {
        shown = model;
        await costIconView.UpdateRender(model.GetThumbPath());
        if (shown != model)
            return;
        valueText.SetColor(model.GetUseCostValue() < 1 ? navyBlue : spentColor);
        valueText.SetText($"{model.GetItemCountValue() - model.GetUseCostValue()}");
    }
}
