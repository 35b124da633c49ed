namespace VEM.Network.Domain;

/// <summary>A stage of an event that also has damage challenges. The fields about damage only apply to these.</summary>
public class EventStageDetailEntity : EnchantQuestStageDetailEntity
{
    /// <summary>The time limit in counts of the battle's timeline; 0 for none.</summary>
    public int battle_ct;
}
