namespace VEM.Character;

/// <summary>Celebrates a sister's new levels with her two skills at her sides, or her released ability with that alone.</summary>
public sealed class SisterSkillUpAnim : Celebration
{
    [FromTemplate]
    VEMTextLabel title = null!;

    // These by SisterStrengthenType.

    [FromTemplate]
    SceneObject[] medals = [];

    [FromTemplate]
    VEMTextLabel[] names = [];

    [FromTemplate]
    SkillIconView[] icons = [];

    [FromTemplate]
    VEMTextLabel[] levels = [];

    public void UpdateView(SisterModel sister, bool isRelease)
    {
        title.SetText(isRelease ? "能力解放！" : "スキルアップ！");
        foreach ((int index, SisterSkillModel skill) in new[] { sister.SupportSkillModel, sister.ActiveSkillModel }.Index())
        {
            icons[index].UpdateView(skill.IconId);
            levels[index].SetText($"LV{skill.Level}");
        }
        if (!isRelease)
            return;
        const int Support = (int)SisterStrengthenType.SupportSkill;
        medals[(int)SisterStrengthenType.ActiveSkill].SetActive(false);
        icons[Support].UpdateView(sister.ExSupportSkillModel.IconId);
        names[Support].SetText(sister.ExSupportSkillModel.SkillName);
        levels[Support].SetText("NEW");
    }
}
