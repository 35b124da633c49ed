/*
 * Spends recovery items on one quest type. The answer repeats three fields of
 * SearchQuestListContentsListEntity under the same names, so they match that type's list entry.
 */
namespace VEM.Network.Domain;

public class SearchQuestRecoveryRequestEntity : IRequest<SearchQuestRecoveryRepository>
{
    public int quest_type;

    /// <summary>The number of recovery items to use.</summary>
    public int exe_count;
}

public class SearchQuestRecoveryRepository : IResult
{
    public SearchQuestRecoveryResultEntity result = new();
}

public class SearchQuestRecoveryResultEntity
{
    public int effective_count;
    public int remain_recovery_count;
    public RecoveryDataEntity recovery_data = new();
}
