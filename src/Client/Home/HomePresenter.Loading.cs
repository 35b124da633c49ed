namespace VEM.Home;

// What the screen fetches before it opens.
public sealed partial class HomePresenter
{
    /// <returns>None when the call failed; the player has been told.</returns>
    static async Task<HomeDataRepository?> GetHome()
    {
        var answer = await RepositoryClient.Get<RequestBase, HomeDataRepository>(ApiName.HomeData, new RequestBase());
        if (answer is not null)
            SetSubTutorialFlg(answer.result.sub_tutorial_data_list);
        return answer;
    }

    static void SetSubTutorialFlg(SubTutorialStatusEntity[] list)
    {
        foreach (SubTutorialStatusEntity guide in list)
            GameManager.Instance.SetSubTutorialFlgs((SubTutorialSceneType)guide.sub_tutorial_id, guide.is_viewed > 0);
    }

    static CommonRepository? GetCommon() => RepositoryClient.Get(ApiName.Common) as CommonRepository;

    Task Load()
    {
        InitializeRotationBanner();
        view.UpdateReportIcon(model.GetReportIconPath()).Forget();
        return Task.WhenAll(LoadCharas(), LoadVoices(), LoadLines(), view.LoadJukeboxEffect(), LoadHomeBg());
    }

    async Task LoadCharas()
    {
        string[] paths = [.. model.CharaPictures.SelectMany(picture => picture.GetCharaPathList()).Distinct()];
        loadSkeletonAssetPath.AddRange(paths);
        await AssetWrapper<SkeletonData>.LoadList(paths);
    }

    async Task LoadVoices()
    {
        string[] paths = [.. model.CharaPictures.SelectMany(picture => picture.GetVoicePathList()).Distinct()];
        loadSoundAssetPath.AddRange(paths);
        await AssetWrapper<SoundClip>.LoadList(paths);
    }

    Task LoadHomeBg()
    {
        IEnumerable<Task> places = Enumerable
            .Range(0, (int)HomeScreenPosition.Max)
            .Cast<HomeScreenPosition>()
            .Select(place => view.UpdateBackground(place, [model.GetBackgroundPath(false, place), model.GetBackgroundPath(true, place)]));
        return Task.WhenAll([.. places, view.UpdateJukeBoxSprite(model.GetJukeBoxPath(), model.GetJukeBoxEffectPath())]);
    }

    void FillShell(HomeDataResultEntity home, UserEntity player)
    {
        model.PopuplarityModel.InjectData(home.popularity_vote_data);
        HeaderController.InjectData(player, false, TextType.NONE, true, true);
        HeaderController.InjectData(model.CampaignModels.Count > 0);
        HeaderController.InjectData(home.recommend_shop_data);
        HeaderController.InjectData(home.popularity_vote_data, CloseVote);
        HeaderController.InjectData(model.BeginnerMissionModel);
        HeaderController.InjectData(model.SeasonPassModel);
        FooterController.InjectData(player, FooterBtnType.Home);
        FooterController.InjectBadge(home.footer_data);
    }

    /// <summary>The vote's countdown has ended while the player was here.</summary>
    void CloseVote()
    {
        if (model.PopuplarityModel.Phase == HomePopuplarityIconPhase.Open)
            model.PopuplarityModel.Phase = HomePopuplarityIconPhase.Counting;
    }
}
