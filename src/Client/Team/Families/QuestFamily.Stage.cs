namespace VEM.Team;

/// <summary>A stage that the sortie screen can show.</summary>
public sealed record StageChoice(int QuestId, int StageId);

// The stage: which one is shown, what it costs, and how it is fought or skipped.
public abstract partial class QuestFamily
{
    /// <summary>The stage that is shown. The scene's model never names another.</summary>
    public QuestStageDetailResultEntity Stage { get; private set; } = new();

    public StageChoice Current => new(Root.QuestId, Root.StageId);

    /// <summary>Makes a stage the shown one, once its detail has arrived.</summary>
    public async Task Choose(StageChoice choice)
    {
        Stage = await FetchStage(choice);
        (Root.QuestId, Root.ChapterId, Root.StageId, Root.StartCost) = (choice.QuestId, choice.QuestId, choice.StageId, Stage.cost_stamina);
        OnChosen();
    }

    protected virtual ApiName StageEndpoint => ApiName.MainStageDetail;

    /// <summary>A family whose detail is a record of its own overrides this, and not the endpoint.</summary>
    protected virtual async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new QuestStageDetailRequestEntity { quest_id = choice.QuestId, stage_id = choice.StageId };
        return (await Fetch<QuestStageDetailRepository>(StageEndpoint, request)).result;
    }

    /// <summary>Takes over what the family keeps of <see cref="Stage"/>.</summary>
    protected virtual void OnChosen() { }

    /// <summary>Whether there are other stages to turn to. It is asked once, before the first stage, and may fetch the family's list.</summary>
    public virtual Task<bool> HasArrows() => Task.FromResult(false);

    /// <summary>The stage that an arrow leads to: 1 is the next in the family's list, -1 the one before.</summary>
    public virtual StageChoice? Neighbour(int step) => null;

    // Fighting -----------------------------------------------------------------------------------------------------

    /// <summary>What one run costs at this moment.</summary>
    public virtual SortieCost Cost => SortieCost.Stamina(Root.StartCost);

    /// <summary>Whether a borrowed sister needs one of the day's rentals.</summary>
    public virtual bool CountsRentals => true;

    /// <summary>Whether the start button itself begins a battle for practice.</summary>
    public virtual bool IsPractice => false;

    /// <summary>Adds to a start's request what only the family knows: a boost, a round, another way to pay.</summary>
    protected virtual void FillStart(BattleStartRequestEntity request, bool isPractice) { }

    /// <summary>Takes over what the start has changed, because a defeat can lead back here with the same data.</summary>
    protected virtual void OnStarted(bool isPractice) { }

    /// <summary>Whether a battle for practice leads back to the sortie screen.</summary>
    protected virtual bool ReturnsFromPractice => true;

    /// <summary>Opens the battle on the server.</summary>
    /// <returns>What the battle scene plays.</returns>
    public async Task<BattlePresenterElementsModel> Start(bool isPractice)
    {
        var request = new BattleStartRequestEntity
        {
            quest_id = Root.QuestId,
            stage_id = Root.StageId,
            team_id = Root.TeamId.Value,
        };
        FillStart(request, isPractice);
        BattlePresenterElementsModel battle = await BeginBattle(request, isPractice);
        OnStarted(isPractice);
        bool returns = isPractice && ReturnsFromPractice;
        return battle with
        {
            Difficulty = Root.SelectDifficultyType,
            QuestCategory = Root.QuestCategory,
            QuestType = Root.RootQuestType,
            SearchType = Root.SelectSearchType,
            StageCondition = Root.StageCondition,
            CostType = Root.ChallengeCostType,
            CostCount = Root.StartCost,
            EventData = returns ? Root.EventDataModel : null,
            SubPresenterType = returns ? QuestSubPresenterType.TeamTop : QuestSubPresenterType.MainStageList,
            BeforeSubPresenterType = QuestSubPresenterType.None,
        };
    }

    // Skipping -----------------------------------------------------------------------------------------------------

    public StageDetailSkipData SkipData
    {
        get
        {
            var skip = new StageDetailSkipData();
            skip.InjectData(Stage.skip_data, Stage.is_skip > 0, Stage.unlock_skip > 0);
            return skip;
        }
    }

    /// <inheritdoc cref="CountsRentals"/>
    public virtual bool SkipCountsRentals => CountsRentals;

    public virtual SkipPrice SkipPrice => SkipPrice.Of(Stage, SkipData, Root.ChallengeCost);

    public async Task<BattleSkipResultEntity> Skip(int runs)
    {
        BattleSkipResultEntity result = await FetchSkip(Root.StageId, runs, Root.TeamId.Value);
        Root.ChallengeCost -= runs;
        return result;
    }

    /// <summary>Brings the stage up to date when a skip's result has been seen. Here that needs no call: the gains are added to what is held.</summary>
    public virtual Task AfterSkip(BattleSkipResultEntity result, int runs, ISortie sortie)
    {
        foreach (QuestStageDetailRewardElementEntity reward in Stage.reward_list.first_only.Concat(Stage.reward_list.drop))
        {
            reward.have_count += result
                .drop_reward_list.Where(drop => (drop.reward_type, drop.reward_id) == (reward.reward_type, reward.reward_id))
                .Sum(drop => drop.reward_count);
        }
        return Task.CompletedTask;
    }
}
