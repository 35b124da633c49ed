namespace VEM.Character;

/// <summary>The bonuses of all love levels above 0.</summary>
/// <param name="reached">The character's present love level.</param>
public sealed class PopupCharaDetailLoveBonusModel(IEnumerable<LoveLvListEntity> levels, int reached) : ReadingPopupModel
{
    public int Reached => reached;
    public IEnumerable<LoveLvListEntity> BonusList => levels.Where(level => level.love_lv > 0);
}

public sealed class PopupCharaDetailLoveBonusPresenter()
    : PopupPresenterBase<PopupCharaDetailLoveBonusModel, PopupCharaLoveBonusView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharaLoveBonusList.prefab"
    );
