namespace VEM.Equipment;

public sealed class PopupCharaReplaceEquipView : PopupViewBase
{
    /// <summary>As many as there are parts, as are the icons and the lines.</summary>
    [FromTemplate]
    SceneObject[] rows = [];

    [FromTemplate]
    EquipCommonIconView[] icons = [];

    [FromTemplate]
    VEMTextLabel[] lines = [];

    public void UpdateText(IReadOnlyList<EquipDataModel> pieces)
    {
        foreach ((int index, SceneObject row) in rows.Index())
            row.SetActive(index < pieces.Count);
        foreach ((EquipDataModel piece, EquipCommonIconView icon, VEMTextLabel line) in pieces.Zip(icons, lines))
        {
            icon.Show(piece).Forget();
            line.SetText(PopupCharaDetailReplaceEquipModel.LineOf(piece));
        }
    }
}
