using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// All that an answer can say of a reward. The wire has some dozen shapes for it: those that features share are filled here, and a
/// feature's own from these values.
/// </summary>
/// <param name="Illust">By which the client finds its picture.</param>
public sealed record Description(Reward Reward, string Name, string Text, string Illust, int Rarity)
{
    /// <summary>The wire's <c>reward_type</c>.</summary>
    public int Type => (int)Reward.Kind;
    public int Id => Reward.Id;
    public int Count => Reward.Count;

    /// <summary>How many the player has.</summary>
    public int Held { get; init; }
    public int MaxRarity { get; init; } = Rarity;
    public Element Element { get; init; }
    public Role Role { get; init; }

    /// <summary>The wire's <c>item_type</c>; 0 for anything but items.</summary>
    public ItemClass ItemClass { get; init; }
    public bool IsPack => ItemClass == ItemClass.Pack;

    /// <summary>None for anything but equipment.</summary>
    public DetailEquipDataEntity? Equipment { get; init; }

    public RewardItemEntity AsRewardItem() => AsRewardItem<RewardItemEntity>();

    public T AsRewardItem<T>()
        where T : RewardItemEntity, new() =>
        new()
        {
            reward_type = Type,
            reward_id = Id,
            reward_name = Name,
            reward_count = Count,
            have_count = Held,
            reward_illust_id = Illust,
            attr_type = (int)Element,
            role = (int)Role,
            rarity = Rarity,
            detail = Text,
            is_group_item = IsPack.AsFlag(),
            equip_data = Equipment,
        };

    public T AsRewardDetail<T>()
        where T : RewardDetailEntity, new() =>
        new()
        {
            reward_type = Type,
            reward_id = Id,
            reward_name = Name,
            reward_count = Count,
            have_count = Held,
            illust_id = Illust,
            attr_type = (int)Element,
            role = (int)Role,
            rarity = Rarity,
            max_rarity = MaxRarity,
            detail = Text,
            is_group_item = IsPack.AsFlag(),
            equip_data = Equipment,
        };

    /// <param name="effect">What one of it brings where it is used.</param>
    public T AsMaterial<T>(int effect = 0)
        where T : MaterialEntity, new() =>
        new()
        {
            item_id = Id,
            item_name = Name,
            detail = Text,
            rarity = Rarity,
            have_count = Held,
            eff_value = effect,
            illust_id = Illust,
        };
}
