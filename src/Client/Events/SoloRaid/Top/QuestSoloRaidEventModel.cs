namespace VEM.Events;

public sealed class QuestSoloRaidEventModel : ModelBase
{
    /// <summary>The position of the stage that is shown.</summary>
    public int SelectIndex { get; set; }
}
