/*
 * Links the two tab bars of the rate popup to its model. A tab click first changes the selected
 * step or band in the model, and the view is then redrawn from it.
 */
namespace VEM.Gacha;

/// <summary>Lists how likely each character is.</summary>
public sealed class PopupGachaRatePresenter()
    : PopupPresenterBase<PopupGachaRateModel, PopupGachaRateView>("Assets/Prefabs/Popup/Gacha/PopupGachaRate.prefab")
{
    protected override Task Setup(PopupGachaRateModel model, PopupGachaRateView view)
    {
        view.Draw(model);
        On(view.OnClickStepTab, tab => Select(model.SelectStep, tab), Se.Select);
        On(view.OnClickNumTab, tab => Select(model.SelectBand, tab), Se.Select);
        return view.UpdateView(model);

        void Select(Action<int> select, int tab)
        {
            select(tab);
            // Redraws everything, since a new step also resets the band to 0 and changes the
            // second tab bar.
            view.Draw(model);
        }
    }
}
