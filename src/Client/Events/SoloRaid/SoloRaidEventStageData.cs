namespace VEM.Events;

/// <summary>One stage of a solo raid. The game's texts call a stage a phase, and its waves rounds.</summary>
public sealed class SoloRaidEventStageData(SoloRaidEventStageListEntity entity)
{
    SoloRaidEventStageEntity Stage => entity.stage_data;

    public int StageNo => Stage.stage_no;
    public int StageId => Stage.stage_id;
    public string StageName => Stage.stage_name;
    public int Round => Stage.wave_count;
    public int MaxRound => Stage.max_wave_count;

    /// <summary>Whether this is the stage after the normal ones. It has a score, and its own number of battles for each day.</summary>
    public bool IsChallengeStage => Stage.is_challenge_stage.IsSet();
    public int MaxChallengeCount => Stage.max_challenge_count;
    public int ChallengeCount => Stage.challenge_count;
    public bool IsUnlock => Stage.is_unlock.IsSet();
    public string UnlockCondition => Stage.unlock_condition;
    public bool IsClear => Stage.is_clear.IsSet();

    /// <summary>Whether the stage was unlocked since the player last saw the event.</summary>
    public bool IsFirstView => Stage.is_first_view.IsSet();
    public bool IsSkip => Stage.is_skip.IsSet();
    public bool IsUnlockSkip => Stage.unlock_skip > 0;
    public string LockSkipPopupText => Stage.lock_skip_popup_text;
    public EventEnemyDataEntity EnemyData => entity.enemy_data;
    public SoloRaidEventTotalEnemyEntity[] RoundEnemyEntities => entity.total_enemy_list;
    public SoloRaidEventClearRewardListEntity Rewards => entity.reward_list;
    public SoloRaidEventRankingData RankingData => new(entity.ranking_data, entity.my_ranking);
    public SoloRaidRoundScoreEntity[] RoundScores => entity.wave_score_list;

    /// <summary>Updates how many of a received item the player has, wherever this stage's rewards show that item.</summary>
    public void AddHeld(RewardItemEntity received)
    {
        (int, int) thing = (received.reward_type, received.reward_id);
        foreach (var reward in Rewards.first_only.Concat(Rewards.drop).Where(each => (each.reward_type, each.reward_id) == thing))
            reward.have_count += received.reward_count;
        foreach (
            var reward in RankingData
                .RankingRewards.SelectMany(band => band.reward_list)
                .Where(each => (each.reward_type, each.reward_id) == thing)
        )
            reward.have_count += received.reward_count;
    }
}
