namespace VEM.Events;

public sealed class QuestSoloRaidEventModel : IModel
{
    /// <summary>The position of the stage that is shown.</summary>
    public int SelectIndex { get; set; }

    /// <summary>The voices of the boss who is shown.</summary>
    public EventSpeaker Speaker { get; set; } = new(0, [], []);

    public void Dispose() { }
}
