/*
 * Counts free and paid stones separately, while stone_detail_list groups stones by expiry day,
 * with one amount for each entry.
 */
namespace VEM.Network.Domain;

public class StoneDetailRepository : IResult
{
    public StoneDetailResultEntity result = new();
}

public class StoneDetailResultEntity
{
    public int free_stone_count;
    public int paid_stone_count;
    public StoneDetailEntity[] stone_detail_list = [];
}

/// <summary>Stones that expire on the same day.</summary>
public class StoneDetailEntity
{
    public string expire_date = "";
    public int amount;
}
