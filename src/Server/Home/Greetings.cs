using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The popups on the home screen at the first visit of each day.</summary>
sealed class Greetings : IEndpoints, IHomePart
{
    /// <param name="Period">The calendar row during which it is shown; null for a permanent one.</param>
    /// <param name="About">It is left out when nothing is left to do there.</param>
    sealed record Notice(
        int Id,
        [Asset("Sprites/StartupNotification/{0}.png")] string Picture,
        [KeyOf(typeof(Calendar))] string? Period = null,
        Link? About = null
    );

    /// <param name="Visit">The number of the day of visit on which it is given.</param>
    /// <param name="Days">For how many days the items can be used; 0 for no limit.</param>
    sealed record Gift(int Visit, string Text, Reward[] Items, int Days = 0);

    /// <summary>
    /// How many players borrow the player's character each day: a random number between the two limits.
    /// </summary>
    /// <param name="Points">The friend points for each of them.</param>
    sealed record Helpers(int Fewest, int Most, int Points)
    {
        public int Today(Call call) => call.Chance.Between(Fewest, Most);
    }

    /// <param name="FriendPoint">The item id of friend points.</param>
    sealed record GreetingTable(
        Notice[] Notices,
        Gift[] Gifts,
        [KeyOf(typeof(ItemTable))] int FriendPoint,
        int FollowerPoints,
        Helpers Strangers,
        Helpers Friends
    );

    static readonly GreetingTable table = Tables.Read<GreetingTable>("World/Greetings");

    public void Add(EndpointTable endpoints) => endpoints.On<StartupNotificationRequest>(ApiName.StartupNotification, Hide);

    static void Hide(Call call, StartupNotificationRequest request)
    {
        var book = call.Player.Get<GreetingBook>();
        foreach (Notice notice in table.Notices.Where(notice => request.target_popup_list.Contains(notice.Id)))
        {
            if (notice.Period is { } period)
                book.HiddenInRun[notice.Id] = call.RunOf(period).Number;
            else
                book.HiddenNotices.Add(notice.Id);
        }
    }

    /// <summary>
    /// Returns whether the player has hidden a notice. One that returns with a calendar row is only hidden until its next run.
    /// </summary>
    static bool IsHidden(Call call, GreetingBook book, Notice notice) =>
        notice.Period is { } period
            ? book.HiddenInRun.GetValueOrDefault(notice.Id, -1) == call.RunOf(period).Number
            : book.HiddenNotices.Contains(notice.Id);

    public void Fill(Call call, HomeDataResultEntity home)
    {
        Greet(call, home);
        // The mark leads to the warehouse, which doesn't show money.
        home.button_data.menu.is_item_batch = Ending(call).Any(lot => ItemTable.Get(lot.Id).Use != ItemUse.Money).AsFlag();
    }

    static void Greet(Call call, HomeDataResultEntity home)
    {
        var visits = call.Player.Get<GreetingBook>();
        if (call.Player.Get<TutorialBook>().IsInTutorial())
        {
            // The client shows no popups during the tutorial, so they are kept for later.
            visits.IsNewcomer = true;
            return;
        }
        // The client ignores this response when it has to sign in again, so the popups are sent with the next one.
        if (call.Player.Get<LoginBonusBook>().HasNewStamps(call.Today))
            return;
        if (!visits.Daily.TakeFirst(call.Today))
        {
            if (!call.BeginNextChapter(home))
                call.TellOfWins(home);
            return;
        }
        TopUpEvents(call);
        call.Did(DeedKind.DayBegun);
        visits.Days++;
        home.home_reward_data = [.. table.Gifts.Where(gift => gift.Visit == visits.Days).Select(gift => Give(call, gift))];
        // A new player only gets the welcome gift: there is nothing to report yet, and the notices can wait.
        if (!visits.IsNewcomer)
            Report(call, home, visits);
        visits.IsNewcomer = false;
    }

