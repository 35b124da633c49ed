/*
 * Holds the tabs of a boss rush and the stage lists and rewards built from them. InjectModelList
 * replaces all three from one answer, and until then they are empty.
 */
namespace VEM.Events;

public sealed class QuestBossRushEventTopModel : IModel
{
    const float TabFontSize = 18;

    BossRushStageDataEntity[] tabs = [];

    /// <summary>The stages of each tab.</summary>
    public IReadOnlyList<BossRushEventSubListModel> BattleListModel { get; private set; } = [];

    /// <summary>The rewards of each damage challenge.</summary>
    public EnchantRewardListItemModel[] RewardListItemModels { get; private set; } = [];

    public void InjectModelList(BossRushEventTopEntity top)
    {
        tabs = top.stage_data;
        BattleListModel = [.. tabs.Select(tab => new BossRushEventSubListModel(tab, top))];
        // Joins the rewards of the tabs in tab order; the reward button is shown only if the
        // result isn't empty.
        RewardListItemModels = [.. BattleListModel.SelectMany(list => list.Rewards())];
    }

    /// <summary>
    /// A position outside the array gives null, which compares as false, so a remembered tab that
    /// no longer exists counts as locked.
    /// </summary>
    public bool IsOpen(int tab) => tabs.ElementAtOrDefault(tab)?.is_unlock > 0;

    public TabModel Tabs(int selected)
    {
        var model = new TabModel();
        model.SetTabsValue([
            .. tabs.Select((tab, id) => new TabItemModel(id, IsOpen(id), id == selected, tab.tab_name, TabFontSize, tab.unlock_condition)),
        ]);
        return model;
    }
}
