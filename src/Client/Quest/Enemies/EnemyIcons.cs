using VEM.Rules.Battle;

namespace VEM.Quest;

/// <summary>Shows enemies as icons, for all screens that show the enemies of a stage.</summary>
public static class EnemyIcons
{
    /// <summary>The lowest picture id of an enemy. Lower ids belong to characters, who fight in their second form.</summary>
    const int FirstEnemyPicture = 2000000;

    public static string PictureName(int illustId) =>
        illustId >= FirstEnemyPicture ? $"enemy_{illustId:0000000}" : $"chara_{illustId:0000000}_2_1";

    public static string PicturePath(int illustId, ItemThumbType size = ItemThumbType.L) =>
        $"{ItemModel.GetPrefix((int)ItemType.Chara, (int)size)}{PictureName(illustId)}.png";

    /// <summary>Returns the rows for a list. Their ids are their positions, because a stage can have the same enemy twice.</summary>
    public static PopupStageDetailListModel ListOf(IEnumerable<QuestStageEnemyEntity> enemies) => new(enemies.Select(RowOf));

    /// <param name="id">The id that the icon reports when it is touched.</param>
    public static Task UpdateEnemy(this CommonIconView icon, QuestStageEnemyEntity enemy, int id = 0, ItemThumbType size = ItemThumbType.L)
    {
        const int Chara = (int)ItemType.Chara;
        icon.UpdateRarity(0, 0);
        icon.UpdateAttribute(enemy.attr_type);
        icon.UpdateBossMark(enemy.is_boss.IsSet());
        return icon.UpdateIcon(PicturePath(enemy.unit_illust_id, size), id, Chara, rarity: 0, isCommon: false);
    }

    static PopupQuestDetailListItemModel RowOf(QuestStageEnemyEntity enemy, int id) =>
        new(id, ItemType.Chara, PictureName(enemy.unit_illust_id))
        {
            Name = enemy.character_name,
            Attribute = enemy.attr_type,
            Weakness = ZORBattleUtility.BaneOf(enemy.attr_type),
            IsBoss = enemy.is_boss.IsSet(),
            BottomCountType = PopupQuestDetailListItemModel.eCountType.Non,
        };
}
