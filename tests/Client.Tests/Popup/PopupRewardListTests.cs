namespace VEM.Tests;

public sealed class PopupRewardListTests : PopupTestBase
{
    static RewardItemEntity Reward(int type, int count, bool hasEquipment = false) =>
        new()
        {
            reward_type = type,
            reward_id = 70,
            reward_name = $"報酬{count}",
            reward_count = count,
            reward_illust_id = "item_0010001",
            equip_data = hasEquipment ? new DetailEquipDataEntity { lv = 12 } : null,
        };

    static PopupRewardListModel Model(params RewardItemEntity[] rewards)
    {
        var model = new PopupRewardListModel(PopupLayer.First, PopupButtons.CrossAndClose, true);
        model.SetListItem(rewards);
        return model;
    }

    [Fact]
    public void Rewards_stand_in_their_order_with_their_counts()
    {
        PopupRewardListModel model = Model(Reward(1, 5), Reward(1, 0));
        model.SetText("", "ログインのお礼です");
        Opened popup = Open<PopupRewardListPresenter>(model);
        Assert.Equal(["獲得アイテム", "閉じる", "ログインのお礼です", "×5", "報酬5", "×0", "報酬0"], TextsOn(PopupLayer.First));
        PressText("閉じる");
        Assert.Equal(1, popup.Button);
    }

    [Theory]
    [InlineData(3, true, 12)]
    [InlineData(3, false, 0)]
    [InlineData(1, true, 0)]
    public void Only_equipment_is_known_as_equipment(int type, bool hasEquipment, int level)
    {
        var row = (PopupRewardListItemModel)Assert.Single(Model(Reward(type, 1, hasEquipment)).ListModel.ListItems);
        Assert.Equal(level, row.Reward.EquipData?.lv ?? 0);
    }
}
