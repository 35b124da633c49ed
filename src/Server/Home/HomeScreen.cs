using System.Globalization;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The home screen's scenery, music, banners and campaigns, and the guides that the player has seen.</summary>
sealed class HomeScreen : IHomePart
{
    /// <summary>The client's number for the home screen's background.</summary>
    const int HomeBackground = 3;

    /// <param name="Move">The kind of the link; 0 leads nowhere.</param>
    /// <param name="Days">Until it ends; 0 for one that stays.</param>
    /// <param name="Locked">What the player has to do first; empty for an open one.</param>
    sealed record Banner(string File, int Move, int Value = 0, int Days = 0, string Locked = "");

    sealed record Campaign(string Name, string Detail, string Icon, int Move = 0, int Value = 0, int Days = 0, string Locked = "");

    static readonly Banner[] banners = Tables.Read<Banner[]>("World/Banners");
    static readonly Campaign[] campaigns = Tables.Read<Campaign[]>("World/Campaigns");

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.bg_list = [new BgEntity { screen_type = HomeBackground, bg_id = HomeTable.Values.SceneryAt(call.Now) }];
        home.bgm_id = call.Player.Get<HomeMusic>().Id;
        home.banner_list = [.. banners.Select((banner, i) => Show(banner, i, call.Now))];
        home.campaign_list = [.. campaigns.Select(campaign => Show(campaign, call.Now))];
        home.sub_tutorial_data_list =
        [
            .. call.Player.Get<SeenGuides>().Ids.Select(id => new SubTutorialStatusEntity { sub_tutorial_id = id, is_viewed = 1 }),
        ];
    }

    static BannerEntity Show(Banner banner, int order, DateTimeOffset now) =>
        new()
        {
            order_no = order + 1,
            file_name = banner.File,
            move_type = banner.Move,
            move_value = banner.Value,
            is_release_contents = banner.Locked.Length == 0 ? 1 : 0,
            contents_unlock_condition_text = banner.Locked,
            period_data =
            {
                end_date = banner.Days == 0 ? "" : Midnight(now, banner.Days).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
            },
        };

    static CampaignEntity Show(Campaign campaign, DateTimeOffset now) =>
        new()
        {
            name = campaign.Name,
            detail = campaign.Detail,
            limit_time = campaign.Days == 0 ? "" : Midnight(now, campaign.Days).ToString("M月d日 H:mm まで", CultureInfo.InvariantCulture),
            icon_id = campaign.Icon,
            move_type = campaign.Move,
            move_value = campaign.Value,
            is_release_contents = campaign.Locked.Length == 0 ? 1 : 0,
            contents_unlock_condition_text = campaign.Locked,
        };

    static DateTimeOffset Midnight(DateTimeOffset now, int days) => now.Date.AddDays(days).AddMinutes(-1);
}
