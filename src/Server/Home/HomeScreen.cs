using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The home screen's background, music, banners and campaigns, and the guides that the player has seen.</summary>
sealed class HomeScreen : IHomePart
{
    /// <summary>The client's number for the home screen's background.</summary>
    const int HomeBackground = 3;

    /// <param name="Period">The calendar row during which it is shown; null for a permanent one.</param>
    /// <param name="Needs">The unlock that the link requires.</param>
    sealed record Banner(
        [Asset("Sprites/Banner/L/{0}.png")] string File,
        Link Link,
        [KeyOf(typeof(Calendar))] string? Period = null,
        [KeyOf(typeof(Unlocks))] string Needs = ""
    );

    static readonly Banner[] banners = Tables.Read<Banner[]>("World/Banners");

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.bg_list = [new BgEntity { screen_type = HomeBackground, bg_id = call.AtThisHour(HomeTable.Values.Scenery) }];
        home.bgm_id = call.Player.Get<HomeMusicBook>().Id;
        home.banner_list =
        [
            .. banners
                .Where(banner => call.IsRunning(banner.Period) && !call.IsDone(banner.Link))
                .Select((banner, i) => Show(call, banner, i)),
        ];
        home.campaign_list = [.. call.RunningCampaigns().Select(campaign => campaign.ForHome(call))];
        home.sub_tutorial_data_list =
        [
            .. call.Player.Get<GuideBook>().Ids.Select(id => new SubTutorialStatusEntity { sub_tutorial_id = id, is_viewed = 1 }),
        ];
    }

    static BannerEntity Show(Call call, Banner banner, int order) =>
        new()
        {
            order_no = order + 1,
            file_name = banner.File,
            move_type = (int)banner.Link.Move,
            move_value = banner.Link.Id,
            move_value_2 = banner.Link.Kind,
            is_release_contents = (call.LockOf(Unlocks.Find(banner.Needs)) is null).AsFlag(),
            contents_unlock_condition_text = call.LockOf(Unlocks.Find(banner.Needs)) ?? "",
            period_data = { end_date = banner.Period is null ? "" : TimeText.Exact(call.RunOf(banner.Period).LastMinute) },
        };
}
