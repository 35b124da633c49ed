namespace VEM.Team;

/// <summary>A stage that the sortie screen can show.</summary>
public sealed record StageChoice(int QuestId, int StageId);

// The stage: which one is shown, what it costs, and how it is fought or skipped.
public abstract partial class QuestFamily
{
    /// <summary>The details of the shown stage. Its ids are in <see cref="Root"/>.</summary>
    public QuestStageDetailResultEntity Stage { get; private set; } = new();

    public StageChoice Current => new(Root.QuestId, Root.StageId);

    /// <summary>Fetches a stage's details and makes it the shown stage.</summary>
    public async Task Choose(StageChoice choice)
    {
        Stage = await FetchStage(choice);
        Root.QuestId = choice.QuestId;
        Root.ChapterId = choice.QuestId;
        Root.StageId = choice.StageId;
        Root.StartCost = Stage.cost_stamina;
        OnChosen();
    }

    protected virtual ApiName StageEndpoint => ApiName.MainStageDetail;

    /// <summary>
    /// Fetches a stage's details. Override this only if the server sends them as another type; otherwise override
    /// <see cref="StageEndpoint"/>.
    /// </summary>
    protected virtual async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new QuestStageDetailRequestEntity { quest_id = choice.QuestId, stage_id = choice.StageId };
        return (await Fetch<QuestStageDetailRepository>(StageEndpoint, request)).result;
    }

    /// <summary>Called when a stage has been chosen. Override it to keep data from <see cref="Stage"/>.</summary>
    protected virtual void OnChosen() { }

    /// <summary>
    /// Returns whether the screen has arrows to other stages. Called once, before the first stage is shown, so it may fetch the list of
    /// stages.
    /// </summary>
    public virtual Task<bool> HasArrows() => Task.FromResult(false);

    /// <summary>Returns the stage to which an arrow leads: the next one (1) or the previous one (-1) in the list of stages.</summary>
    public virtual StageChoice? Neighbour(int step) => null;

    // Fighting -----------------------------------------------------------------------------------------------------

    /// <summary>The current cost of one run.</summary>
    public virtual SortieCost Cost => SortieCost.Stamina(Root.StartCost);

    /// <summary>Whether a borrowed sister uses up one of the day's rentals.</summary>
    public virtual bool CountsRentals => true;

    /// <summary>Whether the start button begins a practice battle.</summary>
    public virtual bool IsPractice => false;

    /// <summary>
    /// Fills the fields of the start request that only this kind of quest uses, such as the boost, the round or the way to pay.
    /// </summary>
    protected virtual void FillStart(BattleStartRequestEntity request, bool isPractice) { }

    /// <summary>
    /// Called when the server has started the battle. Override it to update data that the start has changed: after a defeat, this screen
    /// can open with the same data.
    /// </summary>
    protected virtual void OnStarted(bool isPractice) { }

    /// <summary>Whether the player returns to the sortie screen after a practice battle.</summary>
    protected virtual bool ReturnsFromPractice => true;

    /// <summary>Starts the battle on the server.</summary>
    /// <returns>The data with which the battle scene opens.</returns>
    public async Task<BattlePresenterElementsModel> Start(bool isPractice)
    {
        var request = new BattleStartRequestEntity
        {
            quest_id = Root.QuestId,
            stage_id = Root.StageId,
            team_id = Root.TeamId.Value,
        };
        FillStart(request, isPractice);
        BattlePresenterElementsModel battle = await new BattleStarter(this).Begin(request, isPractice);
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
            skip.InjectData(Stage.skip_data, Stage.is_skip.IsSet(), Stage.unlock_skip > 0);
            return skip;
        }
    }

    /// <inheritdoc cref="CountsRentals"/>
    public virtual bool SkipCountsRentals => CountsRentals;

    public virtual SkipPrice SkipPrice => SkipPrice.Of(Stage, SkipData, Root.ChallengeCost);

    public async Task<BattleSkipResultEntity> Skip(int runs)
    {
        BattleSkipResultEntity result = await new StageSkip(this).Skip(Root.StageId, runs, Root.TeamId.Value);
        Root.ChallengeCost -= runs;
        return result;
    }

    /// <summary>
    /// Updates the stage after the result of a skip was shown. By default this only adds the rewards to the numbers of owned items
    /// that the stage shows.
    /// </summary>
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
