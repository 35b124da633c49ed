namespace VEM.Equipment;

public sealed class PopupEquipDetailView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel equipName = null!;

    /// <summary>The part, and whose alone the piece is.</summary>
    [FromTemplate]
    VEMTextLabel exclusiveUnitNameText = null!;

    [FromTemplate]
    CommonIconView charaIconView = null!;

    [FromTemplate]
    public EquipPhasePages Pages { get; private set; } = null!;

    /// <summary>The task ends when the pictures are there.</summary>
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
