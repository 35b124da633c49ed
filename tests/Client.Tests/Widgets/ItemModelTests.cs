namespace VEM.Tests.Widgets;

public sealed class ItemModelTests
{
    [Theory]
    [InlineData(ItemType.Item, ItemThumbType.S, false, "Item/S/x.png")]
    [InlineData(ItemType.Item, ItemThumbType.None, false, "Item/L/x.png")]
    [InlineData(ItemType.Chara, ItemThumbType.L, false, "Chara/Thumb_005/L/chara_x_1_1.png")]
    [InlineData(ItemType.Chara, ItemThumbType.S, true, "Chara/Thumb_005/S/chara_x_2_1.png")]
    [InlineData(ItemType.Equip, ItemThumbType.S, false, "Equip/S/x.png")]
    [InlineData(ItemType.Sister, ItemThumbType.L, false, "Chara/Thumb_005/L/sd_x_2_1.png")]
    [InlineData((ItemType)90, ItemThumbType.S, false, "Item/L/x.png")]
    public void Each_kind_has_its_pictures(ItemType type, ItemThumbType size, bool transformed, string path)
    {
        var model = new ItemModel();
        model.SetPathValue("x").SetTypeValue((int)type).SetThumbTypeValue((int)size).SetTransformed(transformed);
        Assert.Equal("Assets/AssetBundles/Sprites/" + path, model.GetPath());
    }

    [Fact]
    public void A_copy_of_a_small_icon_is_a_large_one()
    {
        var small = new ItemModel();
        small.SetPathValue("x").SetTypeValue(1).SetThumbTypeValue(1).SetTransformed(true);
        small.SetCount(3).SetMax(10);
        var copy = new ItemModel();
        copy.Copy(small);
        Assert.Equal(("Assets/AssetBundles/Sprites/Item/L/x.png", "3/10"), (copy.GetPath(), copy.GetStringCountAndMax()));
    }

    [Fact]
    public void Paid_stones_have_one_picture_whatever_the_server_says()
    {
        var cost = new CostModel();
        cost.SetUseCost(4);
        cost.InjectData(
            new CostEntity
            {
                cost_type = 99,
                illust_id = "item_1",
                item_count = 9,
            }
        );
        Assert.Equal("Assets/AssetBundles/Sprites/Item/S/item_0099001.png", cost.GetThumbPath());
        cost.SetCostTypeValue(CostType.Stone);
        Assert.Equal("Assets/AssetBundles/Sprites/Item/S/item_1.png", cost.GetThumbPath());
        Assert.Equal((4, 9), (cost.GetUseCostValue(), cost.GetItemCountValue()));
    }
}
