namespace VEM.Battle;

/// <summary>The menu of a solo raid's challenge, with the scores of its rounds.</summary>
[FromTemplate]
public sealed class ZORBattleMenuSoloRaidPopup : PopupDialogView
{
    ZORBattleMenuSoloRaidRoundScore[] roundScore = [];

    public override Task UpdateView(IModel model)
    {
        BattleStartResultEntity start = ((ZORBattleMenuPopupModel)model).Start;
        ZORBattleMenuSoloRaidRoundScore.SetAll(
            roundScore,
            [.. start.wave_score_list.Select(round => round.score)],
            nowRound: start.wave_list[0].wave
        );
        return base.UpdateView(model);
    }
}
