/*
 * Binds the question before a growth step to its view and prefab.
 */
namespace VEM.Character;

public sealed class PopupGrowthConfirmPresenter()
    : PopupPresenterBase<PopupGrowthConfirmModel, PopupGrowthConfirmView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupGrowthConfirm.prefab"
    );
