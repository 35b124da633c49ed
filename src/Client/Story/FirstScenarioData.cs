namespace VEM.Story;

/// <summary>The scenario to play: one that comes before a screen opens, or an episode from a list.</summary>
/// <param name="AdvId">The id with which the scenario is reported as read.</param>
/// <param name="AdvFileName">The file of the chapter, such as <c>MainScenario/MainScenario0000</c>.</param>
/// <param name="AdvLabelName">The label in the chapter at which the scenario begins.</param>
public sealed record FirstScenarioData(int AdvId, string? AdvFileName, string? AdvLabelName, int AdvType = 0)
{
    public FirstScenarioData(FirstPlayScenarioEntity? record)
        : this(record?.adv_id ?? 0, record?.adv_file_name, record?.adv_label_name, record?.adv_type ?? 0) { }

    /// <summary>Whether there is nothing to play.</summary>
    public bool IsEmpty => string.IsNullOrEmpty(AdvFileName) || string.IsNullOrEmpty(AdvLabelName);
}
