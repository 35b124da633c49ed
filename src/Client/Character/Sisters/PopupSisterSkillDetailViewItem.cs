namespace VEM.Character;

/// <summary>A sister with her active skill and her support skill, or an empty place.</summary>
[FromTemplate]
public sealed class PopupSisterSkillDetailViewItem : Component
{
    SceneObject filled = null!;
    SceneObject empty = null!;
    ButtonWrapper choose = null!;
    CommonIconView face = null!;
    VEMTextLabel sisterName = null!;

    // The next three lists have one element for each skill, the active one first.
    List<VEMTextLabel> skillLvs = [];

    List<VEMTextLabel> skillNames = [];
    List<ScrollingText> skillDetails = [];

    /// <summary>Raised when the button of an empty place is clicked.</summary>
    public Observable<Unit> OnChoose => choose.OnClick;

    public void Show(SisterModel sister)
    {
        filled.SetActive(sister.IllustId != 0);
        empty.SetActive(sister.IllustId == 0);
        face.ShowMember(sister);
        sisterName.SetText(sister.Name);
        foreach (var (row, skill) in new[] { sister.ActiveSkillModel, sister.SupportSkillModel }.Index())
        {
            skillLvs[row].SetText($"LV{skill.Level}");
            skillNames[row].SetText(skill.SkillName);
            skillDetails[row].SetText(skill.SkillDetail);
        }
    }
}
