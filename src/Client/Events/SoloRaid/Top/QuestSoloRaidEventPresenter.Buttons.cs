namespace VEM.Events;

// The buttons for the selected phase.
public sealed partial class QuestSoloRaidEventPresenter
{
    Task Press(SoloRaidEventTopBtnType button) =>
        button switch
        {
            SoloRaidEventTopBtnType.MockBattle => OpenMockBattleStartPopup(),
            SoloRaidEventTopBtnType.EnemyDetail => Ask<PopupSoloRaidRoundEnemyPresenter>(
                new PopupSoloRaidRoundEnemyModel(Stage.RoundEnemyEntities)
            ),
            SoloRaidEventTopBtnType.Reward => Ask<PopupSoloRaidClearRewardPresenter>(new PopupSoloRaidClearRewardModel(Stage.Rewards)),
            SoloRaidEventTopBtnType.Ranking => new SoloRaidRanking(this, Data).Open(Stage.StageId),
            SoloRaidEventTopBtnType.RankingReward => Ask<PopupSoloRaidRankingRewardPresenter>(
                new PopupSoloRaidRankingRewardModel(Stage.RankingData)
            ),
            SoloRaidEventTopBtnType.Skip => OpenBattleSkipPopup(),
            _ => Stage.IsChallengeStage || Data.IsChallenging(Stage) ? Depart(practiceRound: 0) : OpenSoloRaidReleasePopup(),
        };

    Task Depart(int practiceRound)
    {
        Data.Round = practiceRound;
        Saved.Save();
        return GotoTeam(Stage.StageId, difficulty: 1);
    }

    async Task OpenSoloRaidReleasePopup()
    {
        var question = new PopupSoloRaidBossReleaseCheckModel(Stage.StageName, Data.CurrentDailyClearCount);
        if ((await Ask<PopupSoloRaidBossReleaseCheckPresenter>(question)).BtnId != DialogButton.Yes)
            return;
        await Fetch(ApiName.SoloRaidEventStageUnlock, new SoloRaidStageUnlockRequestEntity { stage_id = Stage.StageId });
        await Depart(practiceRound: 0);
    }

    async Task OpenMockBattleStartPopup()
    {
        var choice = new PopupSoloRaidSelectWaveModel(Stage.MaxRound);
        await Ask<PopupSoloRaidSelectWavePresenter>(choice);
        if (choice.SelectRound > 0)
            await Depart(choice.SelectRound);
    }

    async Task OpenBattleSkipPopup()
    {
        var (left, most) = Data.CountsOf(Stage);
        if (!Stage.IsUnlockSkip || left < 1)
        {
            if (Stage.LockSkipPopupText.Length > 0)
                OpenSimplePopup(Stage.LockSkipPopupText);
        }
        else if (await new StageSkip(this).AskCount(SkipPrice.OfDailyClears(left, most), Stage.StageName) is > 0 and int runs)
        {
            await ExecSkip(runs);
        }
    }

    async Task ExecSkip(int runs)
    {
        int team = GameManager.Instance.SaveManager.GetValue(SaveManager.Key.SoloRaidSelectTeamId, 1);
        BattleSkipResultEntity result = await new StageSkip(this).Skip(Stage.StageId, runs, team);
        await Load();
        await new StageSkip(this).Show(result);
        view.Common!.MissionBtn!.UpdateBadge(Data.MissionBatch);
        await Select(model.SelectIndex);
    }
}
