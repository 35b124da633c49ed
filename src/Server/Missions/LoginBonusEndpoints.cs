using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Once a day, gives players the next stamp and reward of each login bonus.</summary>
sealed class LoginBonusEndpoints : IEndpoints, IHomePart, IEnvelopePart
{
    public void Add(EndpointTable table) => table.On(ApiName.LoginBonusList, Come);

    static LoginBonusListEntity Come(Call call)
    {
        var cards = call.Player.Get<LoginBonusBook>();
        // The first stamps come after the tutorial, which can take until another day.
        if (cards.Visits.Count == 0)
            call.Player.Get<ProfileBook>().BeginOn(call.Today);
        if (cards.TakeVisit(call.Today))
            cards.Unseen = [.. LoginBonusTable.Values.Where(bonus => Stamp(call, cards, bonus)).Select(bonus => bonus.Id)];
        return new()
        {
            // The same music continues on the home screen.
            bgm_id = call.Player.Get<HomeMusicBook>().Id,
            login_bonus_list =
            [
                .. LoginBonusTable.Values.Where(bonus => cards.Unseen.Contains(bonus.Id)).Select(bonus => Show(call, cards, bonus)),
            ],
        };
    }

    /// <returns>Whether the player has received a stamp and its reward.</returns>
    static bool Stamp(Call call, LoginBonusBook cards, LoginBonus bonus)
    {
        // On the first day, a player only gets the permanent bonus and the welcome bonus.
        if (bonus.Period is not null && call.Player.Get<ProfileBook>().IsNewOn(call.Today))
            return false;
        Run? round = RoundOf(call, cards, bonus);
        if (round?.Includes(call.Today) == false || cards.Stamp(bonus, round, call.Today) is not { } stamps)
            return false;
        call.Grant(bonus.Days[stamps - 1]);
        call.Did(DeedKind.StampReceived, bonus.Id);
        return true;
    }

    /// <returns>Null for a permanent bonus.</returns>
    static Run? RoundOf(Call call, LoginBonusBook cards, LoginBonus bonus) =>
        bonus.Away is not null ? Welcome(call.Player.Get<ProfileBook>(), cards, bonus)
        : bonus.Period is null ? null
        : call.RunOf(bonus.Period);

    static LoginBonusDataEntity Show(Call call, LoginBonusBook cards, LoginBonus bonus)
    {
        Run? round = RoundOf(call, cards, bonus);
        int stamps = cards.Cards[bonus.Id].Value.Stamps;
        Greeting greeting = bonus.Greetings[(stamps - 1) % bonus.Greetings.Length];
        return new LoginBonusDataEntity
        {
            login_bonus_type = bonus.Kind,
            bonus_name = bonus.Name,
            order_no = bonus.Id,
            bg_id = call.AtThisHour(bonus.Background),
            logo_id = bonus.Logo,
            login_bonus_stamp = bonus.Stamp,
            unit_id = bonus.Character,
            unit_view_type = 1,
            character_name = bonus.Speaker,
            voice_id = $"vo_c{bonus.Character}_{greeting.Voice}",
            dialogue1 = greeting.First,
            dialogue2 = greeting.Then,
            start_date = $"{round?.First:yyyy/MM/dd}",
            end_date = round is null ? "" : TimeText.Shown(round.LastMinute),
            bonus_comp_count = stamps,
            login_bonus_detail_list = [.. bonus.Days.Select(call.Describe).Select(Show)],
        };
    }

    /// <summary>
    /// A run for this player alone: it starts on the player's first day, or on the day of return, and has one day per stamp.
    /// </summary>
    static Run Welcome(ProfileBook player, LoginBonusBook cards, LoginBonus bonus)
    {
        DateOnly first =
            bonus.Away == 0 && player.Start == Start.New ? player.FirstDay
            : bonus.Away > 0 && bonus.Away == cards.Away ? cards.Return
            : default;
        return Calendar.Find(Calendar.Day)!.RunOn(first) with { Last = first.AddDays(bonus.Days.Length - 1) };
    }

    static LoginBonusListItemEntity Show(Description reward, int day) =>
        new()
        {
            login_bonus_no = day + 1,
            reward_type = reward.Type,
            reward_id = reward.Id,
            reward_count = reward.Count,
            reward_name = reward.Name,
            reward_illust_id = reward.Illust,
            rarity = reward.Rarity,
            attr_type = (int)reward.Attribute,
            role = (int)reward.Role,
            detail = reward.Text,
        };

    /// <summary>
    /// When a new day has begun during play, makes the player sign in again. This only happens on the home screen, so that no battle or
    /// draw is interrupted.
    /// </summary>
    public void Fill(Call call, HomeDataResultEntity home)
    {
        var cards = call.Player.Get<LoginBonusBook>();
        if (cards.HasNewStamps(call.Today))
            cards.EndedSignIn = call.World.Accounts.SignInNumber(call.Player);
    }

    public void Fill(Call call, CommonRepository envelope) =>
        envelope.is_not_received_login_bonus = (
            call.Player.Get<LoginBonusBook>().EndedSignIn == call.World.Accounts.SignInNumber(call.Player)
        ).AsFlag();
}
