namespace VEM.Character;

/// <summary>The love levels before and after gifts were given, and the bonuses that the new levels bring.</summary>
public sealed class PopupCharaDetailLoveLvResultModel(int before, int after, int max, LoveBonus gain)
    : PopupModel(PopupLayer.First, [new(Close, Se.Cancel), new(Close, Se.Cancel), new(Scenario, Se.Decide)], autoHide: true)
{
    public const int Close = 0;
    public const int Scenario = 1;

    public int LoveLvBefore => before;
    public int LoveLvAfter => after;
    public int MaxLove => max;
    public LoveBonus Gain => gain;
    public override bool IsShownOnce => true;
}

public sealed class PopupCharaDetailLoveLvResultPresenter()
    : PopupPresenterBase<PopupCharaDetailLoveLvResultModel, PopupCharaLoveLvView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharaLoveResult.prefab"
    );
