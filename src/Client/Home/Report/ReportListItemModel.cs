/*
 * Holds one reward in the form that a list row needs. InjectData copies the received reward into
 * the properties, and GetThumbPath derives the picture's path from the kind and the illustration
 * id. Before InjectData, the kind is None and the path is empty.
 */
namespace VEM.Home;

/// <summary>Something that a report has brought.</summary>
public sealed class ReportListItemModel : IListItemModel
{
    public enum RewardItemType
    {
        None = 0,
        Item = 1,
        Chara = 2,
        Equipment = 3,
        FreeStone = 98,
        PaidStone = 99,
        Max = 100,
    }

    readonly ReactiveProperty<int> id = new();

    /// <summary>The reward's own id.</summary>
    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;
    public RewardItemType RewardType { get; private set; }
    public int RewardId { get; private set; }
    public int RewardCount { get; private set; }
    public int Rarity { get; private set; }
    public string IllustId { get; private set; } = "";
    public string Detail { get; private set; } = "";
    public int HaveCount { get; private set; }
    public string ItemName { get; private set; } = "";

    public void InjectData(GetRewardItem reward)
    {
        // RewardId is assigned first, then the observable id. A changed id notifies subscribers at
        // once, while the properties below still have their old values.
        id.Value = RewardId = reward.reward_id;
        // The cast accepts numbers that the enum doesn't name; GetThumbPath gives "" for them, as
        // it does for 98, FreeStone.
        RewardType = (RewardItemType)reward.reward_type;
        RewardCount = reward.reward_count;
        Rarity = reward.rarity;
        IllustId = reward.illust_id;
        Detail = reward.detail;
        HaveCount = reward.have_count;
        ItemName = reward.item_name;
    }

    public int GetIdValue() => id.Value;

    /// <summary>"" for kinds without a picture.</summary>
    public string GetThumbPath() =>
        RewardType switch
        {
            RewardItemType.Item => ItemModel.GetPath(IllustId, (int)ItemType.Item, (int)ItemThumbType.L, "", ""),
            RewardItemType.Chara => ItemModel.GetPath(IllustId, (int)ItemType.Chara, (int)ItemThumbType.L, "1", "1"),
            RewardItemType.Equipment => ItemModel.GetPath(IllustId, (int)ItemType.Equip, (int)ItemThumbType.L, "", ""),
            _ => "",
        };

    public void Dispose() => id.Dispose();
}
