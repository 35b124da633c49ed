namespace VEM.Popup;

/// <summary>One reward of the list.</summary>
public sealed class PopupRewardListItemModel : IListItemModel
{
    readonly ReactiveProperty<int> id = new(0);

    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;
    public CommonIconModel Icon { get; private set; } = new();

    /// <summary>An <see cref="ItemType"/>.</summary>
    public int RewardType { get; private set; }
    public int RewardId { get; private set; }
    public string RewardName { get; private set; } = "";
    public int RewardCount { get; private set; }
    public int HaveCount { get; private set; }
    public string RewardIlluestId { get; private set; } = "";
    public int Rarity { get; private set; }
    public string Detail { get; private set; } = "";

    /// <summary>Filled for equipment.</summary>
    public EquipDataModel EquipModel { get; } = new();
    public int AttrType { get; private set; }
    public int Role { get; private set; }
    public int IsGroupItem { get; private set; }

    public int GetIdValue() => id.Value;

    public void SetIdValue(int id) => this.id.Value = id;

    public void InjectData(RewardItemEntity reward)
    {
        RewardType = reward.reward_type;
        RewardId = reward.reward_id;
        RewardName = reward.reward_name;
        RewardCount = reward.reward_count;
        HaveCount = reward.have_count;
        RewardIlluestId = reward.reward_illust_id;
        AttrType = reward.attr_type;
        Role = reward.role;
        Rarity = reward.rarity;
        Detail = reward.detail;
        IsGroupItem = reward.is_group_item;
        if (reward.equip_data is { } equipment && RewardType == (int)ItemType.Equip)
            EquipModel.InjectData(equipment, RewardId, Rarity, RewardName, RewardIlluestId);
        Icon.Dispose();
        Icon = IconOf(reward);
    }

    static CommonIconModel IconOf(RewardItemEntity reward)
    {
        var icon = new CommonIconModel();
        var item = (ItemModel)icon.Item;
        item.SetPathValue(reward.reward_illust_id)
            .SetNameValue(reward.reward_name)
            .SetIdValue(reward.reward_id)
            .SetDetailValue(reward.detail)
            .SetRarityValue(reward.rarity)
            .SetTypeValue(reward.reward_type)
            .SetAttrTypeValue(reward.attr_type)
            .SetRoleValue(reward.role);
        item.SetCount(reward.reward_count);
        icon.SetMaxRarityValue(reward.rarity).SetRarityValue(reward.rarity);
        return icon;
    }

    public void Dispose()
    {
        id.Dispose();
        Icon.Dispose();
    }
}
