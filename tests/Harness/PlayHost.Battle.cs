using VEM.Battle;
using VEM.Network.Domain;
using VEM.SceneManagement;

namespace VEM.Harness;

public sealed partial class PlayHost
{
    /// <inheritdoc cref="Automation.Robot.Fight"/>
    public BattleStage Fight(string encounter, int? level = null, Action<BattleStartResultEntity>? adjust = null)
    {
        Play(robot => robot.Fight(Server, encounter, level, adjust));
        return Find<BattleStage>()!;
    }

    public BattleStage Fight(BattlePresenterElementsModel battle)
    {
        GoTo(Presenter.Battle, battle);
        return Find<BattleStage>()!;
    }
}
