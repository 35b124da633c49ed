namespace VEM.Equipment;

public sealed class PopupEquipEnchantReleaseModel(
    EquipDataModel piece,
    string message,
    IReadOnlyList<EquipEnchantFrameSkillPairModel> frames
) : ReadingPopupModel
{
    public EquipDataModel Piece => piece;
    public string Message => message;
    public IReadOnlyList<EquipEnchantFrameSkillPairModel> FrameSkillPairModels => frames;
    public override bool IsShownOnce => true;
}

[FromTemplate]
public sealed class PopupEquipEnchantReleaseView : PopupViewBase
{
    VEMTextLabel messageText = null!;
    EquipCommonIconView equipIcon = null!;
    EnchantRowsView rows = null!;

    public void Show(PopupEquipEnchantReleaseModel model)
    {
        messageText.SetText(model.Message);
        equipIcon.Show(model.Piece).Forget();
        rows.Show(model.FrameSkillPairModels, EnchantTarget.All);
    }
}

/// <summary>Shows the enchantment slots that an awakening or the first resonance has opened.</summary>
public sealed class PopupEquipEnchantReleasePresenter()
    : PopupPresenterBase<PopupEquipEnchantReleaseModel, PopupEquipEnchantReleaseView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantRelease.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantReleaseModel model, PopupEquipEnchantReleaseView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
