/*
 * Binds the result of a love level gain to its view and prefab.
 */
namespace VEM.Character;

public sealed class PopupCharaDetailLoveLvResultPresenter()
    : PopupPresenterBase<PopupCharaDetailLoveLvResultModel, PopupCharaLoveLvView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharaLoveResult.prefab"
    );
