namespace VEM.Story;

/// <summary>Which scenario to play: one that a screen tells before it shows itself, or an episode of a list.</summary>
/// <param name="AdvId">Reported when it has been read.</param>
/// <param name="AdvFileName">The chapter, such as <c>MainScenario/MainScenario0000</c>.</param>
/// <param name="AdvLabelName">Where in the chapter it begins.</param>
public sealed record FirstScenarioData(int AdvId, string? AdvFileName, string? AdvLabelName, int AdvType = 0)
{
    public FirstScenarioData(FirstPlayScenarioEntity? record)
        : this(record?.adv_id ?? 0, record?.adv_file_name, record?.adv_label_name, record?.adv_type ?? 0) { }

    /// <summary>There is nothing to play.</summary>
    public bool IsEmpty => string.IsNullOrEmpty(AdvFileName) || string.IsNullOrEmpty(AdvLabelName);
}
