namespace VEM.Shop;

partial class ProductModel
{
    /// <summary>One thing that an exchange gives, and what the item detail popup shows.</summary>
    /// <param name="Reward">All that it has in common with the rewards of other features.</param>
    public sealed record DetailModel(RewardDetail Reward)
    {
        /// <param name="costume">It counts for characters alone.</param>
        public string GetThumbPath(CostumeType costume) => (Reward with { IsTransformed = costume == CostumeType.Combat }).GetPath();
    }
}
