namespace VEM.Character;

/// <summary>An EX skill at the level that the player has chosen, on the page and in the question before it is raised.</summary>
[FromTemplate]
public sealed class CharaDetailExSkillItemView : SkillBlockView
{
    ExCostView cost = null!;

    public override void UpdateView(SkillModel skill, int number)
    {
        base.UpdateView(skill, number);
        cost.UpdateView(skill.CostExGauge);
    }
}
