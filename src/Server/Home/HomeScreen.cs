using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The home screen's scenery, music, banners and campaigns, and the guides that the player has seen.</summary>
sealed class HomeScreen : IHomePart
{
    /// <summary>The client's number for the home screen's background.</summary>
    const int HomeBackground = 3;

    /// <param name="Move">The kind of the link; 0 leads nowhere.</param>
    /// <param name="Period">The calendar row with which it comes and goes; none for one that stays.</param>
    /// <param name="Locked">What the player has to do first; empty for an open one.</param>
    sealed record Banner(
        [Asset("Sprites/Banner/L/{0}.png")] string File,
        int Move,
        int Value = 0,
        [KeyOf(typeof(Calendar))] string? Period = null,
        string Locked = ""
    );

    sealed record Campaign(
        string Name,
        string Detail,
        [Asset("Sprites/Campaign/{0}.png")] string Icon,
        int Move = 0,
        int Value = 0,
        [KeyOf(typeof(Calendar))] string? Period = null,
        string Locked = ""
    );

    static readonly Banner[] banners = Tables.Read<Banner[]>("World/Banners");
    static readonly Campaign[] campaigns = Tables.Read<Campaign[]>("World/Campaigns");

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.bg_list = [new BgEntity { screen_type = HomeBackground, bg_id = call.AtThisHour(HomeTable.Values.Scenery) }];
        home.bgm_id = call.Player.Get<HomeMusic>().Id;
        home.banner_list = [.. banners.Where(banner => call.IsRunning(banner.Period)).Select((banner, i) => Show(call, banner, i))];
        home.campaign_list = [.. campaigns.Where(campaign => call.IsRunning(campaign.Period)).Select(campaign => Show(call, campaign))];
        home.sub_tutorial_data_list =
        [
            .. call.Player.Get<SeenGuides>().Ids.Select(id => new SubTutorialStatusEntity { sub_tutorial_id = id, is_viewed = 1 }),
        ];
    }

    static BannerEntity Show(Call call, Banner banner, int order) =>
        new()
        {
            order_no = order + 1,
            file_name = banner.File,
            move_type = banner.Move,
            move_value = banner.Value,
            is_release_contents = banner.Locked.Length == 0 ? 1 : 0,
            contents_unlock_condition_text = banner.Locked,
            period_data = { end_date = banner.Period is null ? "" : TimeText.Exact(call.RunOf(banner.Period).LastMinute) },
        };

    static CampaignEntity Show(Call call, Campaign campaign) =>
        new()
        {
            name = campaign.Name,
            detail = campaign.Detail,
            limit_time = campaign.Period is null ? "" : TimeText.Until(call.RunOf(campaign.Period).LastMinute),
            icon_id = campaign.Icon,
            move_type = campaign.Move,
            move_value = campaign.Value,
            is_release_contents = campaign.Locked.Length == 0 ? 1 : 0,
            contents_unlock_condition_text = campaign.Locked,
        };
}
