using VEM.Battle;
using VEM.Rules.Battle;

namespace VEM.Tests;

public sealed class BattleSceneTests
{
    [Fact]
    public void A_battle_on_auto_ends()
    {
        using var play = new PlayHost();
        BattleStage stage = play.Fight("harbour-1", level: 1);
        stage.Config.SwitchAuto();
        Assert.True(play.Host.RunUntil(() => stage.Main.EndStatus == BattleEndStatus.Win, seconds: 300));
    }
}
