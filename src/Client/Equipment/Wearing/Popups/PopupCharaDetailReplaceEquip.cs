namespace VEM.Equipment;

/// <param name="equipList">The chosen pieces that other characters wear.</param>
public sealed class PopupCharaDetailReplaceEquipModel(IReadOnlyList<EquipDataModel> equipList) : PopupQuestionModel
{
    public IReadOnlyList<EquipDataModel> EquipList => equipList;

    public static string LineOf(EquipDataModel piece)
    {
        string part = piece.EquipPart switch
        {
            EquipPartType.Weapon => "武器",
            EquipPartType.Armor => "防具",
            EquipPartType.Ornaments => "装飾品",
            _ => "その他",
        };
        return $"{part}：[{piece.EquippedUnit.UnitName}]{piece.EquippedUnit.CharacterName}";
    }
}

/// <summary>Asks whether to take pieces from the characters who wear them.</summary>
public sealed class PopupCharaDetailReplaceEquipPresenter()
    : PopupPresenterBase<PopupCharaDetailReplaceEquipModel, PopupCharaReplaceEquipView>(
        "Assets/Prefabs/Popup/Equip/Wearing/PopupCharaEquipReplaceCheck.prefab"
    )
{
    protected override Task Setup(PopupCharaDetailReplaceEquipModel model, PopupCharaReplaceEquipView view)
    {
        view.UpdateText(model.EquipList);
        return Task.CompletedTask;
    }
}
