namespace VEM.Equipment;

/// <summary>Shows how a kind of piece grows, from level 1 to the most that it can become.</summary>
public sealed class PopupEquipDetailPresenter : PopupPresenterBase
{
    const string Layout = "Assets/Prefabs/Popup/Equip/PopupEquipDetailView.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        var popup = (PopupEquipDetailModel)model;
        var request = new EquipDetailRequest { equip_id = popup.EquipId };
        if (await TryFetch<EquipDetailRequest, EquipDetailRepository>(ApiName.EquipDetail, request) is not { } answer)
            return null;
        if (await CreateView<PopupEquipDetailView>(Layout, parent) is not { } detail)
            return null;
        detail.Initialize(new PopupData(idx, 0), popup.ButtonIds, popup.SeNames);
        await detail.UpdateEquipView(new EquipDataModel().InjectData(answer.result));
        On<int>(detail.Pages.OnClickArrow, detail.Pages.Turn, Se.Select);
        return await base.Show(idx, parent, immediately);
    }
}
