using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Shows a season pass and gives its rewards. The shop sells its points and keys.</summary>
sealed class SeasonPassEndpoints : IEndpoints, IHomePart, IMissionListPart
{
    const int PointShop = 9010;

    const int Normal = 0;
    const int Premium = 1;
    const int Special = 2;

    public void Add(EndpointTable table)
    {
        table.On<SeasonPassRequest, SeasonPassTopEntity>(ApiName.SeasonPassTop, (call, request) =>
            Top(call, new PassStanding(call, PassTable.Get(request.season_pass_id)))
        );
        table.On<SeasonPassGetRequest, SeasonPassGetEntity>(ApiName.SeasonPassGet, Receive);
    }

    public void Fill(Call call, HomeDataResultEntity home)
    {
        int due = new PassStanding(call, PassTable.Featured).DueCells;
        home.button_data.season_pass = new HomeSeasonPassBtnEntity
        {
            season_pass_id = PassTable.Featured.Id,
            layout_pattern = PassTable.Featured.Layout,
            is_batch = (due > 0).AsFlag(),
            batch_count = due,
        };
    }

    public void Fill(Call call, MissionListEntity list)
    {
        var standing = new PassStanding(call, PassTable.Featured);
        int due = standing.DueCells;
        list.season_pass = new MissionSeasonPassDataEntity
        {
            season_pass_id = standing.Pass.Id,
            layout_pattern = standing.Pass.Layout,
            is_batch = (due > 0).AsFlag(),
            batch_count = due,
            limit_date_text = TimeText.DaysLeft(call.EndOf(standing.Run.Last), call.Now),
        };
    }

    static SeasonPassGetEntity Receive(Call call, SeasonPassGetRequest request)
    {
        Reward[] rewards = new PassStanding(call, PassTable.Get(request.season_pass_id)).Take(request.achieved_value);
        if (rewards.Length == 0)
            throw Refusal.Notice("受け取れる報酬がありません。\n終了したシーズンの報酬は、プレゼントボックスに届きます。");
        Receipt receipt = call.Grant(rewards);
        call.Did(DeedKind.PassRewardReceived, request.season_pass_id, rewards.Length);
        return new()
        {
            reward_list = receipt.AsRewardList(call),
            is_item_count_limit = receipt.IsAnyBoxed.AsFlag(),
            is_convert_chara_piece = receipt.IsAnyConverted.AsFlag(),
        };
    }

    static SeasonPassTopEntity Top(Call call, PassStanding standing)
    {
        Pass pass = standing.Pass;
        return new SeasonPassTopEntity
        {
            season_pass_id = pass.Id,
            season_pass_name = pass.Name,
            note = pass.Note,
            bg_id = pass.Background,
            banner_id = pass.Logo,
            is_premium = standing.IsOpen(Premium).AsFlag(),
            is_premium_2 = standing.IsOpen(Special).AsFlag(),
            is_receivable_reward = (standing.DueCells > 0).AsFlag(),
            period_data = standing.Run.AsSchedule(),
            season_point_data = Offer(call, standing),
            premium_reward_data = Item(call.Describe(Reward.Sister(pass.Sister))),
            reward_data_list =
            [
                .. pass.Rows.Select(
                    (_, row) =>
                        new SeasonPassRewardEntity
                        {
                            normal_data = Cell(call, standing, Normal, row),
                            premium_data = Cell(call, standing, Premium, row),
                            premium_2_data = pass.Tracks > Special ? Cell(call, standing, Special, row) : null,
                        }
                ),
            ],
        };
    }

    static SeasonPassPointDataEntity Offer(Call call, PassStanding standing)
    {
        Storefront shop = call.FindShop(PointShop)!;
        Product product = shop.Products.Single(each => each.Gives[0].Id == standing.Pass.Point);
        call.MarkShown(shop, product);
        var sold = call.Describe<ProductEntity>(shop, product);
        return new SeasonPassPointDataEntity
        {
            shop_id = shop.Id,
            product_id = product.Id,
            product_name = sold.product_name,
            product_detail = sold.product_detail,
            now_stock = sold.now_stock,
            max_stock = sold.max_stock,
            limit_time = TimeText.Until(standing.Run.LastMinute),
            cost_type = sold.cost_type,
            cost_id = sold.cost_id,
            cost_count = sold.cost_count,
            next_achieved_value = standing.NextNeed,
            product_detail_data = sold.product_detail_list[0],
            cost_mtrl_list = call.CostsOf([product]),
        };
    }

    static SeasonPassRewardDataEntity Cell(Call call, PassStanding standing, int track, int row)
    {
        PassRow step = standing.Pass.Rows[row];
        bool isReceived = standing.IsReceived(track, row);
        SeasonPassRewardItemEntity reward = Item(call.DescribePrize(step.Gives[track], isReceived));
        (reward.is_received, reward.is_unlock) = (isReceived.AsFlag(), standing.IsOpen(track).AsFlag());
        return new SeasonPassRewardDataEntity
        {
            need_count = standing.Pass.NeedOf(row),
            is_main = step.IsMain.AsFlag(),
            is_loop = standing.Repeats(row).AsFlag(),
            stock_count = standing.Due(track, row),
            reward_list = [reward],
        };
    }

    static SeasonPassRewardItemEntity Item(Description thing) =>
        new()
        {
            reward_type = thing.Type,
            reward_id = thing.Id,
            reward_name = thing.Name,
            reward_count = thing.Count,
            have_count = thing.Held,
            illust_id = thing.Illust,
            attr_type = (int)thing.Attribute,
            role = (int)thing.Role,
            rarity = thing.Rarity,
            detail = thing.Text,
            is_group_item = thing.IsPack.AsFlag(),
            equip_data = thing.Equipment,
        };
}
