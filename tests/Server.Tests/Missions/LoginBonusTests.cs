using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class LoginBonusTests : ServerTestBase
{
    const int Normal = 1;
    const int Event = 2;
    const int Countdown = 4;

    async Task<LoginBonusDataEntity[]> Come() => (await Ask<LoginBonusListRepository>(ApiName.LoginBonusList)).result.login_bonus_list;

    /// <summary>Starts the game on the next day, and returns the login bonuses.</summary>
    async Task<LoginBonusDataEntity[]> ComeTomorrow()
    {
        Time.Now += TimeSpan.FromDays(1);
        await SignIn();
        return await Come();
    }

    /// <summary>Returns how many the player has of each item that doesn't expire.</summary>
    Dictionary<int, int> Belongings() => new(Player.Get<ItemBook>().Lasting);

    [Fact]
    public async Task Each_day_gives_one_stamp_of_each_kind_and_its_reward()
    {
        await SignIn();
        for (int day = 1; day <= 3; day++)
        {
            Dictionary<int, int> before = Belongings();
            LoginBonusDataEntity[] bonuses = await Come();
            Assert.Equal([Normal, Event, Countdown], bonuses.Select(bonus => bonus.login_bonus_type));
            Assert.All(bonuses, bonus => Assert.Equal(day, bonus.bonus_comp_count));
            foreach (LoginBonusListItemEntity reward in bonuses.Select(bonus => bonus.login_bonus_detail_list[day - 1]))
                before[reward.reward_id] = before.GetValueOrDefault(reward.reward_id) + reward.reward_count;
            Assert.Equal(before.OrderBy(each => each.Key), Belongings().OrderBy(each => each.Key));

            // If the game ends while they are shown, they are shown again, but give nothing more.
            await Restart();
            await SignIn();
            Assert.Equivalent(bonuses, await Come(), strict: true);
            Assert.Equal(before.OrderBy(each => each.Key), Belongings().OrderBy(each => each.Key));
            await Ask<AppealMovieRepository>(ApiName.AppealMovieData);
            Assert.Empty(await Come());
            Time.Now += TimeSpan.FromDays(1);
        }
    }

    [Theory]
    [InlineData(29, null)]
    [InlineData(30, 3)]
    [InlineData(89, 3)]
    [InlineData(90, 5)]
    public async Task Who_comes_back_is_greeted_by_the_time_away(int days, int? kind)
    {
        await SignIn();
        await Come();
        for (int stamp = 1; stamp <= 2; stamp++, days = 1)
        {
            Time.Now += TimeSpan.FromDays(days);
            await SignIn();
            LoginBonusDataEntity? welcome = (await Come()).SingleOrDefault(bonus => bonus.login_bonus_type is 3 or 5 or 6);
            Assert.Equal((kind, kind is null ? null : stamp), (welcome?.login_bonus_type, welcome?.bonus_comp_count));
        }
    }

    [Fact]
    public async Task Full_cards_begin_anew_with_their_round()
    {
        // The test begins on a Wednesday that is the first of the month.
        await SignIn();
        var stamps = new List<(int Day, int? Normal, int? Event, int? Countdown)>();
        LoginBonusDataEntity[] bonuses = await Come();
        for (int day = 1; day <= 31; day++, bonuses = await ComeTomorrow())
            stamps.Add((day, StampsOf(Normal), StampsOf(Event), StampsOf(Countdown)));
        Assert.Equal([(1, 1, 1, 1), (5, 5, 5, 5), (6, 6, 6, 1), (7, 7, 7, 2)], stamps.Where(each => each.Day is 1 or 5 or 6 or 7));
        Assert.Equal([(8, 1, null, 3), (30, 2, null, 4), (31, 3, 1, 5)], stamps.Where(each => each.Day is 8 or 30 or 31));

        int? StampsOf(int kind) => bonuses.SingleOrDefault(bonus => bonus.login_bonus_type == kind)?.bonus_comp_count;
    }

    [Fact]
    public async Task Who_still_plays_on_the_next_day_is_sent_to_the_sign_in_from_home()
    {
        await SignIn();
        // The tutorial visits the home screen before any login bonus, and may take days. It must not be interrupted.
        Assert.False(await IsSentBack(ApiName.HomeData));
        await Come();
        Assert.False(await IsSentBack(ApiName.HomeData));

        Time.Now += TimeSpan.FromDays(1);
        Assert.False(await IsSentBack(ApiName.HomeStaminaData));
        Assert.True(await IsSentBack(ApiName.HomeData));
        await SignIn();
        Assert.False(await IsSentBack(ApiName.TitleLogin));
        Assert.NotEmpty(await Come());
        // The client ignores the answer that sends it back, so the day's greetings come with the next answer.
        Assert.NotEmpty((await Ask<HomeDataRepository>(ApiName.HomeData)).result.announcement_popup);
        Assert.Equal(0, Envelope.is_not_received_login_bonus);

        async Task<bool> IsSentBack(ApiName name)
        {
            await Ask<EmptyRepository>(name);
            return Envelope.is_not_received_login_bonus > 0;
        }
    }

    [Fact]
    public async Task A_movie_is_shown_until_it_has_ended_once_however_often_it_was_interrupted()
    {
        await SignIn();
        int[] ids = [.. (await Movies()).Select(movie => movie.movie_play_id)];
        Assert.NotEmpty(ids);
        for (int interruption = 0; interruption < 2; interruption++)
        {
            await Report();
            Assert.Equal(ids, (await Movies()).Select(movie => movie.movie_play_id));
        }
        await Report();
        await Report();
        Assert.Equal(ids[1..], (await Movies()).Select(movie => movie.movie_play_id));

        Task Report() => Ask<EmptyRepository>(ApiName.AppealMoviePlay, new AppealMoviePlayRequest { movie_play_id_list = [ids[0], 999] });

        async Task<AppealMovieDataEntity[]> Movies() => (await Ask<AppealMovieRepository>(ApiName.AppealMovieData)).result.movie_play_list;
    }
}
