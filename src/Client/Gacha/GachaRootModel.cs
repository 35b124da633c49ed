namespace VEM.Gacha;

/// <summary>The data that the gacha's sub-screens share.</summary>
public sealed class GachaRootModel : ModelBase, IPreviewHost
{
    public const string GachaSpritePath = "Assets/AssetBundles/Sprites/Gacha/Bg/";

    const string TopMusic = "BGM_H001";
    const string DrawMusic = "BGM_H002";

    /// <summary>
    /// Whether the player must now draw from the gacha for the tutorial. This happens right after the first visit to the home screen.
    /// </summary>
    public static bool IsGachaTutorial => TutorialManager.Instance.GetCurrentProgress() == (int)ITutorialManageModel.Progress.Mypage;

    public ReactiveProperty<GachaPresenterType> Type { get; } = new(GachaPresenterType.Top);

    /// <summary>The gacha with which the scene was opened, and later the one that was shown last; -1 for none in particular.</summary>
    public int GachaId { get; set; } = -1;

    /// <summary>The result of the last draw; null once the player has returned to the gacha's main screen.</summary>
    public GachaResultDataModel? ResultData { get; private set; }

    public DetailPreview Preview { get; private set; } = new(PreviewSource.Gacha);

    /// <summary>The history entry that leads back to the current gacha.</summary>
    public HistoryModel History => new(Presenter.Gacha, new GachaPresenterElementModel(GachaId));

    public void InjectGachaResult(GachaExecutionRepository response) => ResultData = new GachaResultDataModel(response.result);

    public void GachaDataReset() => ResultData = null;

    /// <summary>
    /// Opens a character's details. Their back button returns to the result of the last draw or, if there is none, to the gacha's main
    /// screen.
    /// </summary>
    /// <param name="unitId">The character; null for all pick-up characters of the gacha.</param>
    public void OpenCharaDetail(int? unitId)
    {
        Preview = new DetailPreview(unitId is null ? PreviewSource.Gacha : PreviewSource.Reward, unitId ?? GachaId, Back);
        Type.Value = GachaPresenterType.CharaDetail;

        void Back() => Type.Value = ResultData is null ? GachaPresenterType.Top : GachaPresenterType.Execution;
    }

    /// <summary>
    /// Plays the music of a sub-screen. When the player draws, the music starts from the beginning. On other sub-screens, music that is
    /// already playing continues.
    /// </summary>
    public static void SetBgm(GachaPresenterType type)
    {
        bool isDraw = type == GachaPresenterType.Execution;
        if (isDraw)
            FooterController.SetCurrentBgmId(null);
        ScreenMusic.Play(isDraw ? DrawMusic : TopMusic).Forget();
    }
}
