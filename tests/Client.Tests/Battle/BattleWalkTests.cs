using VEM.Battle;
using VEM.Rules.Battle;
using VEM.Server;

namespace VEM.Tests;

public sealed class BattleWalkTests : BattleSceneTestBase
{
    static readonly string[][] menuRoads =
    [
        ["リスタート", "リスタート"],
        ["設定"],
        [],
        ["リスタート", "キャンセル"],
        ["リタイア", "リタイア"],
    ];

    int checks;

    [Fact]
    public void No_row_of_taps_menus_and_restarts_stops_a_battle()
    {
        play.Host.FrameTime = 1.0 / 20;
        new Walk(play, Presenter.Battle) { Elements = Battle, CloseOwnPopup = () => play.TapAny("キャンセル", "閉じる", "btns#1") }.Take(
            taps: 800,
            proof: GoesOn
        );
    }

    BattlePresenterElementsModel Battle() => new(play.Arrange(call => call.Spar("forest-5"))) { IsMockBattle = true };

    /// <summary>
    /// Checks that auto battle can still finish a turn. Then uses the battle's menu, and the random taps continue from there.
    /// </summary>
    void GoesOn()
    {
        if (play.Find<BattleStage>() is not { IsFighting: true } stage)
            return;
        if (!stage.Config.IsAuto)
            stage.Config.SwitchAuto();
        Fight fight = stage.Main.Fight;
        var before = (fight.NowWave, fight.TurnCount);
        Until(() => !stage.IsFighting || (fight.NowWave, fight.TurnCount) != before);
        if (checks % 2 == 0)
            stage.Config.SwitchAuto();
        play.Host.Run(1.3);
        play.Host.Tap(new Vector2(604, 326));
        foreach (string button in menuRoads[checks++ % menuRoads.Length])
        {
            play.Settle();
            play.TapAny(button);
        }
    }
}
