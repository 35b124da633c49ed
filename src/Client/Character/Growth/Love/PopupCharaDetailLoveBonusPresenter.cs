/*
 * Binds the list of love bonuses to its view and prefab.
 */
namespace VEM.Character;

public sealed class PopupCharaDetailLoveBonusPresenter()
    : PopupPresenterBase<PopupCharaDetailLoveBonusModel, PopupCharaLoveBonusView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharaLoveBonusList.prefab"
    );
