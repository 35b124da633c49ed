using System.Reflection;

namespace VEM.Tests;

public sealed class RewardDetailTests
{
    /// <summary>If a record named its fields differently, the reward would silently lose its id, count, name or picture.</summary>
    [Fact]
    public void Every_reward_of_the_wire_keeps_its_id_count_name_and_picture()
    {
        Type[] shapes =
        [
            .. typeof(RewardItemEntity)
                .Assembly.GetTypes()
                .Where(type => (type.GetField("reward_id") ?? type.GetField("present_id")) is not null),
        ];
        Assert.Contains(typeof(PresentBoxHistoryItemEntity), shapes);
        foreach (Type shape in shapes.Where(type => (type.GetField("reward_type") ?? type.GetField("present_type")) is not null))
        {
            object record = Activator.CreateInstance(shape)!;
            foreach (
                FieldInfo field in shape.GetFields().Where(field => field.FieldType == typeof(int) || field.FieldType == typeof(string))
            )
                field.SetValue(record, field.FieldType == typeof(int) ? 3 : field.Name);
            RewardDetail reward = RewardDetail.Of(record);
            Assert.Equal((shape, RewardType.Equip, 3, 3), (shape, reward.Type, reward.Id, reward.Count));
            // Records with a rarity are shown as icons, and need a name and a picture.
            if (shape.GetField("rarity") is not null)
                Assert.True(reward.Name.EndsWith("name") && reward.IllustId.EndsWith("illust_id"), shape.Name);
        }
    }

    [Theory]
    [InlineData(1, RewardType.Item)]
    [InlineData(2, RewardType.Item)]
    [InlineData(4, RewardType.Chara)]
    [InlineData(5, RewardType.Item)]
    [InlineData(6, RewardType.Sister)]
    [InlineData(7, RewardType.IconFrame)]
    [InlineData(8, RewardType.None)]
    [InlineData(-1, RewardType.None)]
    public void Presents_count_their_kinds_in_their_own_way(int presentType, RewardType kind)
    {
        var present = new PresentBoxReciveItemEntity
        {
            present_type = presentType,
            detail = "お礼です",
            item_detail = "よく効く",
        };
        Assert.Equal((kind, "よく効く"), (RewardDetail.Of(present).Type, RewardDetail.Of(present).Detail));
    }

    [Theory]
    [InlineData(2, RewardType.Chara, false)]
    [InlineData(90, RewardType.Item, true)]
    [InlineData(99, RewardType.Item, false)]
    [InlineData(42, RewardType.None, false)]
    public void Packs_and_stones_are_items(int rewardType, RewardType kind, bool isPack)
    {
        RewardDetail reward = RewardDetail.Of(new ProductDetailEntity { reward_type = rewardType });
        Assert.Equal((kind, isPack), (reward.Type, reward.IsGroupItem));
    }
}
