namespace VEM.Equipment;

/// <summary>What the equipment scene opens with. Scroll positions run from 1 at the top to 0.</summary>
/// <param name="EquipData">The selected piece.</param>
/// <param name="Chara">Who is being equipped, where the scene serves one character.</param>
/// <param name="IsDirectStrengthen">The player came to strengthen one piece, and going back does not lead to the list.</param>
public sealed record EquipPresenterElementsModel(
    EquipSubPresenterType SubPresenter = EquipSubPresenterType.EquipList,
    EquipListMode ListMode = EquipListMode.Select,
    EquipStrengthenMode StrengMode = EquipStrengthenMode.Strengthen,
    EquipPartType EquipPartType = EquipPartType.None,
    EquipDataModel? EquipData = null,
    float VerticleNormalizedPosition = 1,
    float SellVerticleNormalizedPosition = 1,
    float LimitBreakVerticleNormalizedPosition = 1,
    UnitModel? Chara = null,
    bool IsDirectStrengthen = false
) : IPresenterElementsModel
{
    /// <summary>A copy, which later changes to the piece do not reach.</summary>
    public EquipDataModel? EquipData { get; } = EquipData?.Copy();
}
