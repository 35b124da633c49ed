/*
 * Prepares the home screen from the model and the server's home data. LoadAssets gathers pictures,
 * voices, lines and scenery in one task, HandOverScenery passes the background on to the shared
 * controller, and FillShell supplies header and footer. The paths come from the model and the
 * shell's contents from home, so both must be filled before these methods run.
 */
namespace VEM.Home;

// What the screen gets ready before it opens.
public sealed partial class HomePresenter
{
    static void SetSubTutorialFlg(SubTutorialStatusEntity[] list)
    {
        // Any positive is_viewed counts as seen; 0 sets the flag to false.
        foreach (SubTutorialStatusEntity guide in list)
            GameManager.Instance.SetSubTutorialFlgs((SubTutorialSceneType)guide.sub_tutorial_id, guide.is_viewed > 0);
    }

    Task LoadAssets()
    {
        view.InitializeBannerList(model.SubBannerList);
        // Not waited for: the report icon may appear after the other assets are ready.
        view.UpdateReportIcon(model.GetReportIconPath()).Forget();
        return Task.WhenAll(
            Preload<SkeletonData>(model.CharaPictures.Select(picture => picture.GetCharaPath()).OfType<string>()),
            Preload<SoundClip>(model.CharaPictures.SelectMany(picture => picture.GetVoicePathList())),
            LoadLines(),
            view.LoadJukeboxEffect(),
            LoadHomeBg()
        );
    }

    Task LoadHomeBg()
    {
        // Max is excluded, so the places run from 0 to Max - 1. The query is lazy; the updates
        // start when the spread below enumerates it.
        IEnumerable<Task> places = Enumerable
            .Range(0, (int)HomeScreenPosition.Max)
            .Cast<HomeScreenPosition>()
            .Select(place =>
                view.UpdateBackground(
                    place,
                    [model.GetBackgroundPath(isFront: false, place), model.GetBackgroundPath(isFront: true, place)]
                )
            );
        return Task.WhenAll([.. places, view.UpdateJukeBoxSprite(model.GetJukeBoxPath(), model.GetJukeBoxEffectPath())]);
    }

    /// <summary>
    /// Home draws its own scenery. The shared background waits behind it with the same picture, and shows it while the player is on
    /// the way to another screen.
    /// </summary>
    async Task HandOverScenery()
    {
        await BackGroundController.UpdateBackGround_FullPath(model.GetBackgroundPath(isFront: false, model.GetScreenPosition()));
        // Checked after the wait, so that a screen the player has left throws here and doesn't
        // hide the shared background.
        StopIfOver();
        BackGroundController.Hide();
    }

    void FillShell(UserEntity player)
    {
        BackGroundController.InjectData(home.bg_list);
        model.PopuplarityModel.InjectData(home.popularity_vote_data);
        HeaderController.InjectData(player, useBackBtn: false, TextType.NONE, useHeaderElements: true, isHelpButton: true);
        HeaderController.InjectData(model.CampaignModels.Count > 0);
        HeaderController.InjectData(home.recommend_shop_data);
        // The header gets CloseVote as a callback, which keeps the model's phase in step with the
        // countdown.
        HeaderController.InjectData(home.popularity_vote_data, CloseVote);
        HeaderController.InjectData(model.BeginnerMissionModel);
        HeaderController.InjectData(model.SeasonPassModel);
        FooterController.InjectData(player, FooterBtnType.Home);
        FooterController.InjectBadge(home.footer_data);
    }

    /// <summary>The vote's countdown has ended while the player was here.</summary>
    void CloseVote()
    {
        // Only an open vote moves on to counting; a phase that already shows the result stays as
        // it is.
        if (model.PopuplarityModel.Phase == HomePopuplarityIconPhase.Open)
            model.PopuplarityModel.Phase = HomePopuplarityIconPhase.Counting;
    }
}
