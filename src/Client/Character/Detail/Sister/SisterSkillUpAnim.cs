namespace VEM.Character;

/// <summary>Celebrates a sister's new levels or her new extra ability, with her skills beside her.</summary>
[FromTemplate]
public sealed class SisterSkillUpAnim : Celebration
{
    VEMTextLabel title = null!;

    // The next four arrays have one element for each skill, in the order of SisterStrengthenType.

    SceneObject[] medals = [];
    VEMTextLabel[] names = [];
    SkillIconView[] icons = [];
    VEMTextLabel[] levels = [];

    /// <param name="raised">Whether each skill has gained levels.</param>
    public void UpdateView(SisterModel sister, IReadOnlyList<bool> raised)
    {
        title.SetText("スキルアップ！");
        foreach ((int index, SisterSkillModel skill) in new[] { sister.SupportSkillModel, sister.ActiveSkillModel }.Index())
        {
            medals[index].SetActive(raised[index]);
            icons[index].UpdateView(skill.IconId);
            levels[index].SetText($"LV{skill.Level}");
        }
    }

    public void ShowRelease(SisterExSupportSkillModel ability)
    {
        const int Support = (int)SisterStrengthenType.SupportSkill;
        title.SetText("能力解放！");
        medals[(int)SisterStrengthenType.ActiveSkill].SetActive(false);
        icons[Support].UpdateView(ability.IconId);
        names[Support].SetText(ability.SkillName);
        levels[Support].SetText("NEW");
    }
}
