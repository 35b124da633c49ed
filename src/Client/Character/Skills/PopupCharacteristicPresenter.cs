namespace VEM.Character;

/// <summary>Shows all of an enemy's characteristics.</summary>
public sealed class PopupCharacteristicPresenter()
    : PopupPresenterBase<PopupCharacteristicModel, PopupCharacteristicView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharacteristicDetail.prefab"
    );
