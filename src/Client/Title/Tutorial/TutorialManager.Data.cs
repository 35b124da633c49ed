namespace VEM.Title;

// The guide's messages, and the battles that she leads through.
public sealed partial class TutorialManager
{
    TutorialDataObject? data;

    /// <summary>Read when it is first needed: most players have the tutorial behind them.</summary>
    TutorialDataObject Data => data ??= TutorialDataObject.Load();

    public MessageData GetMessageData(int index) => Data.Messages[index];

    /// <summary>The stage and the team of a tutorial battle: 0 is the demo, 1 to 3 teach.</summary>
    public BattleData GetBattleData(int battleId) => Data.Battles[battleId];
}
