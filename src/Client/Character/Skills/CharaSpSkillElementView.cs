namespace VEM.Character;

/// <summary>The row of an enemy's special skill, with when it comes.</summary>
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
