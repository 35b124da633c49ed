using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Gives a stamp and a reward of each login bonus to those who come, once a day.</summary>
sealed class LoginBonusEndpoints : IEndpoints, IEnvelopePart
{
    const int ItemReward = 1;

    public void Add(EndpointTable table) => table.On(ApiName.LoginBonusList, Come);

    static DateOnly DayOf(DateTimeOffset now) => DateOnly.FromDateTime(now.DateTime);

    static LoginBonusListRepository Come(Call call)
    {
        var cards = call.Player.Get<LoginBonusCards>();
        DateOnly today = DayOf(call.Now);
        // Also the clock of a server may be set back.
        bool isNewDay = today > cards.LastDay;
        cards.LastLogin = call.Player.AccessToken;
        if (!isNewDay)
            return new LoginBonusListRepository();
        cards.LastDay = today;
        return new LoginBonusListRepository
        {
            result =
            {
                // The home screen goes on with it.
                bgm_id = call.Player.Get<HomeMusic>().Id,
                login_bonus_list = [.. LoginBonusTable.Values.Select(bonus => Stamp(call, cards, bonus)).OfType<LoginBonusDataEntity>()],
            },
        };
    }

    static LoginBonusDataEntity? Stamp(Call call, LoginBonusCards cards, LoginBonus bonus)
    {
        if (cards.Stamp(bonus, cards.LastDay) is not { } stamps)
            return null;
        DayReward reward = bonus.Days[stamps - 1];
        call.Give(reward.Item, reward.Count);
        Greeting greeting = bonus.Greetings[(stamps - 1) % bonus.Greetings.Length];
        var round = bonus.RoundOf(cards.LastDay);
        return new LoginBonusDataEntity
        {
            login_bonus_type = bonus.Kind,
            bonus_name = bonus.Name,
            order_no = bonus.Id,
            bg_id = bonus.Background,
            logo_id = bonus.Logo,
            login_bonus_stamp = bonus.Stamp,
            unit_id = bonus.Character,
            unit_view_type = 1,
            character_name = bonus.Speaker,
            voice_id = $"vo_c{bonus.Character}_{greeting.Voice}",
            dialogue1 = greeting.First,
            dialogue2 = greeting.Then,
            start_date = $"{round?.First:yyyy/MM/dd}",
            end_date = round is null ? "" : $"{round?.Last:yyyy/MM/dd} 23:59",
            bonus_comp_count = stamps,
            login_bonus_detail_list = [.. bonus.Days.Select(Describe)],
        };
    }

    static LoginBonusListItemEntity Describe(DayReward reward, int day)
    {
        Item item = ItemTable.Find(reward.Item)!;
        return new LoginBonusListItemEntity
        {
            login_bonus_no = day + 1,
            reward_type = ItemReward,
            reward_id = item.Id,
            reward_count = reward.Count,
            reward_name = item.Name,
            reward_illust_id = item.Illust,
            rarity = item.Rarity,
            detail = item.Text,
        };
    }

    /// <summary>Sends those who still play on the next day through the sign-in, where the new stamps wait.</summary>
    public void Fill(CommonRepository envelope, Player player, World world)
    {
        var cards = player.Get<LoginBonusCards>();
        bool isInGame = cards.LastLogin == player.AccessToken;
        envelope.is_not_received_login_bonus = isInGame && DayOf(world.Now) > cards.LastDay ? 1 : 0;
    }
}
