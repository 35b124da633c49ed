namespace VEM.Gacha;

public sealed class PopupGachaPointChangeModel(GachaChangeExtraItemModel[] changes) : ReadingPopupModel
{
    public GachaChangeExtraItemModel[] PointDataList => changes;
}

/// <summary>Tells what the points and tickets of gachas that are over have become.</summary>
public sealed class PopupGachaPointChangePresenter()
    : PopupPresenterBase<PopupGachaPointChangeModel, PopupGachaPointChangeView>("Assets/Prefabs/Popup/Gacha/PopupGachaChangePoint.prefab");
