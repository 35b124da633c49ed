using System.Globalization;

namespace VEM.Battle;

// The scored challenge of a solo raid. The score is only a preview until the player confirms it.
sealed partial class ZORBattleResultEvent
{
    /// <summary>The key for the date until which the player doesn't want to be asked again.</summary>
    const string MuteKey = "ZOR_BATTLE_SOLORAID_RESET_DATA";

    bool IsSoloRaidChallege => Ending.Start.wave_score_list is { Length: > 0 };
    int RoundHighScore => Result.high_score_detail.Where(row => row.point != -1).Sum(row => row.point);

    async Task RoundScore(BattleEndBattleResultDataEntity result)
    {
        if (!IsSoloRaid || result.wave_score_list.Length == 0 || result.after_ranking.Length == 0)
            return;
        View.Score.Object.SetActive(false);
        View.Rounds.Show(result);
        await Watch(View.Rounds.Timeline, canSkip: false);
    }

    /// <returns>Whether the player wants to fight the round again.</returns>
    async Task<bool> DecideOnScore()
    {
        // A null answer means that the score is given up.
        var decision = new TaskCompletionSource<BattleEndBattleResultDataEntity?>();
        SoloRaidButtons buttons = View.SoloRaidButtons;
        buttons.Show();
        On(buttons.OnClickRetry, Retry, MenuSe.Open);
        On(buttons.OnClickConfirm, Confirm, MenuSe.Open);
        On(buttons.OnClickRankingRewards, OpenRankingRewardPopup, MenuSe.Open);
        On(buttons.OnClickDetail, ShowDetailSoloRaidPopup, MenuSe.Open);
        BattleEndBattleResultDataEntity? confirmed = await decision.Task.WaitAsync(Gone);
        buttons.Object.SetActive(false);
        if (confirmed is null || confirmed.after_ranking.Length == 0)
            return confirmed is null;
        await RoundScore(confirmed);
        return await ResultEndView(retry: null);

        async Task Retry()
        {
            var warning = new SoloRaidScorePopupModel("", Result.stage_score, RoundHighScore);
            if (Result.stage_score <= RoundHighScore || await IsAccepted<ZORBattleMenuSoloRaidRetryPopupPresenter>(warning))
                decision.TrySetResult(null);
        }

        async Task Confirm()
        {
            if (!await AskToConfirm())
                return;
            var report = new BattleEndRequestEntity { battle_data = Ending.Statistics };
            // If the raid has ended, the server refuses the score, and there is nothing left to decide.
            var answer = await TryFetch(ApiName.BattleEnd, report);
            decision.TrySetResult(answer?.result.battle_result_data ?? new());
        }
    }

    async Task OpenRankingRewardPopup()
    {
        var ranking = new SoloRaidEventRankingData(Result.ranking_data ?? new(), Result.my_ranking ?? new());
        await Ask<PopupSoloRaidRankingRewardPresenter>(new PopupSoloRaidRankingRewardModel(ranking));
    }

    async Task<bool> AskToConfirm()
    {
        PreferenceStore store = PreferenceStore.Main!;
        if (store.GetText(MuteKey) is { Length: > 0 } muted && DateOf(muted) == DateOf(Result.reset_date))
            return true;
        var question = new SoloRaidScorePopupModel("今回獲得したスコアを確定しますか？", Result.stage_score, RoundHighScore);
        if (!await IsAccepted<ZORBattleMenuSoloRaidConfirmPopupPresenter>(question))
            return false;
        if (question.IsMuted)
        {
            store.Set(MuteKey, Result.reset_date);
            store.Save();
        }
        return true;

        static DateTime DateOf(string text) =>
            DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date) ? date : DateTime.MinValue;
    }

    /// <summary>Returns whether the player answers a question with yes. Only its buttons can close it.</summary>
    async Task<bool> IsAccepted<T>(SoloRaidScorePopupModel question)
        where T : PopupPresenterBase, new() =>
        (await ShowWhile<T>(question, pressed => Task.FromResult(pressed.BtnId < 0))).BtnId == DialogButton.Yes;
}
