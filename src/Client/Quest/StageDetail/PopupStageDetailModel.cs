using static VEM.Rewards.PopupQuestDetailListItemModel;

namespace VEM.Quest;

/// <summary>
/// A stage's enemies, conditions and rewards. Each row's id is its position, because an item and a piece of equipment can have the same id.
/// </summary>
public sealed class PopupStageDetailModel(QuestStageDetailResultEntity detail, ePopupStageDetailTab firstTab = ePopupStageDetailTab.Enemy)
    : ReadingPopupModel
{
    public QuestStageDetailResultEntity DetailRepository => detail;
    public TabModel Tab { get; } = TabModel.Of(["敵情報", "クリア条件", "達成報酬", "ドロップ報酬"], (int)firstTab);
    public PopupStageDetailListModel EnemyListModel { get; } = EnemyIcons.ListOf(detail.enemy_list);
    public PopupStageDetailListModel FirstRewardListModel { get; } = new(detail.reward_list.first_only.Select(RowOf));
    public PopupStageDetailListModel DropRewardListModel { get; } = new(detail.reward_list.drop.Select(RowOf));

    static PopupQuestDetailListItemModel RowOf(QuestStageDetailRewardElementEntity reward, int position)
    {
        bool isChara = reward.reward_type == (int)RewardType.Chara;
        (eCountType kind, int number) = (RewardType)reward.reward_type switch
        {
            RewardType.Equip => (eCountType.Level, reward.equip_data?.lv ?? 0),
            RewardType.Item when reward.reward_count > 0 => (eCountType.HaveCount, reward.reward_count),
            _ => (eCountType.Non, 0),
        };
        string picture = isChara ? $"chara_{reward.illust_id}_1_1" : reward.illust_id;
        return new PopupQuestDetailListItemModel(position, (ItemType)reward.reward_type, picture)
        {
            Name = reward.name,
            Rarity = reward.rarity,
            Attribute = isChara ? reward.attr_type : 0,
            Role = isChara ? reward.role : 0,
            EquipPart = reward.equip_data?.equip_part ?? 0,
            EquipType = reward.equip_data?.equip_type ?? 0,
            ConditionRank = reward.condition_rank,
            IsRecieve = reward.is_receive == 1,
            IsGroupItem = reward.is_group_item.IsSet(),
            BottomCountType = kind,
            BottomCount = number,
        };
    }
}
