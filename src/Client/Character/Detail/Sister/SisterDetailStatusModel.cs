namespace VEM.Character;

/// <summary>
/// What the player can strengthen on a sister. The first two values are also the indices of these skills in all lists. The server's values
/// are higher by 1.
/// </summary>
public enum SisterStrengthenType
{
    SupportSkill = 0,
    ActiveSkill = 1,
    ExSupportSkill = 2,
}

/// <summary>A sister's skill as the page shows it: at its present level, or at the one that the player has chosen.</summary>
public sealed record SisterDetailStatusSkillModel(int SkillLevel, int SkillMaxLevel, string SkillName, string SkillDetail, int IconId)
{
    /// <summary>The present level, if a higher one is chosen; otherwise 0.</summary>
    public int LevelBefore { get; init; }

    /// <param name="strengthenCount">The number of levels to add.</param>
    public static SisterDetailStatusSkillModel Of(SisterSkillModel skill, int strengthenCount = 0) =>
        skill.NextLevelModelList.ElementAtOrDefault(strengthenCount - 1) is { } row
            ? new(row.Level, skill.MaxLevel, row.SkillName, RaisedText.Of(skill.SkillDetail, row.SkillDetail), row.IconId)
            {
                LevelBefore = skill.Level,
            }
            : new(skill.Level, skill.MaxLevel, skill.SkillName, skill.SkillDetail, skill.IconId);

    /// <summary>Describes a sister's extra ability, which has no levels.</summary>
    public static SisterDetailStatusSkillModel Of(SisterExSupportSkillModel ability) =>
        new(SkillLevel: 0, SkillMaxLevel: 0, ability.SkillName, ability.SkillDetail, ability.IconId);
}

/// <summary>
/// The next step of a sister's growth: the skill levels that the player chooses or, if both skills have reached the highest level, her
/// extra ability.
/// </summary>
public sealed class SisterDetailStatusModel(SisterModel sister)
{
    readonly SisterSkillModel[] skills = [sister.SupportSkillModel, sister.ActiveSkillModel];

    public SisterModel Sister => sister;
    public SkillLevelChoices Choices => field ??= new([.. skills.Select(CostRows)]);

    /// <summary>The sister's two skills, by <see cref="SisterStrengthenType"/>.</summary>
    public IReadOnlyList<SisterDetailStatusSkillModel> StatusSkillModelList =>
        [.. skills.Select((skill, index) => SisterDetailStatusSkillModel.Of(skill, Choices.CountOf(index)))];

    public bool IsReleasedAbility => Ability.IsReleased;
    public bool CanReleaseAbility => !IsReleasedAbility && skills.All(skill => skill.Level == skill.MaxLevel);
    public IReadOnlyList<ItemModel> TotalCostItemModelList => CanReleaseAbility ? Ability.CostItemList : Choices.TotalCost;
    public bool IsCostOver => CanReleaseAbility ? !Ability.IsRelease : Choices.IsCostOver;

    SisterExSupportSkillModel Ability => sister.ExSupportSkillModel;

    public SisterStrengthenExecRequestEntity Request() =>
        new()
        {
            sister_unit_id = sister.GetIdValue(),
            exec_strengthen_list = CanReleaseAbility
                ? [Entry((int)SisterStrengthenType.ExSupportSkill, 1)]
                : [.. skills.Select((_, index) => Entry(index, Choices.CountOf(index))).Where(entry => entry.exec_count > 0)],
        };

    static SisterStrengthenEntity Entry(int type, int count) => new() { strengthen_type = type + 1, exec_count = count };

    static IReadOnlyList<IReadOnlyList<ItemModel>> CostRows(SisterSkillModel skill) =>
        [.. skill.NextLevelModelList.Select(row => row.CostItemList)];
}
