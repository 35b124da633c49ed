/*
 * Gives the sortie screen what it needs for a boss rush: the type of screen, the lower row of
 * buttons, the details of the chosen stage and the damage panel.
 */
namespace VEM.Events;

/// <summary>A boss rush on the sortie screen. No characters have a bonus in it.</summary>
[QuestFamily(QuestCategory.BossRush)]
public sealed class BossRushFamily(ActionPresenter owner, QuestRootModel root) : EventFamily<BossRushEventDataModel>(owner, root)
{
    /// <summary>
    /// IsDamageChallenge is set when a stage is chosen on the top screen, before the team screen
    /// opens. It follows the tab of that stage, not the pattern of the event.
    /// </summary>
    public override eTeamScreenType ScreenType => Data.IsDamageChallenge ? eTeamScreenType.ChallengeBossRush : eTeamScreenType.NormalQuest;
    public override TeamTopLowerButtonType LowerRow => Data.IsDamageChallenge ? TeamTopLowerButtonType.Camp : TeamTopLowerButtonType.Nomal;

    protected override async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new QuestStageDetailRequestEntity { quest_id = choice.QuestId, stage_id = choice.StageId };
        var answer = await Fetch<BossRushQuestStageDetailRepository>(ApiName.BossRushEventStageDetail, request);
        return answer.result;
    }

    public override Task ShowPanel(ISortie sortie) => ShowDamagePanel(sortie);
}
