namespace VEM.Quest;

// What it holds now, and setters that chain.
partial class PopupQuestDetailListItemModel
{
    public int GetIdValue() => id.Value;

    public string GetNameValue() => name.Value;

    public string GetDetailValue() => detail.Value;

    public int GetIconTypeValue() => iconType.Value;

    public string GetPathValue() => path.Value;

    public int GetCountValue() => count.Value;

    public int GetRarityValue() => rarity.Value;

    public int GetConditionRank() => conditionRank.Value;

    public bool GetIsReceive() => isReceive.Value;

    public int GetAttribute() => attribute.Value;

    public int GetRoleValue() => role.Value;

    public bool GetIsBoss() => isBoss.Value;

    public int GetBottomCount() => bottomCount.Value;

    public eCountType GetBottomCountType() => bottomCountType.Value;

    public int GetEquipTypeValue() => equipType.Value;

    public string GetIllustIdValue() => illustId.Value;

    public int GetRewardCountValue() => rewardCount.Value;

    public int GetHaveCountValue() => haveCount.Value;

    public int GetRewardTypeValue() => rewardType.Value;

    public int GetIsGroupItem() => isGroupItem.Value;

    public string GetRemainingTimeValue() => remainingTime.Value;

    public int GetGachaIdValue() => gachaId.Value;

    public DetailEquipDataEntity? GetEquipData() => EquipData;

    public PopupQuestDetailListItemModel SetIdValue(int value) => Set(id, value);

    public PopupQuestDetailListItemModel SetNameValue(string value) => Set(name, value);

    public PopupQuestDetailListItemModel SetDetailValue(string value) => Set(detail, value);

    public PopupQuestDetailListItemModel SetTypeValue(int value) => Set(iconType, value);

    public PopupQuestDetailListItemModel SetPathValue(string value) => Set(path, value);

    public PopupQuestDetailListItemModel SetRarityValue(int value) => Set(rarity, value);

    public PopupQuestDetailListItemModel SetConditionRankValue(int value) => Set(conditionRank, value);

    public PopupQuestDetailListItemModel SetAttributeValue(int value) => Set(attribute, value);

    public PopupQuestDetailListItemModel SetRoleValue(int value) => Set(role, value);

    public PopupQuestDetailListItemModel SetIsBossValue(bool value) => Set(isBoss, value);

    public PopupQuestDetailListItemModel SetBottomCountValue(int value) => Set(bottomCount, value);

    public PopupQuestDetailListItemModel SetBottomCountTypeValue(eCountType value) => Set(bottomCountType, value);

    public PopupQuestDetailListItemModel SetEquipTypeValue(int value) => Set(equipType, value);

    public PopupQuestDetailListItemModel SetIllustIdValue(string value) => Set(illustId, value);

    public PopupQuestDetailListItemModel SetRewardCountValue(int value) => Set(rewardCount, value);

    public PopupQuestDetailListItemModel SetHaveCountValue(int value) => Set(haveCount, value);

    public PopupQuestDetailListItemModel SetRewardTypeValue(int value) => Set(rewardType, value);

    public PopupQuestDetailListItemModel SetIsGroupItem(int value) => Set(isGroupItem, value);

    public PopupQuestDetailListItemModel SetRemainingTimeValue(string value) => Set(remainingTime, value);

    public PopupQuestDetailListItemModel SetGachaIdValue(int value) => Set(gachaId, value);

    /// <param name="value">1 for a reward that the player has received.</param>
    public PopupQuestDetailListItemModel SetIsReceiveValue(int value) => Set(isReceive, value == 1);

    public PopupQuestDetailListItemModel SetThumbTypeValue(int value)
    {
        ThumbType = value;
        return this;
    }

    public PopupQuestDetailListItemModel SetEquipData(DetailEquipDataEntity? value)
    {
        EquipData = value;
        return this;
    }

    PopupQuestDetailListItemModel Set<T>(ReactiveProperty<T> property, T value)
    {
        property.Value = value;
        return this;
    }
}
