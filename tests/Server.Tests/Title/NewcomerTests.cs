/*
 * Follows a new account through its first days, with the server set to Start.New instead of the
 * usual start. The tests move Time.Now forward and then ask again, because greetings, friend
 * points and login boards depend on the day. Home fetches the home screen and Popups counts the
 * greetings in it, while the local function Come fetches the login boards and the number of
 * movies.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class NewcomerTests : ServerTestBase
{
    const int FriendPoint = 24005;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.New };

    [Fact]
    public async Task The_greetings_wait_for_the_tutorials_end_and_tell_only_what_has_happened()
    {
        await SignIn();
        Assert.Equal(0, Envelope.user_data.tutorial_id);
        Assert.Equal(0, Popups(await Home()));

        await Ask<TutorialUpdateRepository>(ApiName.TutorialUpdate, new TutorialUpdateRequest { tutorial_id = TutorialBook.TutorialEnd });
        HomeDataResultEntity first = await Home();
        Assert.InRange(Popups(first), 1, 3);
        Assert.NotEmpty(first.home_reward_data!);
        Assert.Empty(first.nearing_expiration_item_popup_data ?? []);
        // On the first day no friend points have been earned yet. They come with the visit a day
        // later.
        Assert.Equal(0, Held(FriendPoint));

        Time.Now += TimeSpan.FromDays(1);
        HomeGetFriendPointEntity points = (await Home()).get_friend_point_data;
        Assert.Equal((true, 0), (points.follow_count > 0, points.mutual_follows_rental_count));
        // The mutual part is zero, so the two remaining sums must make up the whole balance.
        Assert.Equal(points.follow_point + points.other_rental_point, Held(FriendPoint));
    }

    [Fact]
    public async Task The_first_day_has_one_board_and_the_welcome_and_the_second_the_rest()
    {
        await SignIn();
        // The tutorial comes before the first stamp board, and may take until another day.
        Time.Now += TimeSpan.FromDays(3);
        await SignIn();
        (int[] boards, int movies) = await Come();
        Assert.Equal([1, 6], boards);
        Assert.Equal(0, movies);
        Time.Now += TimeSpan.FromDays(1);
        await SignIn();
        (boards, movies) = await Come();
        Assert.Equal([1, 2, 4, 6], boards);
        Assert.NotEqual(0, movies);
        // Day 1 is the day of the first call of Come, not of the first sign-in. Board 6 is there
        // up to day 7 and gone on day 8.
        for (int day = 3; day <= 8; day++)
        {
            Time.Now += TimeSpan.FromDays(1);
            await SignIn();
            Assert.Equal(day <= 7, (await Come()).Boards.Contains(6));
        }

        async Task<(int[] Boards, int Movies)> Come() =>
            (
                [
                    .. (await Ask<LoginBonusListRepository>(ApiName.LoginBonusList)).result.login_bonus_list.Select(bonus =>
                        bonus.login_bonus_type
                    ),
                ],
                (await Ask<AppealMovieRepository>(ApiName.AppealMovieData)).result.movie_play_list.Length
            );
    }

    async Task<HomeDataResultEntity> Home() => (await Ask<HomeDataRepository>(ApiName.HomeData)).result;

    /// <summary>
    /// Each home reward counts as one, and each of the other four kinds as one at most. A
    /// follow_count of 0 still counts as shown, and only a negative one doesn't: two rewards and a
    /// follow_count of 0 make 3.
    /// </summary>
    static int Popups(HomeDataResultEntity home) =>
        (home.home_reward_data?.Length ?? 0)
        + new[]
        {
            home.info_forced_display,
            home.announcement_popup is { Length: > 0 },
            home.get_friend_point_data.follow_count >= 0,
            home.nearing_expiration_item_popup_data is { Length: > 0 },
        }.Count(isShown => isShown);
}
