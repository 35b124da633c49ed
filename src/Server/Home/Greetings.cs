using System.Globalization;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The days on which a player has come, and the notices that the player has had enough of.</summary>
public sealed class HomeVisits
{
    public DateOnly LastDay { get; set; }

    /// <summary>How many days there were.</summary>
    public int Days { get; set; }
    public HashSet<int> HiddenNotices { get; set; } = [];
}

/// <summary>Points that other players bring, for the draw among friends.</summary>
public sealed class FriendPoints
{
    public int Count { get; set; }
}

/// <summary>What greets a player on the home screen, on the first visit of each day.</summary>
sealed class Greetings : IEndpoints, IHomePart
{
    /// <param name="Days">How long it runs; 0 for one that shows no period.</param>
    sealed record Notice(int Id, string Picture, int Days = 0);

    /// <param name="Visit">The day of visit that it is for.</param>
    /// <param name="Items">Items with their counts.</param>
    /// <param name="Days">How long they can be used; 0 for ever.</param>
    sealed record Gift(int Visit, string Text, Dictionary<int, int> Items, int Days = 0);

    /// <param name="Players">How many there are each day.</param>
    /// <param name="Points">What each of them brings.</param>
    sealed record Helpers(int Players, int Points);

    sealed record GreetingTable(Notice[] Notices, Gift[] Gifts, Helpers Followers, Helpers Strangers, Helpers Friends);

    static readonly GreetingTable table = Tables.Read<GreetingTable>("World/Greetings");

    public void Add(EndpointTable endpoints) =>
        endpoints.On<StartupNotificationRequest, StartupNotificationRepository>(ApiName.StartupNotification, Hide);

    static StartupNotificationRepository Hide(Call call, StartupNotificationRequest request)
    {
        call.Player.Get<HomeVisits>()
            .HiddenNotices.UnionWith(table.Notices.Select(notice => notice.Id).Intersect(request.target_popup_list));
        return new StartupNotificationRepository();
    }

    public void Fill(Call call, HomeDataResultEntity home)
    {
        Greet(call, home);
        home.button_data.menu.is_item_batch = PassingItems.IsAny(call) ? 1 : 0;
    }

    static void Greet(Call call, HomeDataResultEntity home)
    {
        var visits = call.Player.Get<HomeVisits>();
        var today = DateOnly.FromDateTime(call.Now.DateTime);
        // Also the clock of a server may be set back.
        if (today <= visits.LastDay)
            return;
        visits.LastDay = today;
        visits.Days++;
        home.info_forced_display = News.IsUnread(call);
        home.announcement_popup =
        [
            .. table.Notices.Where(notice => !visits.HiddenNotices.Contains(notice.Id)).Select(notice => Show(notice, call.Now)),
        ];
        home.home_reward_data = [.. table.Gifts.Where(gift => gift.Visit == visits.Days).Select(gift => Give(call, gift))];
        home.get_friend_point_data = Thank(call);
        home.nearing_expiration_item_popup_data = PassingItems.Warn(call);
    }

    static AnnouncementDataEntity Show(Notice notice, DateTimeOffset now) =>
        new()
        {
            popup_id = notice.Id,
            announcement_img_id = notice.Picture,
            period_data =
                notice.Days == 0 ? null : new EventScheduleEntity { start_date = Date(now, 0), end_date = Date(now, notice.Days) },
        };

    static string Date(DateTimeOffset now, int days) =>
        (days == 0 ? now.Date : now.Date.AddDays(days).AddMinutes(-1)).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    static HomeRewardEntity Give(Call call, Gift gift)
    {
        foreach (var (item, count) in gift.Items)
        {
            call.Give(item, count);
            if (gift.Days > 0)
                PassingItems.Add(call, item, count, gift.Days);
        }
        return new HomeRewardEntity
        {
            popup_text = gift.Text,
            reward_list = [.. gift.Items.Select(item => call.Describe(item.Key, item.Value))],
        };
    }

    static HomeGetFriendPointEntity Thank(Call call)
    {
        var earned = new HomeGetFriendPointEntity
        {
            follow_count = table.Followers.Players,
            follow_point = table.Followers.Players * table.Followers.Points,
            other_rental_count = table.Strangers.Players,
            other_rental_point = table.Strangers.Players * table.Strangers.Points,
            mutual_follows_rental_count = table.Friends.Players,
            mutual_follows_rental_point = table.Friends.Players * table.Friends.Points,
        };
        call.Player.Get<FriendPoints>().Count += earned.follow_point + earned.other_rental_point + earned.mutual_follows_rental_point;
        return earned;
    }
}
