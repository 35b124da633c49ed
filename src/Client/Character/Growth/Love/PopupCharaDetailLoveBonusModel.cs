namespace VEM.Character;

/// <summary>What each love level above 0 brings.</summary>
public sealed class PopupCharaDetailLoveBonusModel(IEnumerable<LoveLvListEntity> levels) : ReadingPopupModel
{
    public IEnumerable<LoveLvListEntity> BonusList => levels.Where(level => level.love_lv > 0);
}
