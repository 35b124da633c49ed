/*
 * Fills a character's line under an opened draw: stars for the rarity, then the unit name in 【】
 * and the character name.
 */
namespace VEM.Gacha;

[FromTemplate]
public sealed class PopupGachaHistoryCharaView : Component
{
    RarityView stars = null!;
    VEMTextLabel charaNameText = null!;

    public void Show(EmissionUnitEntity unit)
    {
        stars.UpdateRarity(unit.rarity, unit.rarity, isForceActive: false);
        charaNameText.SetText($"【{unit.unit_name}】{unit.character_name}");
    }
}
