namespace VEM.Equipment;

public enum PopupEquipDetailButtons
{
    Close = 0,
    CloseBtn = 1,
}

/// <summary>The kind of equipment that the popup shows. The player needn't own a piece of it.</summary>
public sealed class PopupEquipDetailModel(int equipId)
    : PopupModel(
        PopupController.TopLayer,
        [new((int)PopupEquipDetailButtons.Close, Se.Cancel), new((int)PopupEquipDetailButtons.CloseBtn, Se.Cancel)],
        autoHide: true
    )
{
    public int EquipId => equipId;
}

[FromTemplate]
public sealed class PopupEquipDetailView : PopupViewBase
{
    VEMTextLabel equipName = null!;

    /// <summary>The part of the body and, if only one character can wear the equipment, her name.</summary>
    VEMTextLabel exclusiveUnitNameText = null!;

    CommonIconView charaIconView = null!;

    [FromTemplate]
    public EquipPhasePages Pages { get; private set; } = null!;

    /// <summary>Shows a kind of equipment. The task ends when the pictures are loaded.</summary>
    public Task UpdateEquipView(EquipDataModel kind)
    {
        string part = EquipListUtility.GetEquipPartTypeText(kind.EquipPart);
        equipName.SetText(kind.EquipName);
        exclusiveUnitNameText.SetText(kind.ExclusiveUnitName.Length > 0 ? $"{part}：{kind.ExclusiveUnitName}" : part);
        return Task.WhenAll(Pages.Show(kind), UpdateCharaIconView(kind));
    }

    Task UpdateCharaIconView(EquipDataModel kind)
    {
        charaIconView.Object.SetActive(kind.ExclusiveUnitId > 0);
        if (kind.ExclusiveUnitId <= 0)
            return Task.CompletedTask;
        const int Chara = (int)ItemType.Chara;
        string face = ItemModel.GetPath($"{kind.ExclusiveUnitIllustId}", Chara, (int)ItemThumbType.S, sufType: "1", sufUniform: "2");
        return charaIconView.UpdateIcon(face, kind.ExclusiveUnitId, Chara, kind.ExclusiveUnitInitRarity, isCommon: false);
    }
}

/// <summary>Shows how a kind of equipment grows, from level 1 to its maximum.</summary>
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
