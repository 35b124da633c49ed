namespace VEM.Equipment;

/// <summary>The cost of an awakening, and whether the player has unlocked the quest that gives the materials.</summary>
public sealed class EquipAwakeDataModel(EquipAwakeDataResultEntity data)
{
    /// <summary>The materials that are needed. The use count of each is the amount.</summary>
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
    public bool IsReleaseContent => data.is_release_contents.IsSet();
    public string UnlockCondition => data.contents_unlock_condition_text;
}
