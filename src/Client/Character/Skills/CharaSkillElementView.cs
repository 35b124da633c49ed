namespace VEM.Character;

/// <summary>The row of an EX skill.</summary>
public sealed class CharaSkillElementView : Component
{
    [FromTemplate]
    SkillIconView icon = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    VEMTextLabel LvText = null!;

    [FromTemplate(Optional = true)]
    ExCostView? cost;

    public void UpdateView(SkillModel skill)
    {
        icon.UpdateView(skill);
        nameText.SetText(skill.Name);
        LvText.SetText($"{skill.Lv}/{skill.MaxLv}");
        cost?.UpdateView(skill.CostExGauge);
    }
}
