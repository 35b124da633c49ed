namespace VEM.Gacha;

/// <summary>The buttons of the gacha's top that don't start a draw, in the order of its template.</summary>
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
