/*
 * Fills the item views from the model's units by index and reports clicks with that same index, so
 * a reported place can be used directly on Units.
 */
namespace VEM.Events;

/// <summary>Touches are told by the place, from 0.</summary>
public sealed class PopupWorldRaidEventRentalRegisterView : PopupViewBase
{
    [FromTemplate]
    PopupWorldRaidEventRentalRegisterItemView[] registerItemViews = [];

    public Observable<int> OnClickChara => registerItemViews.Select((item, place) => item.OnClickChara.Select(_ => place)).Merge();
    public Observable<int> OnClickEarnBtn => registerItemViews.Select((item, place) => item.OnClickEarnBtn.Select(_ => place)).Merge();

    public override Task UpdateView(IModel model)
    {
        Show((PopupWorldRaidEventRentalRegisterModel)model);
        return base.UpdateView(model);
    }

    public void Show(PopupWorldRaidEventRentalRegisterModel places)
    {
        // With one lent unit, item 0 gets it and item 1 gets null, which marks an empty place.
        foreach (var (place, item) in registerItemViews.Index())
            item.UpdateView(places.Units.ElementAtOrDefault(place), places.IsEventEnd);
    }
}
