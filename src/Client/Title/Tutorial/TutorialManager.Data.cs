namespace VEM.Title;

// What stands in for the server's answers while the tutorial runs.
public sealed partial class TutorialManager
{
    TutorialDataObject? data;

    /// <summary>Read when it is first needed: most players have the tutorial behind them.</summary>
    TutorialDataObject Data => data ??= TutorialDataObject.Load();

    public MessageData GetMessageData(int index) => Data.Messages[index];

    public TeamListItemEntity GetTeamListItemEntityByIndex(int index) => Data.Teams[index];

    public QuestStageDetailResultEntity GetQuestStageDetailEntityByIndex(int index) => Data.Stages[index];

    public GachaListResultEntity GetGachaListEntityByIndex(int index) => Data.GachaLists[index];

    public GachaExecutionResultEntity GetGachaExecEntityByIndex(int index) => Data.GachaDraws[index];

    /// <summary>The stage and the team of a tutorial battle: 0 is the demo, 1 to 3 teach.</summary>
    public BattleData GetBattleData(int battleId) => Data.Battles[battleId];
}
