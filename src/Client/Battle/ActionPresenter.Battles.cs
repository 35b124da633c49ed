namespace VEM.SceneManagement;

public abstract partial class ActionPresenter
{
    /// <summary>Begins a battle on the server.</summary>
    /// <returns>What the battle scene plays. The caller adds where it leads afterwards.</returns>
    protected async Task<BattlePresenterElementsModel> BeginBattle(BattleStartRequestEntity order, bool isPractice)
    {
        order.equip_auto_sell_setting = AutoSell.FromSettings();
        var answer = await Fetch(isPractice ? ApiName.MockBattleStart : ApiName.BattleStart, order);
        return new BattlePresenterElementsModel(answer.result) { Order = order, IsMockBattle = isPractice };
    }
}
