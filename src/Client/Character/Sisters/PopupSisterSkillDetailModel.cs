namespace VEM.Character;

/// <param name="sisters">In the order of their places, the empty ones too.</param>
public sealed class PopupSisterSkillDetailModel(IReadOnlyList<SisterModel> sisters) : ReadingPopupModel
{
    public IReadOnlyList<SisterModel> SisterList => sisters;
}
