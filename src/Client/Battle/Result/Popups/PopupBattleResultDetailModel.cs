namespace VEM.Battle;

/// <summary>The rows of a score. In a comparison, the best score is shown beside that of this battle.</summary>
/// <param name="stageScore">The score of this battle.</param>
/// <param name="nowDataList">The rows of this battle, if <paramref name="dataList"/> contains those of the best score.</param>
public sealed class PopupBattleResultDetailModel(
    BattleEndScoreDetailEntity[] dataList,
    int stageScore,
    BattleEndScoreDetailEntity[]? nowDataList = null
) : PopupDialogModel(PopupLayer.First, [TextType.CLOSE], "スコア詳細", "", PopupButtons.CrossAndClose, autoHide: true)
{
    public BattleEndScoreDetailEntity[] DataList => dataList;
    public BattleEndScoreDetailEntity[]? NowDataList => nowDataList;
    public int StageScore => stageScore;
    public override bool IsShownOnce => false;
}

public sealed class PopupBattleResultDetailPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleResultDetail.prefab");

public sealed class PopupBattleResultDetailSoloRaidComparePresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleResultDetailSoloRaidCompare.prefab");
