#if DEBUG
namespace VEM.Tests;

public sealed class DebugToolTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    [Fact]
    public void Their_templates_can_be_built()
    {
        foreach (string path in DebugTemplates.All)
        {
            DebugTemplates.Get(path);
            Assert.Empty(TemplateCheck.Run(path, new SceneObject("Nowhere")));
        }
    }

    [Fact]
    public void A_tester_chooses_what_the_next_draw_gives()
    {
        (bool IsOn, List<int> Ids) chosen = (false, []);
        var settings = new PopupGachaTopDebugSettingModel(PopupLayer.First, [0], ["SE_2004"], true)
        {
            SelectCompleted = (isOn, ids) => chosen = (isOn, ids),
        };
        play.Host.Await(PopupController.Show<PopupGachaTopDebugSettingPresenter>(settings));
        play.Tap("drops");
        DebugCharaIdData second = settings.UnitDataList[2];
        play.Tap(second.UnitName);
        play.Tap("デバッグ");
        play.Tap("引く");
        Assert.True(chosen.IsOn);
        Assert.Equal(second.UnitId, chosen.Ids[^1]);
        Assert.All(chosen.Ids.SkipLast(1), id => Assert.Equal(0, id));
        Assert.False(play.Sees("引く"));
    }
}
#endif
