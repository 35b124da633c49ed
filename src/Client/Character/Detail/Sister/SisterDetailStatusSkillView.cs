namespace VEM.Character;

/// <summary>One of a sister's skills: its sign, its name, its level and what it does.</summary>
public sealed class SisterDetailStatusSkillView : Component
{
    [FromTemplate]
    SkillIconView icon = null!;

    [FromTemplate]
    SceneObject levelBase = null!;

    [FromTemplate]
    VEMTextLabel skillLevelText = null!;

    [FromTemplate]
    VEMTextLabel skillNameText = null!;

    [FromTemplate]
    ScrollingText skillDetailText = null!;

    public void UpdateView(SisterDetailStatusSkillModel skill)
    {
        string level = skill.LevelBefore > 0 ? $"{skill.LevelBefore}→<color=#5affb7>{skill.SkillLevel}</color>" : $"{skill.SkillLevel}";
        icon.UpdateView(skill.IconId);
        levelBase.SetActive(skill.SkillMaxLevel > 0);
        skillLevelText.SetText($"LV{level}/{skill.SkillMaxLevel}");
        skillNameText.SetText(skill.SkillName);
        skillDetailText.SetText(skill.SkillDetail);
    }
}
