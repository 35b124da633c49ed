namespace VEM.Character;

/// <param name="sisters">In the order of their places, the empty ones too.</param>
public sealed class PopupSisterSkillDetailModel(IReadOnlyList<SisterModel> sisters) : ReadingPopupModel
{
    /// <summary>The answer that wants the first place filled; the next place's follows.</summary>
    public const int FirstPlace = 10;

    public IReadOnlyList<SisterModel> SisterList => sisters;
}
