using VEM.Rules.Battle;

namespace VEM.Quest;

/// <summary>An enemy as an icon, wherever a stage shows whom it holds.</summary>
public static class EnemyIcons
{
    /// <summary>Pictures below this are those of characters, who fight in their second form.</summary>
    const int FirstEnemyPicture = 2000000;

    public static string PictureName(int illustId) =>
        illustId >= FirstEnemyPicture ? $"enemy_{illustId:0000000}" : $"chara_{illustId:0000000}_2_1";

    public static string PicturePath(int illustId, ItemThumbType size = ItemThumbType.L) =>
        $"{ItemModel.GetPrefix((int)ItemType.Chara, (int)size)}{PictureName(illustId)}.png";

    /// <summary>Rows for a list. Their ids are their positions, since a stage may hold an enemy twice.</summary>
    public static PopupStageDetailListModel ListOf(IEnumerable<QuestStageEnemyEntity> enemies) => new(enemies.Select(RowOf));

    /// <param name="id">What its touches tell.</param>
    public static Task UpdateEnemy(this CommonIconView icon, QuestStageEnemyEntity enemy, int id = 0, ItemThumbType size = ItemThumbType.L)
    {
        const int Chara = (int)ItemType.Chara;
        icon.UpdateRarity(0, 0);
        icon.UpdateAttribute(enemy.attr_type);
        icon.UpdateBossMark(enemy.is_boss > 0);
        return icon.UpdateIcon(PicturePath(enemy.unit_illust_id, size), id, Chara, rarity: 0, isCommon: false);
    }

    static PopupQuestDetailListItemModel RowOf(QuestStageEnemyEntity enemy, int id) =>
        new(id, ItemType.Chara, PictureName(enemy.unit_illust_id))
        {
            Name = enemy.character_name,
            Attribute = enemy.attr_type,
            Weakness = ZORBattleUtility.BaneOf(enemy.attr_type),
            IsBoss = enemy.is_boss > 0,
            BottomCountType = PopupQuestDetailListItemModel.eCountType.Non,
        };
}
