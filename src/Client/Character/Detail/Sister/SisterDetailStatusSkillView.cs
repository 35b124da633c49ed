namespace VEM.Character;

/// <summary>One of a sister's skills: its icon, name, level and description.</summary>
[FromTemplate]
public sealed class SisterDetailStatusSkillView : Component
{
    SkillIconView icon = null!;
    SceneObject levelBase = null!;
    VEMTextLabel skillLevelText = null!;
    VEMTextLabel skillNameText = null!;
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
