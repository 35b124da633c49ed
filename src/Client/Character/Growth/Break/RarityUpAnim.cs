namespace VEM.Character;

/// <summary>
/// Celebrates a star or a core level: the icon of the character's pieces flies into her, and the new star or core level appears in its row.
/// </summary>
[FromTemplate]
public sealed class RarityUpAnim : Celebration
{
    SpriteView pieceIcon = null!;
    VEMTextLabel title = null!;
    MarkRowView stars = null!;
    MarkRowView cores = null!;

    /// <summary>The gains in HP and attack, beside the character.</summary>
    VEMTextLabel[] gains = [];

    public void UpdateView(int unitId, RarityUpDataResultEntity reached, StatusModel gain)
    {
        bool isCore = reached.core_lv > 0;
        pieceIcon.UpdateRender($"Assets/AssetBundles/Sprites/Item/L/item_pi_{unitId:0000000}.png").Forget();
        title.SetText(isCore ? "コアLVアップ！" : "限界突破！");
        stars.UpdateView(reached.rarity, isCore ? 0 : reached.max_rarity, isGained: true);
        cores.UpdateView(reached.core_lv, isCore ? reached.max_core_lv : 0, isGained: true);
        gains[0].SetText($"+{gain.Hp}");
        gains[1].SetText($"+{gain.Attack}");
    }
}
