/*
 * Builds a cost model from its four properties and hands it to the CostItemView above it. The base
 * class calls Fill once at start, so the properties must be set before then.
 */
using VEM.Engine;
using VEM.Shop;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>Shows a price on the surrounding widget, for screenshots of templates.</summary>
public sealed class CostSample : Sample
{
    public CostType Kind { get; set; } = CostType.Item;
    public string Illust { get; set; } = "item_0001001";
    public int Held { get; set; } = 500;
    public int Used { get; set; }

    protected override void Fill()
    {
        var model = new CostModel();
        model.SetCostTypeValue(Kind).SetIllustIdValue(Illust).SetItemCountValue(Held).SetUseCost(Used);
        Above<CostItemView>().UpdateView(model);
    }
}
