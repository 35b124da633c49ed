using System.Globalization;

namespace VEM.Home;

/// <summary>The popups that greet the player, one after the other.</summary>
sealed class HomeStartUp(HomePresenter home) : ActionPart(home)
{
    /// <summary>Shows the popups for which the server has sent data.</summary>
    public async Task Show(HomeDataResultEntity data)
    {
        // Hold back the notices of achieved missions, which would cover the titles of the popups.
        using IDisposable quiet = HoldBackNotices();
        // Show these rewards first. The player already has them, and could leave the home screen from a later popup without seeing them.
        foreach (HomeRewardEntity reward in data.home_reward_data ?? [])
            await OpenHomeRewardPopup(reward);
        if (data.info_forced_display)
            await home.OpenInfomation(isAskedFor: false);
        if (data.announcement_popup is { Length: > 0 } notices)
            await StartupNotificatioinPopup(notices);
        await OpenFriendPointPopup(data.get_friend_point_data);
        if (data.nearing_expiration_item_popup_data is { Length: > 0 } items)
            await OpenItemExpirationWarningPopup(items);
    }

    /// <summary>Shows the notices. If the player doesn't want to see them again, those that were seen are reported to the server.</summary>
    async Task StartupNotificatioinPopup(AnnouncementDataEntity[] notices)
    {
        var popup = new PopupStartupNotificationModel(PopupLayer.First, [new(0, Se.Select)], autoHide: true);
        popup.SetImageNames([.. notices.Select(notice => notice.announcement_img_id)]);
        popup.SetSchedules([.. notices.Select(notice => PeriodOf(notice.period_data))]);
        await Ask<PopupStartupNotificationPresenter>(popup);
        if (!popup.IsNotShow)
            return;
        var request = new StartupNotificationRequest
        {
            target_popup_list = [.. notices.Take(popup.SeenCount).Select(notice => notice.popup_id)],
        };
        await TryFetch(ApiName.StartupNotification, request);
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
        var popup = new PopupRewardListModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
        popup.SetListItem(reward.reward_list);
        popup.SetText("アイテム獲得", reward.popup_text);
        return Ask<PopupRewardListPresenter>(popup);
    }

    /// <summary>Shows the friend points that were earned since the last visit, if the server has sent any.</summary>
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
        var popup = new PopupFriendPointModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
        popup.InjectData(earned);
        return Ask<PopupFriendPointPresenter>(popup);
    }

    /// <summary>Shows the items that expire soon. If one is a ticket for the gacha, the player can go there directly.</summary>
    Task OpenItemExpirationWarningPopup(HomeNearingExpirationItemDataEntity[] items) =>
        Ask<PopupItemExpirationWarningPresenter>(
            new PopupItemExpirationWarningModel(items.Select(item => new ItemExpirationWarningListItemModel(item)), gachaId =>
                home.GoTo(new PresenterModel(Presenter.Gacha, new GachaPresenterElementModel(gachaId)))
            )
        );
}
