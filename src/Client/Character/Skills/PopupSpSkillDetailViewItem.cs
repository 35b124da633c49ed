namespace VEM.Character;

/// <summary>An enemy's special skill, when it is used, and what lowers the enemy's weak gauge.</summary>
[FromTemplate]
public sealed class PopupSpSkillDetailViewItem : SkillBlockView
{
    ScrollingText spConditionText = null!;
    ScrollingText weakGaugeDecreaseConditionText = null!;

    public override void UpdateView(SkillModel skill, int number)
    {
        base.UpdateView(skill, number);
        spConditionText.SetText(skill.SpCondition);
        weakGaugeDecreaseConditionText.SetText(skill.WeakGaugeDecreaseCondition);
    }
}
