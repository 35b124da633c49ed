namespace VEM.Quest;

/// <summary>One way to refill stamina: an item, or stones.</summary>
public interface IStaminaMaterialModel
{
    enum RecoveryType
    {
        None = 0,
        Item = 1,
        Stone = 2,
    }

    RecoveryType StaminaRecoveryType { get; }
    int ItemId { get; }
    string ItemName { get; }
    string Detail { get; }
    int Rarity { get; }
    int HasCount { get; }

    /// <summary>How many items one refill costs. <see cref="EffValue"/> is the stamina that it adds.</summary>
    int CostCount { get; }
    int EffValue { get; }

    /// <summary>The greatest number of refills that the player can choose now.</summary>
    int SelectLimit { get; }

    /// <summary>How many more refills are allowed; -1 for no limit.</summary>
    int RemainRecoveryCount { get; }

    /// <summary>How many refills were already made. The price of the next one depends on it.</summary>
    int RecoveryCount { get; }

    /// <summary>Whether the stamina is already as high as refills can make it.</summary>
    bool IsStaminaRecoveryMax { get; }
    string GetThumbPath();
}

public sealed class StaminaMaterialModel(HomeStaminaMaterial value, bool isStaminaRecoveryMax)
    : PlainListItemModel(value.item_id),
        IStaminaMaterialModel,
        IRecoveryWay
{
    public RewardDetail Item =>
        new(RewardType.Item, ItemId)
        {
            Name = ItemName,
            Detail = Detail,
            IllustId = value.illust_id,
            Rarity = Rarity,
            HaveCount = HasCount,
        };

    public string EffectText => $"スタミナが {EffValue} 回復します。必要数: {CostCount} 個";

    /// <summary>
    /// Whether the player can choose this item or these stones. Stones can be chosen even if there are too few: the shop is offered then.
    /// </summary>
    public bool CanChoose => !IsStaminaRecoveryMax && (StaminaRecoveryType != IStaminaMaterialModel.RecoveryType.Item || SelectLimit != 0);

    public IStaminaMaterialModel.RecoveryType StaminaRecoveryType => (IStaminaMaterialModel.RecoveryType)value.stamina_recovery_type;
    public int ItemId => value.item_id;
    public string ItemName => value.item_name;
    public string Detail => value.detail;
    public int Rarity => value.rarity;
    public int HasCount => value.have_count;
    public int CostCount => value.cost_count;
    public int EffValue => value.eff_value;
    public int SelectLimit => value.select_limit;
    public int RemainRecoveryCount => value.remain_recovery_count;
    public int RecoveryCount => value.recovery_count;
    public bool IsStaminaRecoveryMax => isStaminaRecoveryMax;

    public string GetThumbPath() => Item.GetPath();
}
