namespace VEM.Equipment;

/// <param name="work">What the materials are for, by its name on the tab.</param>
public sealed class PopupEquipMaterialCheckModel(string work, IReadOnlyList<EquipDataModel> models) : PopupQuestionModel
{
    public string Work => work;
    public IReadOnlyList<EquipDataModel> Models => models;
    public bool IsDisplayAttention => models.Any(material => material.IsWorn);
}
