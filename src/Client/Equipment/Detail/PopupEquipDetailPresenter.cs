namespace VEM.Equipment;

/// <summary>Shows how a kind of piece grows, from level 1 to the most that it can become.</summary>
public sealed class PopupEquipDetailPresenter()
    : PopupPresenterBase<PopupEquipDetailModel, PopupEquipDetailView>("Assets/Prefabs/Popup/Equip/PopupEquipDetailView.prefab")
{
    protected override async Task Setup(PopupEquipDetailModel model, PopupEquipDetailView view)
    {
        var request = new EquipDetailRequest { equip_id = model.EquipId };
        var answer = await Fetch(ApiName.EquipDetail, request);
        await view.UpdateEquipView(new EquipDataModel().InjectData(answer.result));
        On(view.Pages.OnClickArrow, view.Pages.Turn, Se.Select);
    }
}
