namespace VEM.SceneManagement;

public abstract partial class ActionPresenter
{
    /// <summary>Starts a battle on the server.</summary>
    /// <returns>The data for the battle scene. The caller adds the screen to return to.</returns>
    protected async Task<BattlePresenterElementsModel> BeginBattle(BattleStartRequestEntity order, bool isPractice)
    {
        order.equip_auto_sell_setting = AutoSell.FromSettings();
        var answer = await Fetch(isPractice ? ApiName.MockBattleStart : ApiName.BattleStart, order);
        return new BattlePresenterElementsModel(answer.result) { Order = order, IsMockBattle = isPractice };
    }
}
