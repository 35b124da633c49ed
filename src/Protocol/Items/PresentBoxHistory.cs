/*
 * Lists the presents already received. Its entries share PresentBoxItemEntity with those still
 * waiting, so a field added there appears in both lists.
 */
namespace VEM.Network.Domain;

public class PresentBoxHistoryListRepository : IResult
{
    public PresentBoxHistoryListEntity result = new();
}

public class PresentBoxHistoryListEntity
{
    public int have_count;
    public int max_count;
    public PresentBoxHistoryItemEntity[] present_list = [];
}

/// <summary>A present that has been received.</summary>
public class PresentBoxHistoryItemEntity : PresentBoxItemEntity
{
    public string receive_date = "";
}
