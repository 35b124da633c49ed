/*
 * Carries badges and time limits separately for purchase and exchange, as an answer of its own and
 * in a shorter form for home, which has no exchange time limit.
 */
namespace VEM.Network.Domain;

public class ShopTopRepository : IResult
{
    public ShopTopEntity result = new();
}

public class ShopTopEntity
{
    public int purchase_new_batch;
    public string purchase_limit_time_text = "";
    public int purchase_limit_exists;
    public int exchange_new_batch;
    public string exchange_limit_time_text = "";
    public int exchange_limit_exists;
}

/// <summary>The shops, as a part of the home answer.</summary>
public class HomeShopTopDara
{
    public int purchase_new_batch;
    public string purchase_limit_time_text = "";
    public int exchange_new_batch;
}
