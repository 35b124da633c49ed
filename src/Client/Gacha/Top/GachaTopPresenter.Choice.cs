namespace VEM.Gacha;

// The choice of pick-up characters, in gachas that let the player choose them.
public sealed partial class GachaTopPresenter
{
    async Task RemindOfChoice()
    {
        if ((await Ask<PopupSelectPickupAttentionPresenter>(new PopupSelectPickupAttentionModel())).BtnId == DialogButton.Yes)
            await ChoosePickUps(model.Current.SelectUnits);
    }

    /// <param name="chosen">The characters that are already chosen when the popup opens.</param>
    async Task ChoosePickUps(IReadOnlyList<UnitModel> chosen)
    {
        GachaModel gacha = model.Current;
        var offered = await Fetch(ApiName.GachaSelectUnitList, new GachaRequest { gacha_id = gacha.GachaId });
        var choice = new PopupSelectPickUpModel(offered.result.select_unit_list, chosen, gacha.SelectPuCount);
        IPopupData pressed = await Ask<PopupSelectPickUpPresenter>(choice);
        if (choice.HeldUnitId is { } unitId)
            await ShowCharaDetail(unitId, () => ChoosePickUps(choice.SelectedUnits));
        else if (pressed.BtnId == DialogButton.Yes)
            await SaveChoice(gacha, choice.SelectedUnits);
    }

    async Task SaveChoice(GachaModel gacha, IReadOnlyList<UnitModel> chosen)
    {
        var request = new GachaSelectSaveRequest { gacha_id = gacha.GachaId, unit_id_list = [.. chosen.Select(unit => unit.GetIdValue())] };
        gacha.UpdateSelection(chosen, (await Fetch(ApiName.GachaSelectUnitSave, request)).result);
        view.ShowPickUps(gacha);
    }
}
