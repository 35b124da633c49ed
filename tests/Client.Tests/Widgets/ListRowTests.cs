namespace VEM.Tests;

public sealed class ListRowTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    static RewardListItemModel Row(string picture, int position) =>
        new(new RewardDetail(RewardType.Item, 1) { IllustId = picture }, position);

    [Fact]
    public void A_reused_row_tells_its_new_id_at_once_and_keeps_only_the_last_picture()
    {
        Template template = play.Host.Await(
            AssetWrapper<Template>.Hold("Assets/Prefabs/Popup/Home/Report/ReportListItem.prefab", CancellationToken.None)
        )!;
        var row = template.Instantiate<ReportListItemView>(PopupController.GetLayer(PopupLayer.First)!);
        row.Initialize([CustomeEventType.Click]);
        List<int> touched = [];
        row.OnClick.Subscribe(touch => touched.Add(touch.Id));
        RewardListItemModel first = Row("item_0010001", 3),
            second = Row("item_0002001", 8);

        row.UpdateView(first);
        row.UpdateView(second);
        play.Host.Tap(Vector2.Zero);
        play.Settle();
        Assert.Equal([8], touched);
        Assert.Equal([second.Reward.GetPath()], HeldItems());

        // The icon reports a click a moment after the touch. If the row shows something else by then, the click must not count.
        foreach (TouchPhase phase in new[] { TouchPhase.Down, TouchPhase.Up })
        {
            play.Host.Loop.Input.Report(0, phase, Vector2.Zero);
            play.Host.Step();
        }
        row.UpdateView(first);
        play.Settle();
        Assert.Equal([8], touched);

        row.Object.DestroyNow();
        Assert.Empty(HeldItems());
    }

    static IEnumerable<string> HeldItems() =>
        AssetWrapper<Sprite>.GetCache().Select(asset => asset.Path).Where(path => path.Contains("/Item/"));
}
