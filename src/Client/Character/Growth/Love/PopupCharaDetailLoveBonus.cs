namespace VEM.Character;

/// <summary>What each love level above 0 brings.</summary>
/// <param name="reached">Her present level.</param>
public sealed class PopupCharaDetailLoveBonusModel(IEnumerable<LoveLvListEntity> levels, int reached) : ReadingPopupModel
{
    public int Reached => reached;
    public IEnumerable<LoveLvListEntity> BonusList => levels.Where(level => level.love_lv > 0);
}

public sealed class PopupCharaDetailLoveBonusPresenter()
    : PopupPresenterBase<PopupCharaDetailLoveBonusModel, PopupCharaLoveBonusView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharaLoveBonusList.prefab"
    );
