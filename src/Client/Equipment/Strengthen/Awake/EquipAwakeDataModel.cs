namespace VEM.Equipment;

/// <summary>What an awakening takes, and whether the quest is open in which that is gathered.</summary>
public sealed class EquipAwakeDataModel(EquipAwakeDataResultEntity data)
{
    /// <summary>Their use counts are what is needed.</summary>
    public MaterialModel[] MaterialModels { get; } =
    [
        .. data.equip_awake_data.awake_release_item_list.Join(
            data.mtrl_list,
            cost => cost.awake_release_item_id,
            item => item.item_id,
            (cost, item) => MaterialModel.Of(item, cost.awake_release_item_count)
        ),
    ];

    public bool CanAwake => MaterialModels.All(material => material.IsHeld);
    public bool IsReleaseContent => data.is_release_contents > 0;
    public string UnlockCondition => data.contents_unlock_condition_text;
}
