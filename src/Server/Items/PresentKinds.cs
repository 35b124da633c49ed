namespace VEM.Server;

/// <summary>The protocol's <c>present_type</c>, whose numbers differ from those of <see cref="RewardKind"/>.</summary>
enum PresentKind
{
    Stones = 1,
    Item = 2,
    Equipment = 3,
    Character = 4,
    Stamina = 5,
    Sister = 6,
    Frame = 7,
}

static class PresentKinds
{
    public static PresentKind Of(Reward reward) =>
        reward switch
        {
            { Kind: RewardKind.Character } => PresentKind.Character,
            { Kind: RewardKind.Equipment } => PresentKind.Equipment,
            { Kind: RewardKind.Sister } => PresentKind.Sister,
            { Kind: RewardKind.Frame } => PresentKind.Frame,
            { Kind: RewardKind.Item, Id: ItemTable.Stone or ItemTable.PaidStone } => PresentKind.Stones,
            { Kind: RewardKind.Item } when ItemTable.Get(reward.Id).Use != ItemUse.Stamina => PresentKind.Item,
            _ => PresentKind.Stamina,
        };

    /// <summary>
    /// Returns whether a present passes the filter. It works like the client's: an empty one includes everything, and characters include
    /// sisters and frames.
    /// </summary>
    public static bool Passes(this PresentKind kind, int[] filter) =>
        filter is []
        || filter.Contains((int)kind)
        || ((kind is PresentKind.Sister or PresentKind.Frame) && filter.Contains((int)PresentKind.Character));
}
