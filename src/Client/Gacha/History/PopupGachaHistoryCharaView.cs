namespace VEM.Gacha;

public sealed class PopupGachaHistoryCharaView : Component
{
    [FromTemplate]
    RarityView stars = null!;

    [FromTemplate]
    VEMTextLabel charaNameText = null!;

    public void Show(EmissionUnitEntity unit)
    {
        stars.UpdateRarity(unit.rarity, unit.rarity, isForceActive: false);
        charaNameText.SetText($"【{unit.unit_name}】{unit.character_name}");
    }
}
