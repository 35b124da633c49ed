using System.Globalization;

namespace VEM.Home;

// The popups that greet the player, one after the other.
public sealed partial class HomePresenter
{
    /// <summary>Shows them all; with the last one the greeting is spoken and the screen begins to answer.</summary>
    async Task ShowStartUpPopups(HomeDataResultEntity home, SpokenLine? greeting)
    {
        if (home.info_forced_display)
            await OpenInfomation();
        if (home.announcement_popup is { Length: > 0 } notices)
            await StartupNotificatioinPopup(notices);
        foreach (HomeRewardEntity reward in home.home_reward_data ?? [])
            await OpenHomeRewardPopup(reward);
        await OpenFriendPointPopup(home.get_friend_point_data);
        bool isStaying =
            home.nearing_expiration_item_popup_data is not { Length: > 0 } items || await OpenItemExpirationWarningPopup(items);
        if (isStaying)
            PlayStartVoice(greeting);
    }

    /// <summary>Shows the notices, and remembers those that the player does not want to see again.</summary>
    async Task StartupNotificatioinPopup(AnnouncementDataEntity[] notices)
    {
        var popup = new PopupStartupNotificationModel(PopupLayer.First, [0], ["SE_2003"], true);
        popup.SetImageNames([.. notices.Select(notice => notice.announcement_img_id)]);
        popup.SetSchedules([.. notices.Select(notice => PeriodOf(notice.period_data))]);
        await Ask<PopupStartupNotificationPresenter>(popup);
        if (!popup.IsNotShow)
            return;
        var request = new StartupNotificationRequest { target_popup_list = [.. notices.Select(notice => notice.popup_id)] };
        await RepositoryClient.Get<StartupNotificationRequest, StartupNotificationRepository>(ApiName.StartupNotification, request);
        StopIfOver();
    }

    static string PeriodOf(EventScheduleEntity? period)
    {
        if (string.IsNullOrEmpty(period?.start_date) || string.IsNullOrEmpty(period.end_date))
            return "";
        DateTime.TryParse(period.start_date, CultureInfo.InvariantCulture, out DateTime start);
        DateTime.TryParse(period.end_date, CultureInfo.InvariantCulture, out DateTime end);
        return string.Create(CultureInfo.InvariantCulture, $"{start:yyyy/MM/dd} ～ {end:yyyy/MM/dd HH:mm}まで");
    }

    Task OpenHomeRewardPopup(HomeRewardEntity reward)
    {
        var popup = new PopupRewardListModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true);
        popup.SetListItem(reward.reward_list);
        popup.SetText("アイテム獲得", reward.popup_text);
        return Ask<PopupRewardListPresenter>(popup);
    }

    /// <summary>Shows the points that came in since the last visit, if the server names any.</summary>
    Task OpenFriendPointPopup(HomeGetFriendPointEntity earned)
    {
        int[] values =
        [
            earned.follow_count,
            earned.follow_point,
            earned.other_rental_count,
            earned.other_rental_point,
            earned.mutual_follows_rental_count,
            earned.mutual_follows_rental_point,
        ];
        if (values.Any(value => value < 0))
            return Task.CompletedTask;
        var popup = new PopupFriendPointModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true);
        popup.InjectData(earned);
        return Ask<PopupFriendPointPresenter>(popup);
    }

    /// <returns>Whether the player stays: the tickets among the items lead to their gacha.</returns>
    async Task<bool> OpenItemExpirationWarningPopup(HomeNearingExpirationItemDataEntity[] items)
    {
        bool isStaying = true;
        var popup = new PopupItemExpirationWarningModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true);
        popup.InjectData(items, GoToGacha);
        await Ask<PopupItemExpirationWarningPresenter>(popup);
        return isStaying;

        Task GoToGacha(int id)
        {
            isStaying = !SceneController.CanOpen(Presenter.Gacha);
            return isStaying ? TestMessage(view, disposer.Clear) : LeaveForGacha(id);
        }
    }

    async Task LeaveForGacha(int id)
    {
        DisposerClear();
        await ShowLoading(false);
        await Task.WhenAll(PopupController.HideAll(), HeaderController.Hide(), FooterController.Hide());
        var gacha = new PresenterModel(Presenter.Gacha, new GachaPresenterElementModel(id));
        await SceneController.OnEnd(new SceneModel(gacha, null, true));
    }
}
