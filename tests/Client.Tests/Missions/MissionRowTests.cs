using VEM.Server;

namespace VEM.Tests;

public sealed class MissionRowTests : ClientTestBase
{
    [Theory]
    [InlineData("Row")]
    [InlineData("SpecialRow")]
    public void The_deadline_covers_no_digit_of_the_largest_count(string template)
    {
        int most = MissionTable.All.SelectMany(list => list.Missions).Max(mission => mission.Target);
        var mission = new MissionDataEntity
        {
            progress_value = most - 1,
            achievement_value = most,
            limit_date_text = "あと3日",
        };
        SceneObject row = SourceContent.Template(Host, $"Assets/Prefabs/View/Mission/{template}.prefab")!.Instantiate(Root);
        row.Get<MissionListItemView>()!.UpdateView(new MissionSubListItemModel(new MissionContentModel(mission)));

        var count = row.Child("progressText")!.Get<Label>()!;
        Place deadline = row.Child("LimitTextBg")!.Place;
        float end = count.Place.ToWorld(new Vector2(count.Letters.Right, 0)).X;
        Assert.True(end <= deadline.ToWorld(deadline.Rect.Min).X);
    }
}
