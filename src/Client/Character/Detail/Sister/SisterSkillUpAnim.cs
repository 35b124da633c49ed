namespace VEM.Character;

/// <summary>Celebrates a sister's new levels, or her released ability, with her two skills at her sides.</summary>
public sealed class SisterSkillUpAnim : Celebration
{
    [FromTemplate]
    VEMTextLabel title = null!;

    // These two by SisterStrengthenType.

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
    }
}
