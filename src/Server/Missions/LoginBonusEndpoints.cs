using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Gives a stamp and a reward of each login bonus to those who come, once a day.</summary>
sealed class LoginBonusEndpoints : IEndpoints, IHomePart, IEnvelopePart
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
            bg_id = bonus.BackgroundAt(call.Now),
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

    /// <summary>
    /// Sends those who still play on the next day through the sign-in. They are met at home, so that no battle or draw is cut short.
    /// </summary>
    public void Fill(Call call, HomeDataResultEntity home)
    {
        var cards = call.Player.Get<LoginBonusCards>();
        // Who has never come for stamps is still in the tutorial.
        if (cards.LastDay != default && DayOf(call.Now) > cards.LastDay)
            cards.EndedLogin = call.Player.AccessToken;
    }

    public void Fill(CommonRepository envelope, Player player, World world) =>
        envelope.is_not_received_login_bonus = player.Get<LoginBonusCards>().EndedLogin == player.AccessToken ? 1 : 0;
}
