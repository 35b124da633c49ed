namespace VEM.Equipment;

[FromTemplate]
public sealed class PopupCharaReplaceEquipView : PopupViewBase
{
    /// <summary>Between the rows.</summary>
    const float Spacing = 6;

    /// <summary>As many as there are parts, as are the icons and the lines.</summary>
    SceneObject[] rows = [];

    EquipCommonIconView[] icons = [];

    /// <summary>Of those who wear the pieces.</summary>
    SpriteView[] faces = [];

    VEMTextLabel[] lines = [];

    public void UpdateText(IReadOnlyList<EquipDataModel> pieces)
    {
        foreach ((int index, SceneObject row) in rows.Index())
            row.SetActive(index < pieces.Count);
        window.Place.Size -= new Vector2(0, (rows.Length - pieces.Count) * (rows[0].Place.Size.Y + Spacing));
        foreach ((int index, EquipDataModel piece) in pieces.Index())
        {
            icons[index].Show(piece).Forget();
            string face = ItemModel.GetPath($"{piece.EquippedUnit.UnitId}", (int)ItemType.Chara, (int)ItemThumbType.L, "1", "1");
            faces[index].UpdateRender(face).Forget();
            lines[index].SetText(PopupCharaDetailReplaceEquipModel.LineOf(piece));
        }
    }
}
