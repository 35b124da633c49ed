namespace VEM.Character;

/// <summary>The row of an EX skill.</summary>
[FromTemplate]
public sealed class CharaSkillElementView : Component
{
    SkillIconView icon = null!;
    VEMTextLabel nameText = null!;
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
