namespace VEM.Quest;

/// <summary>The prices of several purchases, each of which can cost more than the one before.</summary>
public interface IStaminaRecoveryStoneCostDataModel
{
    /// <summary>The most purchases that the player can make in one go; -1 for no limit.</summary>
    int RecoveryCountLimit { get; }
    IReadOnlyList<StaminaStoneCostDetailDataModel> DetailList { get; }
}

/// <param name="RecoveryCount">The number of the purchase that has this price, from 1.</param>
public sealed record StaminaStoneCostDetailDataModel(int RecoveryCount, int CostCount, int EffValue);

public sealed class StaminaRecoveryStoneCostDataModel : IStaminaRecoveryStoneCostDataModel
{
    public StaminaRecoveryStoneCostDataModel(StoneCostDataEntity entity)
    {
        RecoveryCountLimit = entity.recovery_count_limit;
        DetailList =
        [
            .. entity.cost_detail_list.Select(detail => new StaminaStoneCostDetailDataModel(
                detail.recovery_count,
                detail.cost_count,
                detail.eff_value
            )),
        ];
    }

    public StaminaRecoveryStoneCostDataModel(int countLimit, CostDetailData[] data)
    {
        RecoveryCountLimit = countLimit;
        DetailList = [.. data.Select(detail => new StaminaStoneCostDetailDataModel(detail.start_count, detail.cost_count, 1))];
    }

    public int RecoveryCountLimit { get; }
    public IReadOnlyList<StaminaStoneCostDetailDataModel> DetailList { get; }
}

public static class StoneCosts
{
    /// <summary>Returns the price of a purchase. The last price in the list also applies to all further purchases.</summary>
    public static StaminaStoneCostDetailDataModel? PriceOf(this IStaminaRecoveryStoneCostDataModel costs, int number) =>
        number < costs.DetailList.Count
            ? costs.DetailList.FirstOrDefault(detail => detail.RecoveryCount == number)
            : costs.DetailList.LastOrDefault();
}
