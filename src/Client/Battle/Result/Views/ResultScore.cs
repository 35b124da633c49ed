using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The score row by row, the stage's rank with its conditions, and the player's own rank.</summary>
[FromTemplate]
public sealed class ResultScore : Component
{
    /// <summary>Ranks above this number are those of towers: the rank minus this number is the number of stars.</summary>
    const int LastOrdinaryRank = 100;

    public TimelinePlayer Timeline = null!;
    VEMTextLabel stageName = null!;
    ZORBattleResultScore[] rows = [];
    SceneObject scoreParamRoot = null!;
    VEMTextLabel totalTitle = null!;
    VEMTextLabel stageScore = null!;
    SceneObject newRecord = null!;
    ButtonWrapper scoreDetail = null!;
    ZORBattleResultGauge playerRankLvUp = null!;
    ZORBattleResultDamageStep damageChallengeStep = null!;
    SceneObject rankGetObject = null!;
    Image rankMark = null!;
    Image endRank = null!;
    VEMTextLabel[] stageRankDetail = [];
    SceneObject[] stageRankStar = [];

    long total;
    float counted;

    /// <summary>The pictures of the stage's ranks, from rank 1.</summary>
    public Sprite[] RankMarks { get; set; } = [];

    /// <summary>The pictures of a tower's ranks, from rank 101: one star, two stars, and so on.</summary>
    public Sprite[] StarMarks { get; set; } = [];

    /// <summary>How much of the total has been counted up by the timeline, from 0 to 1.</summary>
    public float Counted
    {
        get => counted;
        set
        {
            counted = value;
            stageScore?.SetText($"{(long)(total * (double)value)}");
        }
    }

    public Observable<Unit> OnClickDetail => scoreDetail.OnClick;

    public void Show(BattleEnding ending)
    {
        BattleEndBattleResultDataEntity result = ending.Result;
        stageName.SetText(result.stage_name);
        playerRankLvUp.Initialize(
            ZORBattleResultUnitParamData.OfRank(result.user_data.before),
            ZORBattleResultUnitParamData.OfRank(result.user_data.after)
        );
        total = ending.IsDamageChallenge ? result.total_damage : result.stage_score;
        newRecord.SetActive((ending.IsDamageChallenge ? result.is_highest_total_damage : result.is_highest_score) > 0);
        scoreParamRoot.SetActive(!ending.IsDamageChallenge);
        damageChallengeStep.Object.SetActive(ending.IsDamageChallenge);
        if (ending.IsDamageChallenge)
        {
            totalTitle.SetText("TOTAL DAMAGE");
            damageChallengeStep.Initialize(result.hp_step_data, isHighScore: result.is_highest_hp_step == 1);
        }
        ShowRows(result.score_detail);
        ShowRank(ending.IsDamageChallenge ? 0 : result.stage_rank, result.max_stage_rank_condition_list);
        Object.SetActive(true);
    }

    void ShowRows(BattleEndScoreDetailEntity[] shown)
    {
        foreach (var (i, row) in rows.Index())
        {
            row.Object.SetActive(i < shown.Length);
            row.Initialize(shown.ElementAtOrDefault(i));
        }
    }

    void ShowRank(int rank, BattleEndMaxStageRankConditionListEntity[] conditions)
    {
        rankMark.Sprite = endRank.Sprite =
            rank > LastOrdinaryRank ? StarMarks.ElementAtOrDefault(rank - LastOrdinaryRank - 1) : RankMarks.ElementAtOrDefault(rank - 1);
        if (rankMark.Sprite is null)
            HideRank();
        foreach (var (i, text) in stageRankDetail.Index())
        {
            text.Object.SetActive(i < conditions.Length);
            text.SetText(conditions.ElementAtOrDefault(i)?.detail ?? "");
            stageRankStar[i].SetActive(conditions.ElementAtOrDefault(i)?.is_clear > 0);
        }
    }

    /// <summary>Shows the score as the score of a single round.</summary>
    public void ShowAsRound(bool offersDetail)
    {
        totalTitle.SetText("ROUND SCORE");
        scoreDetail.Object.SetActive(offersDetail);
    }

    public void HideRank() => rankGetObject.SetActive(false);

    /// <summary>Moves the rank from its panel to the corner of the score, to make room for the buttons.</summary>
    public void ShowEndRank()
    {
        HideRank();
        endRank.Object.SetActive(endRank.Sprite is not null);
    }
}
