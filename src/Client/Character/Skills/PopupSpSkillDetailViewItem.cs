namespace VEM.Character;

/// <summary>An enemy's special skill with its two conditions.</summary>
public sealed class PopupSpSkillDetailViewItem : SkillBlockView
{
    [FromTemplate]
    ScrollingText spConditionText = null!;

    [FromTemplate]
    ScrollingText weakGaugeDecreaseConditionText = null!;

    public override void UpdateView(SkillModel skill, int number)
    {
        base.UpdateView(skill, number);
        spConditionText.SetText(skill.SpCondition);
        weakGaugeDecreaseConditionText.SetText(skill.WeakGaugeDecreaseCondition);
    }
}
