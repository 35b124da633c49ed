namespace VEM.Network.Domain;

/// <summary>The price of an exchange for a range of counts.</summary>
public class CostDetailData
{
    public int start_count;
    public int end_count;
    public int cost_count;
}
