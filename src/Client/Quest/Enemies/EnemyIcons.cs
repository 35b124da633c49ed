namespace VEM.Quest;

/// <summary>An enemy as an icon, wherever a stage shows whom it holds.</summary>
public static class EnemyIcons
{
    /// <summary>Pictures below this are those of characters, who fight in their second form.</summary>
    const int FirstEnemyPicture = 2000000;

    public static string PictureName(int illustId) =>
        illustId >= FirstEnemyPicture ? $"enemy_{illustId:0000000}" : $"chara_{illustId:0000000}_2_1";

    /// <summary>Rows for a list. Their ids are their positions, since a stage may hold an enemy twice.</summary>
    public static PopupStageDetailListModel ListOf(IEnumerable<QuestStageEnemyEntity> enemies) => new(enemies.Select(RowOf));

    /// <param name="id">What its touches tell.</param>
    public static Task UpdateEnemy(this CommonIconView icon, QuestStageEnemyEntity enemy, int id = 0, ItemThumbType size = ItemThumbType.L)
    {
        using PopupQuestDetailListItemModel row = RowOf(enemy, id).SetThumbTypeValue((int)size);
        icon.UpdateRarity(0, 0);
        icon.UpdateAttribute(row.GetAttribute());
        icon.UpdateBossMark(row.GetIsBoss());
        return icon.UpdateIcon(row.GetPath(), id, row.GetIconTypeValue(), rarity: 0, isCommon: false);
    }

    static PopupQuestDetailListItemModel RowOf(QuestStageEnemyEntity enemy, int id) =>
        new PopupQuestDetailListItemModel()
            .SetIdValue(id)
            .SetTypeValue((int)ItemType.Chara)
            .SetPathValue(PictureName(enemy.unit_illust_id))
            .SetAttributeValue(enemy.attr_type)
            .SetIsBossValue(enemy.is_boss > 0)
            .SetBottomCountTypeValue(PopupQuestDetailListItemModel.eCountType.Non);
}
