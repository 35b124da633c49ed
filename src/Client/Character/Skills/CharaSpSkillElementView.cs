namespace VEM.Character;

/// <summary>The row of an enemy's special skill, which also says when the skill is used.</summary>
[FromTemplate]
public sealed class CharaSpSkillElementView : Component
{
    SkillIconView icon = null!;
    VEMTextLabel nameText = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? ctText;

    public void UpdateView(SkillModel skill)
    {
        icon.UpdateView(skill);
        nameText.SetText(skill.Name);
        ctText?.SetText(skill.SpCondition);
    }
}
