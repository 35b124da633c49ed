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
}
