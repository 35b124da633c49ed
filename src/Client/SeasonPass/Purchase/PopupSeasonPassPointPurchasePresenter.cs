/*
 * Fills the popup first and connects its events afterwards. Each step changes the number of packs
 * in the model, which limits it, and then redraws what depends on it.
 */
namespace VEM.SeasonPass;

/// <summary>Lets the player choose how many points to buy. The caller buys them.</summary>
public sealed class PopupSeasonPassPointPurchasePresenter()
    : PopupPresenterBase<PopupSeasonPassPointPurchaseModel, PopupSeasonPassPointPurchaseView>(
        "Assets/Prefabs/Popup/SeasonPass/PopupSeasonPassPointPurchase.prefab"
    )
{
    protected override async Task Setup(PopupSeasonPassPointPurchaseModel purchase, PopupSeasonPassPointPurchaseView popup)
    {
        await popup.Dress(purchase);
        On(popup.OnClickStep, Step, Se.Select);
        // The tap's id indexes the preview, which the model recomputes on each read.
        On(popup.OnClickIcon, tap => OpenRewardDetail(purchase.Preview[tap.Id]), Se.Select);

        void Step(StepCountBtn step)
        {
            purchase.SetPurchasePoint(step);
            popup.ShowChoice(purchase);
        }
    }
}
