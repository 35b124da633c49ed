using VEM.Battle;
using VEM.Network.Domain;
using VEM.SceneManagement;
using VEM.Server;

namespace VEM.Harness;

public sealed partial class PlayHost
{
    /// <summary>Begins a practice battle of the first team against an encounter.</summary>
    /// <param name="level">Without it, that of the team's first character.</param>
    /// <param name="adjust">Changes the set-up before it is played.</param>
    public BattleStage Fight(string encounter, int? level = null, Action<BattleStartResultEntity>? adjust = null)
    {
        BattleStartResultEntity setUp = Arrange(call => call.Spar(encounter, level));
        adjust?.Invoke(setUp);
        return Fight(new BattlePresenterElementsModel(setUp) { IsMockBattle = true });
    }

    public BattleStage Fight(BattlePresenterElementsModel battle)
    {
        GoTo(Presenter.Battle, battle);
        return Find<BattleStage>()!;
    }
}
