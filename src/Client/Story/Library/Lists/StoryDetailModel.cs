namespace VEM.Story;

/// <summary>An episode of a story, and its row in the list.</summary>
/// <param name="index">The index of the episode in its story.</param>
/// <param name="unitIconPath">The path of the icon with the face of the episode's character; "" for none.</param>
public sealed class StoryDetailModel(ScenarioDetailEntity episode, int index, string unitIconPath = "") : PlainListItemModel(index)
{
    public int AdvId => episode.adv_id;
    public FirstScenarioData Scenario => new(AdvId, episode.adv_file_name, episode.adv_label_name, episode.adv_type);
    public string NumberText => IsR ? "第♥話" : $"第{episode.scenario_no}話";
    public string ScenarioName => episode.scenario_name;
    public string UnitIconPath => unitIconPath;
    public bool IsR => episode.is_r.IsSet();
    public bool IsBattle => episode.is_battle.IsSet();
    public bool IsNew => episode.notice_flg.IsSet();
    public bool IsUnlock => episode.is_unlock.IsSet();
    public string UnlockCondition => episode.unlock_condition_text;

    /// <summary>The number of items that the player gets for reading the episode. 0 if the player already has them.</summary>
    public int RewardItemCount => episode.is_receive.IsSet() ? 0 : episode.reward_count;

    /// <summary>The item that unlocks the episode; null if no item does.</summary>
    public UnlockCostItemEntity? CostItem => episode.is_release.IsSet() ? episode.release_cost_item : null;

    public static StoryDetailModel[] Rows(ScenarioDetailEntity[] episodes, string unitIconPath = "") =>
        [.. episodes.Select((episode, index) => new StoryDetailModel(episode, index, unitIconPath))];

    /// <summary>Creates the row that offers the next episode. It isn't marked as new, and shows no reward.</summary>
    public static StoryDetailModel Offered(StoryContinuousScenarioEntity next, string unitIconPath) =>
        new(
            new ScenarioDetailEntity
            {
                scenario_no = next.scenario_no,
                scenario_name = next.scenario_name,
                is_r = next.is_r,
                is_battle = next.is_battle,
                is_unlock = 1,
            },
            index: 0,
            unitIconPath
        );
}
