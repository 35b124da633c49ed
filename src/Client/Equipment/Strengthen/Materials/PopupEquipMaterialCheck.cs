namespace VEM.Equipment;

/// <param name="work">What the materials are used for. The text is the same as on the smithy's tab.</param>
public sealed class PopupEquipMaterialCheckModel(string work, IReadOnlyList<EquipDataModel> models) : PopupQuestionModel
{
    public string Work => work;
    public IReadOnlyList<EquipDataModel> Models => models;
    public bool IsDisplayAttention => models.Any(material => material.IsWorn);
    public bool HasStrengthened => models.Any(material => material.IsStrengthened);
}

[FromTemplate]
public sealed class PopupEquipMaterialCheckView : PopupViewBase
{
    VEMTextLabel titleText = null!;
    VEMTextLabel questionText = null!;
    EquipMaterialSlots icons = null!;
    SceneObject AttensionText = null!;
    SceneObject strengthenedAttention = null!;

    public void Show(PopupEquipMaterialCheckModel model)
    {
        titleText.SetText($"{model.Work}確認");
        questionText.SetText($"以下の素材を消費して{model.Work}を行います。よろしいですか？");
        icons.Show(model.Models, places: model.Models.Count);
        AttensionText.SetActive(model.IsDisplayAttention);
        strengthenedAttention.SetActive(model.HasStrengthened);
    }
}

/// <summary>Asks for a confirmation, and shows what a limit break or a resonance will use up.</summary>
public sealed class PopupEquipMaterialCheckPresenter()
    : PopupPresenterBase<PopupEquipMaterialCheckModel, PopupEquipMaterialCheckView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipMaterialCheck.prefab"
    )
{
    protected override Task Setup(PopupEquipMaterialCheckModel model, PopupEquipMaterialCheckView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
