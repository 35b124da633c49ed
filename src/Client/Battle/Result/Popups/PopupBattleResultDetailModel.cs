namespace VEM.Battle;

/// <summary>A score row by row; in a comparison, the best one beside this battle's.</summary>
/// <param name="stageScore">Of this battle.</param>
/// <param name="nowDataList">This battle's rows, where <paramref name="dataList"/> has the best one's.</param>
public sealed class PopupBattleResultDetailModel(
    BattleEndScoreDetailEntity[] dataList,
    int stageScore,
    BattleEndScoreDetailEntity[]? nowDataList = null
) : PopupDialogModel(PopupLayer.First, [TextType.CLOSE], "スコア詳細", "", PopupButtons.CrossAndClose, autoHide: true)
{
    public BattleEndScoreDetailEntity[] DataList => dataList;
    public BattleEndScoreDetailEntity[]? NowDataList => nowDataList;
    public int StageScore => stageScore;
}

public sealed class PopupBattleResultDetailPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleResultDetail.prefab");

public sealed class PopupBattleResultDetailSoloRaidComparePresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleResultDetailSoloRaidCompare.prefab");
