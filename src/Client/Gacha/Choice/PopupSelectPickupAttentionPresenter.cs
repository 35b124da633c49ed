namespace VEM.Gacha;

public sealed class PopupSelectPickupAttentionModel() : PopupModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true);

/// <summary>Tells the player that the pick-up characters must be chosen before a draw.</summary>
public sealed class PopupSelectPickupAttentionPresenter()
    : PopupPresenterBase<PopupSelectPickupAttentionModel, PopupViewBase>("Assets/Prefabs/Popup/Gacha/PopupSelectPickupAttention.prefab");
