/*
 * Fills the filter rows with the kinds of presents and writes each change straight into the
 * popup's model, which the caller reads after the answer.
 */
namespace VEM.Items;

/// <summary>Lets the player choose the kinds of presents that a tab shows.</summary>
public sealed class PopupPresentBoxFilterPresenter()
    : PopupPresenterBase<PopupPresentBoxFilterModel, PopupPresentBoxFilterView>(
        "Assets/Prefabs/Popup/Home/PresentBox/PopupPresentBoxFilterView.prefab"
    )
{
    protected override Task Setup(PopupPresentBoxFilterModel model, PopupPresentBoxFilterView view)
    {
        view.Filter.Offer(PopupPresentBoxFilterModel.Kinds);
        view.Filter.Show(model.FilterValues);
        // Each change builds on the flags stored by the previous one.
        Bind(view.Filter.OnChange, row => model.FilterValues = row.Apply(model.FilterValues), Se.Select);
        return view.UpdateView(model);
    }
}
