namespace VEM.Gacha;

/// <summary>What the gacha's sub-screens share.</summary>
public sealed class GachaRootModel : ModelBase, IPreviewHost
{
    public const string GachaSpritePath = "Assets/AssetBundles/Sprites/Gacha/Bg/";

    const string TopMusic = "BGM_H001";
    const string DrawMusic = "BGM_H002";

    /// <summary>The tutorial's draw comes right after its first visit at home.</summary>
    public static bool IsGachaTutorial => TutorialManager.Instance.GetCurrentProgress() == (int)ITutorialManageModel.Progress.Mypage;

    public ReactiveProperty<GachaPresenterType> Type { get; } = new(GachaPresenterType.Top);

    /// <summary>The gacha that the scene was opened for, and then the one last shown; -1 for none.</summary>
    public int GachaId { get; set; } = -1;

    /// <summary>The last draw, until the player has returned to the top.</summary>
    public GachaResultDataModel? ResultData { get; private set; }

    public DetailPreview Preview { get; private set; } = new(PreviewSource.Gacha);

    /// <summary>The way back to the gacha that is shown.</summary>
    public HistoryModel History => new(Presenter.Gacha, new GachaPresenterElementModel(GachaId));

    public void InjectGachaResult(GachaExecutionRepository response) => ResultData = new GachaResultDataModel(response.result);

    public void GachaDataReset() => ResultData = null;

    /// <summary>Switches to a character's detail. Its back button leads to the draw's result, or without one to the top.</summary>
    /// <param name="unitId">Null for all pick-ups of the gacha.</param>
    public void OpenCharaDetail(int? unitId)
    {
        Preview = new DetailPreview(unitId is null ? PreviewSource.Gacha : PreviewSource.Reward, unitId ?? GachaId, Back);
        Type.Value = GachaPresenterType.CharaDetail;

        void Back() => Type.Value = ResultData is null ? GachaPresenterType.Top : GachaPresenterType.Execution;
    }

    /// <summary>The music of a draw begins anew each time; the other one plays on.</summary>
    public static void SetBgm(GachaPresenterType type)
    {
        bool isDraw = type == GachaPresenterType.Execution;
        if (isDraw)
            FooterController.SetCurrentBgmId(null);
        ScreenMusic.Play(isDraw ? DrawMusic : TopMusic).Forget();
    }
}
