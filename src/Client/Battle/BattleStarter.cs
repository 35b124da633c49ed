namespace VEM.Battle;

/// <summary>Starts battles on the server.</summary>
public sealed class BattleStarter(ActionPresenter owner) : ActionPart(owner)
{
    /// <param name="isPractice">Whether the battle is a practice, which costs nothing and gives no rewards.</param>
    /// <returns>The data for the battle scene. The caller adds the screen to return to.</returns>
    public async Task<BattlePresenterElementsModel> Begin(BattleStartRequestEntity order, bool isPractice)
    {
        order.equip_auto_sell_setting = AutoSell.FromSettings();
        var answer = await Fetch(isPractice ? ApiName.MockBattleStart : ApiName.BattleStart, order);
        return new BattlePresenterElementsModel(answer.result) { Order = order, IsMockBattle = isPractice };
    }
}
