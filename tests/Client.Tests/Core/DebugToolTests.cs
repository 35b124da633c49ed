#if DEBUG
using VEM.Development;
using VEM.Server;

namespace VEM.Tests;

public sealed class DebugToolTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    void OpenTools()
    {
        DebugTools.Open();
        play.Settle();
    }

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
    public void Asking_for_all_characters_gives_each_once()
    {
        OpenTools();
        play.Tap("全キャラ付与");
        play.Tap("全キャラ付与");
        Assert.All(CharacterTable.All, each => Assert.Equal(1, play.Arrange(call => call.Held(Reward.Character(each.Id)))));
    }

    [Fact]
    public void An_effect_plays_again_and_again()
    {
        OpenTools();
        play.Tap("エフェクト");
        play.Tap("dropdown");
        play.Tap("BE_00002");
        Assert.True(play.Host.RunUntil(() => play.Find<Battle.EffectAttackBase>() is null));
        Assert.True(play.Host.RunUntil(() => play.Find<Battle.EffectAttackBase>() is not null));
        play.Tap("close");
        Assert.True(play.Sees("エフェクト"));
    }

    [Fact]
    public void A_scenario_is_played_from_the_list_or_by_its_label_and_the_scene_comes_back()
    {
        play.ReadsScenarios = true;
        OpenTools();
        play.Tap("ストーリー一覧");
        play.Tap("Main00001");
        SkipPrologue();
        play.Tap("close");

        play.Tap("シナリオテスト");
        play.Tap("再生");
        play.Find<CustomDropdown>()!.Select(1 + StoryDebugModel.Chapters().ToList().IndexOf("MainScenario/MainScenario0000"));
        play.Find<TextField>()!.Text = "Main00001";
        play.Tap("再生");
        SkipPrologue();
        Assert.True(play.Sees("再生"));

        void SkipPrologue()
        {
            play.WaitFor("――夢を見ていた。");
            play.Tap("メニュー");
            play.Tap("スキップ");
        }
    }

    [Fact]
    public void A_tester_chooses_what_the_next_draw_gives()
    {
        (bool IsOn, List<int> Ids) chosen = (false, []);
        var settings = new PopupGachaTopDebugSettingModel(PopupLayer.First, PopupButtons.Cross, true)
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
