namespace VEM.Network.Domain;

/// <summary>The price of the exchanges from one count to another.</summary>
public class CostDetailData
{
    public int start_count;
    public int end_count;
    public int cost_count;
}
