namespace VEM.Shop;

/// <summary>Paid stones that expire on the same day.</summary>
public sealed class ExpirationDateListItemModel(StoneDetailEntity lot, int position)
    : PlainListItemModel(position),
        IExpirationDateListItemModel
{
    public string GetDateTextValue() => lot.expire_date;

    public int GetItemCountValue() => lot.amount;
}
