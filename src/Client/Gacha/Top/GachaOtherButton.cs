namespace VEM.Gacha;

/// <summary>The top's buttons beside those that draw, in the order of its template.</summary>
public enum GachaOtherButton
{
    CharaDetail,
    GachaRate,
    GachaDetail,
    TransactionLaw,
    GachaStamp,
    GachaHistory,
    PickupTicketShop,
    LotteryDetail,
}
