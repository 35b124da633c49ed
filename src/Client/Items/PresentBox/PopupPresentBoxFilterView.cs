/*
 * Holds the filter rows that the presenter fills and observes.
 */
namespace VEM.Items;

public sealed class PopupPresentBoxFilterView : PopupViewBase
{
    [FromTemplate]
    public FilterGroupView Filter { get; private set; } = null!;
}
