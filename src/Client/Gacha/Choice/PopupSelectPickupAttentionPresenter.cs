namespace VEM.Gacha;

public sealed class PopupSelectPickupAttentionModel() : PopupModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true);

/// <summary>Tells the player to choose the pick-up characters before drawing from the gacha.</summary>
public sealed class PopupSelectPickupAttentionPresenter()
    : PopupPresenterBase<PopupSelectPickupAttentionModel, PopupViewBase>("Assets/Prefabs/Popup/Gacha/PopupSelectPickupAttention.prefab");
