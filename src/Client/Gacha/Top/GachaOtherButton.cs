namespace VEM.Gacha;

/// <summary>The buttons of the gacha's main screen, except those that draw. The order is the same as in the screen's template.</summary>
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
