namespace VEM.Equipment;

/// <summary>
/// The parameters that open the equipment scene, which contain its previous state. Scroll positions go from 1 at the top to 0 at the
/// bottom.
/// </summary>
/// <param name="EquipData">The selected piece.</param>
/// <param name="Chara">The character who is being equipped; null if the scene was opened for equipment in general.</param>
/// <param name="IsDirectStrengthen">Whether the scene was opened to strengthen one piece. Going back then skips the list.</param>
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
    /// <summary>A copy of the piece, because the original may change later.</summary>
    public EquipDataModel? EquipData { get; } = EquipData?.Copy();
}
