namespace VEM.Equipment;

public sealed class PopupEquipMaterialCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel questionText = null!;

    [FromTemplate]
    EquipMaterialSlots icons = null!;

    [FromTemplate]
    SceneObject AttensionText = null!;

    public void Show(PopupEquipMaterialCheckModel model)
    {
        titleText.SetText($"{model.Work}確認");
        questionText.SetText($"以下の素材を消費して{model.Work}を行います。よろしいですか？");
        icons.Show(model.Models, places: model.Models.Count);
        AttensionText.SetActive(model.IsDisplayAttention);
    }
}
