namespace VEM.Team;

/// <summary>The panel of a stage: its name, its enemies, the conditions of the best rank, and the rewards.</summary>
[FromTemplate]
public sealed class StagePanelView : Component
{
    const int GodRank = 5;

    /// <summary>Ranks above this number belong to towers, and depend on the score.</summary>
    const int LastOrdinaryRank = 100;
    const string Marks = "Assets/Sprites/Quest/";

    QuestStageDetailResultEntity stage = new();

    VEMTextLabel stageName = null!;
    SceneObject normalImage = null!;
    SceneObject hardImage = null!;
    VEMTextLabel recommendPowerText = null!;
    StageIconRow enemies = null!;
    VEMTextLabel conditionTitle = null!;
    List<TeamTopTermsView> terms = [];

    /// <summary>Opens the conditions of all ranks. This panel has room only for the conditions of the best rank.</summary>
    ButtonWrapper detailBtn = null!;

    StageIconRow firstRewards = null!;
    StageIconRow dropRewards = null!;

    /// <summary>The conditions and rewards. They are hidden if the kind of quest has its own panel.</summary>
    SceneObject usualDetail = null!;

    SceneObject detailSlot = null!;

    /// <summary>The animation that plays when another stage is shown.</summary>
    TimelinePlayer turning = null!;

    /// <summary>The panel that only this kind of quest has; null if there is none.</summary>
    public SceneObject? Panel { get; private set; }

    public Observable<Unit> OnClickDetail => detailBtn.OnClick;

    public Observable<QuestStageEnemyEntity> OnClickEnemy => enemies.OnClick.Select(place => stage.enemy_list[place]);

    public Observable<QuestStageDetailRewardElementEntity> OnClickReward =>
        firstRewards
            .OnClick.Select(place => stage.reward_list.first_only[place])
            .Merge(dropRewards.OnClick.Select(place => stage.reward_list.drop[place]));

    public void Reset()
    {
        Panel?.Destroy();
        Panel = null;
        usualDetail.SetActive(true);
        UpdateDifficulty(isHard: null);
    }

    public SceneObject AddPanel(Template template)
    {
        usualDetail.SetActive(false);
        return Panel = template.Instantiate(detailSlot);
    }

    /// <param name="isHard">Null if the kind of quest has no normal and hard difficulty.</param>
    public void UpdateDifficulty(bool? isHard)
    {
        normalImage.SetActive(isHard == false);
        hardImage.SetActive(isHard == true);
    }

    /// <summary>Shows a stage. The icons' pictures are loaded in the background.</summary>
    public void UpdateStageData(QuestStageDetailResultEntity entity)
    {
        stage = entity;
        stageName.SetText(stage.stage_name);
        recommendPowerText.SetText($"<size=14>推奨</size>{stage.hint_power}");
        enemies.Show(stage.enemy_list, (icon, enemy, place) => icon.UpdateEnemy(enemy, place));
        UpdateConditions(stage.stage_rank_condition_list);
        firstRewards.Show(stage.reward_list.first_only, (icon, reward, place) => ShowReward(icon, reward, place, isFirst: true));
        dropRewards.Show(stage.reward_list.drop, (icon, reward, place) => ShowReward(icon, reward, place, isFirst: false));
        if (Object.IsActive)
            turning.Play();
    }

    void UpdateConditions(QusetStageDetailRankConditionEntity[] conditions)
    {
        conditionTitle.SetText(
            conditions switch
            {
                [] => "",
                [{ rank: < LastOrdinaryRank }, ..] => "GOD条件",
                _ => "目標SCORE",
            }
        );
        string[] shown = [.. conditions.Where(each => each.rank is GodRank or >= LastOrdinaryRank).Select(each => each.detail)];
        foreach (var (row, view) in terms.Index())
            view.UpdateView(shown.ElementAtOrDefault(row));
    }

    static Task ShowReward(CommonIconView icon, QuestStageDetailRewardElementEntity reward, int place, bool isFirst)
    {
        Task picture = icon.UpdateReward(RewardDetail.Of(reward), place);
        if (!isFirst && reward.reward_count <= 1)
            icon.UpdateCountText("");
        icon.UpdateHasReceived(reward.is_receive.IsSet());
        icon.UpdateEventItemUp(reward.is_event_item_drop_up);
        return Task.WhenAll(
            picture,
            icon.UpdateCondition(isFirst ? GetRankCondition(reward.condition_rank) : null),
            icon.UpdateCondition2(reward.is_limited_time.IsSet() ? $"{Marks}limited_time.png" : null)
        );
    }

    static string? GetRankCondition(int rank) =>
        rank switch
        {
            GodRank - 1 => $"{Marks}get_rank_s_short.png",
            GodRank => $"{Marks}get_rank_god_short.png",
            > LastOrdinaryRank and <= LastOrdinaryRank + 3 => $"{Marks}get_rank_star{rank - LastOrdinaryRank}.png",
            _ => null,
        };
}
