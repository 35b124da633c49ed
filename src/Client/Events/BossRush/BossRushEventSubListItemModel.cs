namespace VEM.Events;

/// <summary>A boss stage as a row. The rows of a tab begin with the highest stage.</summary>
public sealed class BossRushEventSubListItemModel : PlainListItemModel
{
    readonly BossRushStageListEntity stage;
    readonly int bossUnitIllustId;

    public BossRushEventSubListItemModel(int position, BossRushStageListEntity[] stages, BossRushEventTopEntity top)
        : base(position)
    {
        stage = stages[position];
        FromLast = stages.Length - position;
        IsOfChallengeEvent = top.event_pattern == (int)BossRushEventPattern.DamageChallenge;
        ChallengeDifficultyIndex = stages.Take(position).Count(above => above.is_display_class.IsSet());
        bossUnitIllustId = IsOfChallengeEvent && IsDisplayDifficulty ? top.event_id : stage.boss_unit_illust_id;
    }

    /// <summary>The number of the stage within its tab, counted from the lowest stage, which is 1.</summary>
    public int FromLast { get; }

    /// <summary>
    /// Whether the event has a damage challenge. Such an event has only one boss, so its rows show the names of the stages.
    /// </summary>
    public bool IsOfChallengeEvent { get; }

    /// <summary>The number of rows above this one that show a difficulty.</summary>
    public int ChallengeDifficultyIndex { get; }
    public bool IsDisplayDifficulty => stage.is_display_class.IsSet();
    public string Name => IsOfChallengeEvent ? stage.stage_name : stage.boss_name;
    public bool IsUnLock => stage.is_unlock.IsSet();
    public string UnlockCondition => stage.unlock_condition;
    public int CostStamina => stage.cost_stamina;
    public int HighestScore => stage.highest_score;
    public string BossSpritePath => $"{EventDataModel.AssetPath}CampBoss/quest_panel_bossimg_{bossUnitIllustId}.png";
    public string StagePanelPath => $"{EventDataModel.AssetPath}PanelBG/quest_panel_stageimg_{stage.stage_panel_file_name}.png";
}