    /// <summary>
    /// Gives the day's tickets for all events that the player has visited. They only fill up, so tickets from the present box must come
    /// afterwards.
    /// </summary>
    static void TopUpEvents(Call call)
    {
        foreach (GameEvent each in EventTable.All.Where(each => call.Player.Get<EventBook>().TopUps.ContainsKey(each.Id)))
            new EventVisit(call, each).TopUp();
    }

    static void Report(Call call, HomeDataResultEntity home, GreetingBook visits)
    {
        home.announcement_popup =
        [
            .. table
                .Notices.Where(notice => call.IsRunning(notice.Period) && !IsHidden(call, visits, notice) && !call.IsDone(notice.About))
                .Select(notice => Show(call, notice)),
        ];
        home.info_forced_display = News.HasGrown(call);
        home.get_friend_point_data = Thank(call);
        home.nearing_expiration_item_popup_data = [.. Ending(call).OrderBy(lot => lot.Until).Select(lot => Warn(call, lot))];
    }

    static AnnouncementDataEntity Show(Call call, Notice notice) =>
        new()
        {
            popup_id = notice.Id,
            announcement_img_id = notice.Picture,
            period_data = notice.Period is null ? null : call.RunOf(notice.Period).AsSchedule(),
        };

    static HomeRewardEntity Give(Call call, Gift gift)
    {
        call.Grant(gift.Items.Select(item => gift.Days > 0 ? item with { Until = call.AfterDays(gift.Days) } : item));
        return new HomeRewardEntity
        {
            popup_text = gift.Text,
            reward_list = [.. gift.Items.Select(item => call.Describe(item).AsRewardItem())],
        };
    }

    static HomeNearingExpirationItemDataEntity Warn(Call call, Reward lot)
    {
        Description item = call.Describe(lot);
        DateTimeOffset end = lot.Until!.Value;
        return new HomeNearingExpirationItemDataEntity
        {
            item_id = item.Id,
            item_type = item.Type,
            item_name = item.Name,
            illust_id = item.Illust,
            rarity = item.Rarity,
            detail = item.Text,
            have_count = item.Count,
            limit_date_text = TimeText.DaysLeft(end, call.Now),
            end_date = TimeText.LastMinute(end),
            gacha_id = ItemTable.Get(item.Id).Gacha,
        };
    }

    static HomeGetFriendPointEntity Thank(Call call)
    {
        Person[] following = call.FollowersOf(call.Player.OpenId);
        int followers = following.Length;
        int strangers = table.Strangers.Today(call);
        int friends = Math.Min(table.Friends.Today(call), following.Count(person => call.Follows().Has(call.Player.OpenId, person.OpenId)));
        var earned = new HomeGetFriendPointEntity
        {
            follow_count = followers,
            follow_point = followers * table.FollowerPoints,
            other_rental_count = strangers,
            other_rental_point = strangers * table.Strangers.Points,
            mutual_follows_rental_count = friends,
            mutual_follows_rental_point = friends * table.Friends.Points,
        };
        var older = call.Player.Get<FriendPointBook>();
        int points = earned.follow_point + earned.other_rental_point + earned.mutual_follows_rental_point;
        call.Grant(Reward.Item(table.FriendPoint, points + older.Count));
        older.Count = 0;
        return earned;
    }

    /// <summary>
    /// Items that expire with every run, such as a season pass's points, need no warning. A gacha's tokens do once they are enough for
    /// somebody.
    /// </summary>
    static IEnumerable<Reward> Ending(Call call) =>
        [
            .. call
                .Player.Get<ItemBook>()
                .Passing(call.Now)
                .Where(lot => call.IsSoon(lot.Until!.Value) && ItemTable.Get(lot.Id).Period is null),
            .. GachaTable
                .EndingTokens(call)
                .Where(each => call.IsSoon(each.End) && GachaEntities.CanExchange(call, each.Token))
                .Select(each => Reward.Item(each.Token.Item, call.Held(each.Token.Item)) with { Until = each.End }),
        ];
}
