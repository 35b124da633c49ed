namespace VEM.Tutorial;

// The messages and the battles of the tutorial.
public sealed partial class TutorialManager
{
    TutorialDataObject? data;

    /// <summary>Loaded when it is first needed, because most players have finished the tutorial.</summary>
    TutorialDataObject Data => data ??= TutorialDataObject.Load();

    public MessageData GetMessageData(int index) => Data.Messages[index];

    /// <summary>Returns the stage and the team of a battle in the tutorial: 0 is the demo, 1 to 3 have lessons.</summary>
    public BattleData GetBattleData(int battleId) => Data.Battles[battleId];
}
