namespace VEM.Character;

/// <summary>The levels that the player has chosen for a character's EX skills, and the skills at these levels.</summary>
/// <param name="skills">The server's data for each of the character's EX skills.</param>
public sealed class CharaDetailExSkillModel(ExSkillDataListEntity[] skills, UnitModel unit)
{
    public SkillLevelChoices Choices { get; } = new([.. skills.Select(WaysOf)]);

    /// <summary>Whether every skill is locked or at its highest level.</summary>
    public bool IsComplete => skills.All(skill => StepsOf(skill).Length == 0);

    public IReadOnlyList<SkillModel> SkillModels => [.. unit.Skills.Take(skills.Length).Select(Previewed)];

    /// <summary>The total cost. The items are sorted by id, but the one with the lowest id, the coin, comes last.</summary>
    public IReadOnlyList<ItemModel> TotalCostItemModels =>
        Choices.TotalCost.OrderBy(item => item.GetIdValue()).ToArray() is [var lowest, .. var others] ? [.. others, lowest] : [];

    public ExSkillStrengthenRequestEntity[] StrengthenList =>
        [
            .. skills
                .Select(
                    (skill, slot) =>
                        new ExSkillStrengthenRequestEntity { ex_skill_id = skill.ex_skill_id, exec_count = Choices.CountOf(slot) }
                )
                .Where(step => step.exec_count > 0),
        ];

    SkillModel Previewed(SkillModel skill, int slot)
    {
        if (Choices.CountOf(slot) == 0)
            return skill;
        var raised = new SkillModel
        {
            LvEnable = true,
            IsLvUp = true,
            LvBefore = skill.Lv,
        };
        raised.Copy(skill);
        raised.InjectData(skills[slot].ex_skill_lv_list[Choices.CountOf(slot) - 1]);
        raised.Detail = RaisedText.Of(skill.Detail, raised.Detail);
        return raised;
    }

    static ExSkillLvListEntity[] StepsOf(ExSkillDataListEntity skill) => skill.is_unlock.IsSet() ? skill.ex_skill_lv_list : [];

    /// <summary>
    /// Returns the total cost from the present level to each higher one. The server sends only the cost of each single level.
    /// </summary>
    static IReadOnlyList<IReadOnlyList<ItemModel>> WaysOf(ExSkillDataListEntity skill)
    {
        ExSkillLvListEntity[] steps = StepsOf(skill);
        return
        [
            .. Enumerable
                .Range(1, steps.Length)
                .Select(count => GrowthCosts.Of(steps[..count].SelectMany(step => step.cost_item_list), skill.mtrl_list)),
        ];
    }
}
