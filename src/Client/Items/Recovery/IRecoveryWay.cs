namespace VEM.Items;

/// <summary>An item that can refill stamina or tickets, as a row of a list. The row's id is the item's id.</summary>
public interface IRecoveryWay : IListItemModel
{
    RewardDetail Item { get; }

    /// <summary>The text that describes the item's effect and its price.</summary>
    string EffectText { get; }
    bool CanChoose { get; }
}
