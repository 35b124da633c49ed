namespace VEM.SeasonPass;

/// <summary>Lets the player choose how many points to buy; its opener buys them.</summary>
public sealed class PopupSeasonPassPointPurchasePresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/SeasonPass/PopupSeasonPassPointPurchase.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupSeasonPassPointPurchaseView>(TemplatePath, parent) is not { } popup)
            return null;
        var purchase = (PopupSeasonPassPointPurchaseModel)model;
        popup.Initialize(new PopupData(idx, 0), purchase.ButtonIds, purchase.SeNames);
        await popup.Dress(purchase);
        On(popup.OnClickStep, Step, Se.Select);
        On(popup.OnClickIcon, tap => OpenRewardDetail(purchase.Preview[tap.Id]), Se.Select);
        return await base.Show(idx, parent, immediately);

        void Step(StepCountBtn step)
        {
            purchase.SetPurchasePoint(step);
            popup.ShowChoice(purchase);
        }
    }
}
