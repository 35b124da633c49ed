namespace VEM.Equipment;

[FromTemplate]
public sealed class PopupCharaReplaceEquipView : PopupViewBase
{
    /// <summary>The space between the rows.</summary>
    const float Spacing = 6;

    /// <summary>The rows, one for each part of the body.</summary>
    SceneObject[] rows = [];

    EquipCommonIconView[] icons = [];

    /// <summary>The faces of the characters who wear the pieces now.</summary>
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
            string face = ItemModel.GetPath($"{piece.EquippedUnit.UnitId}", (int)ItemType.Chara, (int)ItemThumbType.L);
            faces[index].UpdateRender(face).Forget();
            lines[index].SetText(PopupCharaDetailReplaceEquipModel.LineOf(piece));
        }
    }
}
