namespace VEM.Battle;

/// <summary>The steps of a result screen. Each subclass defines their order.</summary>
abstract class ZORBattleResultBase(BattleEnding ending, ResultView view) : BattleAftermath(ending)
{
    const int TopRank = 5;

    /// <summary>The stage rank that stands for three stars in a tower. The ranks of towers are the number of stars plus 100.</summary>
    const int ThreeStars = 103;
    const int WinnerCueMilliseconds = 800;
    const int RankCueMilliseconds = 2500;
    const int ProudLine = 37;
    const int TriumphantLine = 38;

    /// <summary>Whether the player has skipped to the end of the last timeline.</summary>
    bool isSkipped;

    protected ResultView View => view;
    protected BattleEndBattleResultDataEntity Result => Ending.Result;

    /// <returns>Whether the player wants to fight again.</returns>
    public Task<bool> Play()
    {
        On(view.Score.OnClickDetail, ShowDetail, MenuSe.Open);
        On(
            view.OnClickReward,
            reward => reward.Type is RewardType.Chara or RewardType.Sister ? Task.CompletedTask : OpenRewardDetail(reward),
            Se.Select
        );
        return Sequence();
    }

    protected abstract Task<bool> Sequence();

    /// <summary>Shows the team and starts the music.</summary>
    /// <param name="rank">The rank of the stage. A better one has more festive music.</param>
    protected async Task EnterWinners(int rank, bool showsGrowth = true)
    {
        await view.Winner.Show(Ending.Winners(), showsGrowth ? Result.unit_data : []);
        StopIfOver();
        var intro = rank switch
        {
            TopRank => SoundData.Bgm.BGM_B002_RankG_intro,
            TopRank - 1 => SoundData.Bgm.BGM_B002_RankS_intro,
            _ => SoundData.Bgm.BGM_B002_RankB_intro,
        };
        SoundManager.Instance.PlayBgm((int)intro, (int)SoundData.Bgm.BGM_B002_loop, SoundManager.Instance.CurrentBgmChannel, fade: 0);
        PlayCue(WinnerCueMilliseconds, MenuSe.Winner);
    }

    /// <summary>Shows the winners with their banner until the player taps.</summary>
    protected async Task Winner(bool canSkip = true)
    {
        await EnterWinners(Result.stage_rank);
        await Watch(view.Winner.Timeline, canSkip);
        await Tap();
    }

    /// <summary>Shows one of the winners close up, and plays her line.</summary>
    protected void SetZoomChaeacter()
    {
        (int Lane, BattleStartUnitListEntity Unit)[] winners = Ending.Winners();
        int chosen = Chance.Random.Next(winners.Length);
        var (lane, unit) = winners[chosen];
        view.Winner.CloseUp(chosen);
        if (Ending.IsDamageChallenge && Result.is_highest_total_damage == 1)
            SoundManager.Instance.PlayVoice(unit.unit_voice_id, $"vo_z{unit.unit_voice_id}_0039", lane);
        else
            SoundManager.Instance.PlayVoice(
                Result.stage_rank is TopRank or ThreeStars ? TriumphantLine : ProudLine,
                unit.unit_voice_id,
                lane
            );
    }

    protected async Task Score(bool canSkip = true)
    {
        SetZoomChaeacter();
        view.Score.Show(Ending);
        if (Result.stage_rank is > 0 and <= TopRank)
            PlayCue(RankCueMilliseconds, Result.stage_rank < TopRank ? MenuSe.Rank : MenuSe.TopRank);
        await Watch(view.Score.Timeline, canSkip);
    }

    /// <summary>Shows the rewards one by one until the player taps. New characters make their entrance afterwards.</summary>
    protected async Task RewardGet()
    {
        view.Score.HideRank();
        await view.ShowRewards(Result.get_reward_list);
        StopIfOver();
        await Tap();
        view.HideRewards();
        StageSkip.TellOfBox(Result.have_count_over);
        await PlayEntrances(Result.get_reward_list.first_only.Concat(Result.get_reward_list.drop).Select(RewardDetail.Of));
    }

    /// <summary>Shows the player's new rank, if the battle has raised it.</summary>
    protected async Task RankUp()
    {
        if (Ending.IsRankUp)
            await view.RankUp.Play(Result.user_data.before.rank, Result.user_data.after.rank);
        StopIfOver();
    }

    /// <summary>Plays a timeline to its end. If <paramref name="canSkip"/> is set, a tap skips to the end.</summary>
    protected async Task Watch(TimelinePlayer timeline, bool canSkip)
    {
        using IDisposable? skipping = canSkip ? view.OfferSkip(Skip) : null;
        await timeline.PlayToEnd().WaitAsync(Gone);

        void Skip()
        {
            isSkipped = true;
            timeline.Time = timeline.Duration;
            foreach (ZORBattleResultGauge gauge in timeline.Object.GetAllInChildren<ZORBattleResultGauge>(activeOnly: true))
                gauge.Finish();
        }
    }

    /// <summary>Plays a sound after a delay, or as soon as the player skips the timeline. Call it when the timeline starts.</summary>
    void PlayCue(int milliseconds, string sound)
    {
        isSkipped = false;
        double due = Clock.Now + milliseconds / 1000.0;
        Wait().Forget();

        async Task Wait()
        {
            await Clock.Until(() => isSkipped || Clock.Now >= due, Gone);
            PlaySe(sound);
        }
    }

    /// <inheritdoc cref="BattleAftermath.ResultEndView"/>
    protected Task<bool> ResultEndView(RetryCost? retry)
    {
        view.Score.ShowEndRank();
        return ResultEndView(view.End, retry);
    }

    protected async Task Tap()
    {
        await view.WaitForTap(Gone);
        PlaySe(MenuSe.Next);
    }

    protected void Later(int milliseconds, Action act)
    {
        Wait().Forget();

        async Task Wait()
        {
            await Clock.Delay(milliseconds, Gone);
            act();
        }
    }

    /// <summary>Opens the details of the score. If the score consists of rounds, it is compared with the best score.</summary>
    protected Task ShowDetail() =>
        Result.wave_score_list.Length > 0
            ? ShowDetailSoloRaidPopup()
            : Ask<PopupBattleResultDetailPresenter>(new PopupBattleResultDetailModel(Result.score_detail, Result.stage_score));

    protected Task ShowDetailSoloRaidPopup() =>
        Ask<PopupBattleResultDetailSoloRaidComparePresenter>(
            new PopupBattleResultDetailModel(Result.high_score_detail, Result.stage_score, Result.score_detail)
        );
}
