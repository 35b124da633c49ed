namespace VEM.Events;

public sealed class QuestSoloRaidEventModel : IModel
{
    /// <summary>The position of the stage that is shown.</summary>
    public int SelectIndex { get; set; }

    public void Dispose() { }
}
