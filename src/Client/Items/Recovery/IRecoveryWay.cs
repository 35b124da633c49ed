namespace VEM.Items;

/// <summary>An item with which stamina or tickets can be refilled, as a row whose id is the item's.</summary>
public interface IRecoveryWay : IListItemModel
{
    RewardDetail Item { get; }

    /// <summary>What it brings, and at what price.</summary>
    string EffectText { get; }
    bool CanChoose { get; }
}
