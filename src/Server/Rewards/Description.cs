using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// Everything that an answer can say about a reward. The protocol has about a dozen records for it: those that features share are
/// filled here, and features fill their own from these values.
/// </summary>
/// <param name="Illust">The name by which the client finds its picture.</param>
public sealed record Description(Reward Reward, string Name, string Text, string Illust, int Rarity)
{
    /// <summary>The protocol's <c>reward_type</c>.</summary>
    public int Type => (int)Reward.Kind;
    public int Id => Reward.Id;
    public int Count => Reward.Count;

    /// <summary>How many the player has.</summary>
    public int Held { get; init; }
    public int MaxRarity { get; init; } = Rarity;
    public CharacterAttribute Attribute { get; init; }
    public Role Role { get; init; }

    /// <summary>The protocol's <c>item_type</c>; 0 for anything but items.</summary>
    public ItemClass ItemClass { get; init; }
    public bool IsPack => ItemClass == ItemClass.Pack;

    /// <summary>Null for anything but equipment.</summary>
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
            attr_type = (int)Attribute,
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
            attr_type = (int)Attribute,
            role = (int)Role,
            rarity = Rarity,
            max_rarity = MaxRarity,
            detail = Text,
            is_group_item = IsPack.AsFlag(),
            equip_data = Equipment,
        };

    /// <param name="effect">What using one of it brings, such as experience.</param>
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
