/*
 * Translates the server's answer for the home screen into the state of the model. InjectData for
 * the repository is the entry point and passes characters, buttons, campaigns and banners to their
 * own methods. The overload for units can also be called alone to change characters without
 * touching the rest. Many of the values are reactive, so setting them notifies their subscribers
 * at once.
 */
namespace VEM.Home;

// Fills the model with the server's data.
public sealed partial class HomeModel
{
    public void InjectData(HomeDataRepository repository)
    {
        HomeDataResultEntity data = repository.result;
        campaignInfo.Value = data.campaign_list.FirstOrDefault()?.detail ?? "";
        // Without a background for the home screen, the previous one stays.
        if (data.bg_list.FirstOrDefault(bg => bg.screen_type == (int)BackGroundType.Home) is { } background)
            bgId.Value = background.bg_id;
        BgmId = data.bgm_id;
        ReportIconId = data.report_info.home_report_id;
        InjectData(data.home_unit_list);
        // The server counts positions from 1 and the enum from 0, hence the + 1. The report state
        // is only taken over when the answer has a character for the unique slot.
        if (data.home_unit_list.Any(unit => unit.unit_illust_id != 0 && unit.position == (int)HomePictureTypes.Unique + 1))
            SetReportStack(data.report_info.is_stack == 1);
        InjectButtons(data.button_data);
        InjectCampaigns(data.campaign_list);
        BeginnerMissionModel = new HomeBeginnerMissionModel();
        BeginnerMissionModel.InjectData(data.button_data.beginner_mission);
        SeasonPassModel = new HomeSeasonPassModel();
        SeasonPassModel.InjectData(data.button_data.season_pass);
        InjectBanners(data.banner_list);
    }

    /// <summary>Sets the characters of the slots. A slot for which the server sends none keeps its character.</summary>
    public void InjectData(HomeUnitEntity[] homeUnitEntities)
    {
        foreach (HomeUnitEntity unit in homeUnitEntities)
        {
            // Position 4, for example, fills CharaPictures[3], the unique slot. Entries without an
            // illustration or with a position outside 1 to 5 are skipped.
            if (unit.unit_illust_id != 0 && unit.position >= 1 && unit.position <= CharaPictures.Count)
                Place(unit, CharaPictures[unit.position - 1]);
        }
    }

    static void Place(HomeUnitEntity unit, HomeCharaPictureModel slot)
    {
        slot.SetReactions(GetReactions(unit.voice_list)).SetGreetings(GetReactions(unit.play_voice_list));
        slot.SetFace("face1").SetTransformed(unit.unit_view_type == 2).SetHasCard(false).SetHasEffect(false).SetHasWeapon(false);
        // The id comes after the face, transformation and weapon, because a change of it makes
        // subscribers reload the picture with those values.
        slot.SetId(unit.unit_illust_id);
        // An adv_id of 0 means no story: the scenario becomes null and counts as played, whatever
        // notice_flg says.
        bool hasStory = unit.adv_info.adv_id != 0;
        slot.Scenario.SetScenario(hasStory ? $"{unit.adv_info.adv_id}" : null).SetIsNotPlayed(hasStory && unit.adv_info.notice_flg == 1);
    }

    public static List<IReactionModel> GetReactions(HomeUnitVoiceEntity[] voices) =>
        [
            .. voices.Select(voice => new ReactionModel(
                new VoiceModel().SetVoiceId(voice.voice_id, voice.id),
                $"face{voice.expression_id}",
                voice.is_book_unlock.IsSet(),
                voice.priority
            )),
        ];

    void InjectButtons(HomeButtonListEntity data)
    {
        SpecialMissionGroupId = data.special_mission.mission_group_id;
        ComeBackMissionId = data.comeback_mission.mission_group_id;
        Set(HomeBtnType.Information, data.info);
        Set(HomeBtnType.Mission, data.mission);
        Set(HomeBtnType.Present, data.present);
        Set(HomeBtnType.Clan, new HomeButtonEntity(), isShown: false);
        // The menu only has a flag, which serves as the count too: 1 gives a badge with the count
        // 1.
        Set(HomeBtnType.Menu, new HomeButtonEntity { is_batch = data.menu.is_item_batch, batch_count = data.menu.is_item_batch });
        Set(HomeBtnType.SpecialMission, data.special_mission, SpecialMissionGroupId > 0);
        Set(HomeBtnType.ComeBackMission, data.comeback_mission, ComeBackMissionId > 0);
    }

    void Set(HomeBtnType type, HomeButtonEntity data, bool isShown = true)
    {
        ButtonModel button = Buttons[(int)type];
        button.SetInteractable(true).SetActive(isShown);
        button.SetBadged(data.is_batch == 1).SetBadgeCount(data.batch_count);
    }

    void InjectCampaigns(CampaignEntity[] campaigns)
    {
        // DistinctBy keeps the first campaign of each text.
        foreach (CampaignEntity campaign in campaigns.DistinctBy(campaign => campaign.detail))
        {
            var row = new CampaignModel();
            row.InjectData(CampaignModels.Count, campaign);
            CampaignModels.Add(row);
        }
    }

    void InjectBanners(BannerEntity[] banners)
    {
        SubBannerList.ListItems.Clear();
        foreach (BannerEntity entity in banners.OrderBy(banner => banner.order_no))
        {
            var banner = new HomeBannerModel();
            banner.InjectData(entity);
            // The count before adding equals the banner's index. Banners with order_no 5, 2 and 9
            // get the ids 1, 0 and 2.
            banner.SetIdValue(SubBannerList.ListItems.Count);
            SubBannerList.ListItems.Add(banner);
        }
    }
}
