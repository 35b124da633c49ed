using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Shows the contents of a pack, and opens it.</summary>
sealed class PackEndpoints : IEndpoints
{
    const float NoRate = -1;

    public void Add(EndpointTable table)
    {
        table.On<GroupItemDetailRequest, GroupItemDetailEntity>(ApiName.GetGroupItemDetail, Detail);
        table.On<UseGroupItemRequest, UseGroupItemEntity>(ApiName.UseGroupItem, Use);
        table.On<FixSelectGroupItemRequest, UseGroupItemEntity>(ApiName.FixSelectGroupItem, Choose);
    }

    static Pack PackOf(int id) => PackTable.Find(id) ?? throw Refusal.Notice("このアイテムは使用できません。");

    static GroupItemDetailEntity Detail(Call call, GroupItemDetailRequest request)
    {
        Pack pack = PackOf(request.item_id);
        return new() { distribution_type = (int)pack.Kind, detail_list = [.. pack.Groups.Select(group => Group(call, pack, group))] };
    }

    static GroupItemDetailDataEntity Group(Call call, Pack pack, PackGroup group)
    {
        bool isDraw = pack.Kind == PackKind.Draw;
        // Truncated to two decimals, as the client's note says.
        float each = isDraw ? group.Percent * 100 / group.Contents.Length / 100f : NoRate;
        return new GroupItemDetailDataEntity
        {
            rarity = group.Rarity,
            rate = isDraw ? group.Percent : NoRate,
            item_list = [.. group.Contents.Select(content => Entry(call.Describe(content), each))],
        };
    }

    static GroupItemDataEntity Entry(Description thing, float rate) =>
        new()
        {
            rate = rate,
            item_type = (int)thing.ItemClass,
            reward_type = thing.Type,
            reward_id = thing.Id,
            reward_count = thing.Count,
            reward_name = thing.Name,
            reward_illust_id = thing.Illust,
            detail = thing.Text,
            rarity = thing.Rarity,
            attr_type = (int)thing.Attribute,
            role = (int)thing.Role,
            have_count = thing.Held,
            equip_data = thing.Equipment,
        };

    static UseGroupItemEntity Use(Call call, UseGroupItemRequest request)
    {
        Pack pack = PackOf(request.item_id);
        if (pack.IsChoice)
            throw Refusal.Notice("獲得するものを選択してください。");
        Spend(call, pack, request.use_count);
        IEnumerable<Reward> contents =
            pack.Kind == PackKind.Draw
                ? Draw(call.Chance, pack, request.use_count)
                : pack.Contents().Select(content => content.Times(request.use_count));
        return Give(call, contents);
    }

    static IEnumerable<Reward> Draw(Chance chance, Pack pack, int times) =>
        Enumerable
            .Range(0, times)
            .CountBy(_ => chance.Pick(chance.Pick(pack.Groups, group => group.Percent).Contents))
            .Select(drawn => drawn.Key.Times(drawn.Value));

    static UseGroupItemEntity Choose(Call call, FixSelectGroupItemRequest request)
    {
        Pack pack = PackOf(request.item_id);
        if (
            !pack.IsChoice
            || request.reward_list is not [{ } choice]
            || pack.Contents().FirstOrDefault(content => content.Id == choice.reward_id) is not { } chosen
        )
            throw Refusal.Notice("選択内容が正しくありません。");
        Spend(call, pack, choice.use_count);
        return Give(call, [chosen.Times(choice.use_count)]);
    }

    static void Spend(Call call, Pack pack, int times)
    {
        if (times < 1)
            throw Refusal.Notice("個数が正しくありません。");
        call.Pay(Reward.Item(pack.Id, pack.Cost).Times(times));
        call.Did(DeedKind.PackOpened, pack.Id, times);
    }

    static UseGroupItemEntity Give(Call call, IEnumerable<Reward> contents)
    {
        Receipt receipt = call.Grant(contents);
        Reward[] got = Reward.Sum(receipt.Rows.SelectMany(row => row.Received.Concat(row.Boxed)));
        return new UseGroupItemEntity
        {
            reward_list = [.. got.Select(reward => call.Describe(reward).AsRewardItem())],
            is_item_count_limit = receipt.IsAnyBoxed.AsFlag(),
            is_convert_chara_piece = receipt.IsAnyConverted.AsFlag(),
            warehouse_list = WarehouseEndpoints.Lists(call),
        };
    }
}
