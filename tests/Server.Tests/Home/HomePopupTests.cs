using System.Text.RegularExpressions;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class HomePopupTests : ServerTestBase
{
    async Task<HomeDataResultEntity> Home() => (await Ask<HomeDataRepository>(ApiName.HomeData)).result;

    [Fact]
    public async Task The_first_visit_of_a_day_greets_the_player()
    {
        await SignIn();
        int stones = Envelope.user_data.total_stone;
        HomeDataResultEntity home = await Home();
        Assert.True(home.info_forced_display);
        Assert.NotEmpty(home.announcement_popup);
        Assert.All(home.home_reward_data, gift => Assert.NotEmpty(gift.reward_list));
        Assert.True(home.get_friend_point_data.follow_count > 0);
        Assert.Contains(home.nearing_expiration_item_popup_data, item => item.gacha_id > 0);
        int gift = home
            .home_reward_data.SelectMany(reward => reward.reward_list)
            .Where(item => item.reward_id == ItemTable.Stone)
            .Sum(item => item.reward_count);
        Assert.Equal(stones + gift, Envelope.user_data.total_stone);

        home = await Home();
        Assert.False(home.info_forced_display);
        Assert.Empty(home.announcement_popup);
        Assert.Empty(home.home_reward_data);
        Assert.Equal(-1, home.get_friend_point_data.follow_count);
        Assert.Empty(home.nearing_expiration_item_popup_data);
        Assert.Equal(stones + gift, Envelope.user_data.total_stone);
    }

    [Fact]
    public async Task A_hidden_notice_stays_hidden_until_its_event_returns()
    {
        await SignIn();
        int[] notices = [.. (await Home()).announcement_popup.Select(notice => notice.popup_id)];
        await Ask<StartupNotificationRepository>(
            ApiName.StartupNotification,
            new StartupNotificationRequest { target_popup_list = [notices[0], 999] }
        );
        Time.Now += TimeSpan.FromDays(1);
        await Restart();
        Assert.Equal(notices[1..], (await Home()).announcement_popup.Select(notice => notice.popup_id));
        Time.Now = Arrange(call => call.RunOf("starfall").Next().FirstMinute).AddHours(12);
        Assert.Equal(notices, (await Home()).announcement_popup.Select(notice => notice.popup_id));
    }

    [Fact]
    public async Task Passing_items_are_warned_of_and_then_gone()
    {
        await SignIn();
        HomeNearingExpirationItemDataEntity item = (await Home()).nearing_expiration_item_popup_data[0];
        Assert.Equal("あと3日", item.limit_date_text);
        int before = Held(item.item_id);
        // Add more of this item without an expiry date, and paid stones that expire much later.
        Arrange(call => call.Grant(Reward.Item(item.item_id, 2), Reward.PaidStones(10) with { Until = call.AfterDays(100) }));

        Time.Now += TimeSpan.FromDays(2);
        Assert.Equal("今日まで", (await Home()).nearing_expiration_item_popup_data[0].limit_date_text);
        Time.Now += TimeSpan.FromDays(1);
        HomeDataResultEntity home = await Home();
        Assert.Empty(home.nearing_expiration_item_popup_data);
        Assert.Equal(0, home.button_data.menu.is_item_batch);
        Assert.Equal(before + 2 - item.have_count, Held(item.item_id));
    }

    [Fact]
    public async Task A_gachas_tickets_on_their_last_day_are_warned_of_first()
    {
        Time.Now = new DateTimeOffset(2026, 4, 30, 12, 0, 0, Time.Now.Offset);
        await SignIn();
        int ticket = GachaTable.Find(5)!.Ticket!.Item;
        Arrange(call => call.Grant(Reward.Item(ticket, 3)));
        Assert.Equal(ticket, (await Home()).nearing_expiration_item_popup_data[0].item_id);
    }

    [Fact]
    public async Task News_is_marked_until_every_page_was_opened()
    {
        await SignIn();
        string[] pages = [.. Regex.Matches(await Index(), "href=\"(\\w+)\"").Select(page => page.Groups[1].Value).Distinct()];
        foreach ((int read, string page) in pages.Index())
        {
            Assert.Equal((1, 1), (await Unread(), (await Home()).button_data.info.is_batch));
            Assert.Equal(pages.Length - read, (await Index()).Split("未読").Length - 1);
            await Browser.GetStringAsync($"{Server.Address}/api/info/{page}");
        }
        Assert.Equal((0, 0), (await Unread(), (await Home()).button_data.info.is_batch));
        Assert.DoesNotContain("未読", await Index());

        Task<string> Index() => Browser.GetStringAsync($"{Server.Address}/api/info/index?game_token=x");

        async Task<int> Unread() => (await Ask<InfoNewCheckRepository>(ApiName.InfoNewCheck)).result.is_batch;
    }

    // Reports -----------------------------------------------------------------------------------------------------

    [Fact]
    public async Task Reports_gather_with_time_and_bring_what_they_list()
    {
        await SignIn();
        Assert.Equal(1, (await Home()).report_info.is_stack);
        HomeReportResultEntity report = await Receive();
        Assert.All(report.get_reward_list, reward => Assert.Equal(reward.have_count, Held(reward.reward_id)));
        Assert.Equal(1, report.report_info.is_stack);
        ReportEntity state = (await Receive()).report_info;
        Assert.Equal(0, state.is_stack);

        // No report is waiting, so nothing is given.
        int stones = Envelope.user_data.total_stone;
        await Ask<HomeReportRepository>(ApiName.HomeReport);
        Assert.Equal((Refusal.NoticeOnly, stones), (Envelope.code, Envelope.user_data.total_stone));

        Time.Now += TimeSpan.FromSeconds(state.next_stack_time - 1);
        Assert.Equal(0, (await Home()).report_info.is_stack);
        Time.Now += TimeSpan.FromSeconds(1);
        Assert.Equal(1, (await Home()).report_info.is_stack);
        // Only a few reports wait, however long the player stays away.
        Time.Now += TimeSpan.FromDays(30);
        Assert.Equal(3, (await Home()).report_info.home_report_id);
    }

    async Task<HomeReportResultEntity> Receive() => (await Ask<HomeReportRepository>(ApiName.HomeReport)).result;

    [Fact]
    public async Task A_clock_that_is_set_back_brings_no_reports()
    {
        await SignIn();
        await Home();
        Time.Now -= TimeSpan.FromDays(2);
        ReportEntity state = (await Home()).report_info;
        Assert.Equal(0, state.is_stack);
        await Receive();
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);

        // The next report comes after the usual time, although the clock hasn't reached its earlier time again.
        Assert.InRange(state.next_stack_time, 1, 24 * 3600);
        Time.Now += TimeSpan.FromSeconds(state.next_stack_time);
        Assert.Equal(1, (await Home()).report_info.is_stack);
    }

    // Questionnaires ----------------------------------------------------------------------------------------------

    /// <summary>Answers the first questionnaire. Its third question stays unanswered.</summary>
    Task<SaveQuestionnaireAnswerRepository> Answer(long[] one, long[] several, string text) =>
        Ask<SaveQuestionnaireAnswerRepository>(
            ApiName.SaveQuestionnaireData,
            new SaveQuestionnaireAnswerRquest
            {
                questionnaire_group_id = 1,
                answer_list =
                [
                    new SaveQuestionnaireAnswerListEntity { questionnaire_id = 1, answer_id_list = one },
                    new SaveQuestionnaireAnswerListEntity { questionnaire_id = 2, answer_id_list = several },
                    new SaveQuestionnaireAnswerListEntity { questionnaire_id = 4, answer_text = text },
                ],
            }
        );

    async Task<int> IsAnswered() =>
        (await Ask<QuestionnaireDataRepository>(ApiName.QuestionnaireData, new QuestionnaireDataRquest { questionnaire_group_id = 1 }))
            .result
            .is_answered;

    [Fact]
    public async Task Answers_are_kept_and_thanked_for_once()
    {
        await SignIn();
        Arrange(call => call.Player.Get<PresentBook>().Waiting.Clear());
        Assert.Equal(0, await IsAnswered());
        RewardItemEntity[] thanks = (await Answer([3], [2, 4], @"\u3042\ \(a\)")).result.reward_list;
        Assert.NotEmpty(thanks);
        Assert.Equal(1, await IsAnswered());
        Assert.Equal(thanks.Length, (await Home()).button_data.present.batch_count);
        QuestionnaireBook.Answer[] kept = Player.Get<QuestionnaireBook>().Answers[1];
        Assert.Equal([3], kept[0].Choices);
        Assert.Equal([2, 4], kept[1].Choices);
        Assert.Equal("あ (a)", kept[3].Text);

        await Answer([1], [1], "");
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        Assert.Equal(thanks.Length, (await Home()).button_data.present.batch_count);
    }

    public static TheoryData<long[], long[], string> Unreadable =>
        new()
        {
            { [], [1], "" },
            { [1, 2], [1], "" },
            { [9], [1], "" },
            { [1], [-1], "" },
            { [1], [1], @"\u30" },
            { [1], [1], new string('a', 201) },
        };

    [Theory]
    [MemberData(nameof(Unreadable))]
    public async Task Answers_that_do_not_fit_are_refused(long[] one, long[] several, string text)
    {
        await SignIn();
        await Answer(one, several, text);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        Assert.Equal(0, await IsAnswered());
    }
}
