namespace VEM.Story;

// Plays an episode, which is a scenario or a battle, then shows the rewards and offers the next episode.
public abstract partial class StoryListPresenterBase<TModel, TView>
{
    Task SelectScenario(StoryDetailModel episode) =>
        !episode.IsUnlock ? OpenLockedEpisode(episode)
        : episode.IsBattle ? OpenBattleConfPopup(episode)
        : OpenADVCheck(episode, new PopupPlayAdvCheckModel(episode, PopupPlayAdvCheckType.Nomal));

    async Task OpenADVCheck(StoryDetailModel episode, PopupPlayAdvCheckModel question)
    {
        var answer = (PopupPlayAdvCheckModelButtons)(await Ask<PopupPlayAdvCheckPresenter>(question)).BtnId;
        if (answer is PopupPlayAdvCheckModelButtons.InValidVoice or PopupPlayAdvCheckModelButtons.ValidVoice)
            await StartADV(episode, loadVoice: answer == PopupPlayAdvCheckModelButtons.ValidVoice);
    }

    async Task StartADV(StoryDetailModel episode, bool loadVoice)
    {
        PlayStoryEntity played = await FetchPlay(episode.AdvId);
        ShowLibrary(isShown: false);
        ScenarioEnd end = await new ScenarioPlayback(this).Play(episode.Scenario, loadVoice);
        ShowLibrary(isShown: true);
        if (end.IsReported)
            UpdateEpisodes(played.scenario_list);
        await Task.WhenAll(ScreenMusic.Play(StoryRootPresenter.Music), OpenScene());
        if (end.IsReported)
            await PlayEndAdv(played);
    }

    void ShowLibrary(bool isShown)
    {
        view.Object.SetActive(isShown);
        Guide.SetActive(isShown);
    }

    async Task<PlayStoryEntity> FetchPlay(int advId) =>
        (await Fetch(ApiName.PlayStory, new PlayStoryRequestEntity { adv_id = advId })).result;

    /// <summary>
    /// Shows what the episode has unlocked, then its reward, and offers the next episode. If the player follows the link to something
    /// unlocked, the rest is left out.
    /// </summary>
    async Task PlayEndAdv(PlayStoryEntity played)
    {
        if (await new UnlockNotice(this).AskLink(played.unlock_list, nowhere: Presenter.Story) is { } link)
        {
            if (link.Presenter != Presenter.Story)
                await ChangeScene(link, CreateHeaderHistoryModel(), isSimple: link.Presenter is not (Presenter.Home or Presenter.Gacha));
            return;
        }
        if (played.reward_list is [var reward, ..])
            await Ask<PopupStoryReciveRewardPresenter>(new PopupStoryReciveRewardModel(reward));
        if (played.continuous_play_scenario_list is [var next, ..])
            await CheckNextScenario(next, played);
    }

    protected virtual Task CheckNextScenario(StoryContinuousScenarioEntity next, PlayStoryEntity played)
    {
        if (model.Selected!.Episode(next.adv_id) is not { } episode)
            return Task.CompletedTask;
        if (next.is_battle.IsSet())
            return OpenBattleConfPopup(episode);
        return OpenADVCheck(episode, new(StoryDetailModel.Offered(next, episode.UnitIconPath), PopupPlayAdvCheckType.Continue));
    }

    async Task OpenBattleConfPopup(StoryDetailModel episode)
    {
        if ((await Ask<PopupBattleStoryConfPresenter>(new PopupBattleStoryConfModel(episode))).BtnId == DialogButton.Yes)
            await GotoBattle(episode);
    }

    async Task GotoBattle(StoryDetailModel episode)
    {
        var stage = await Fetch(ApiName.StoryGetStageId, new StoryGetStageRequest { adv_id = episode.AdvId });
        BattlePresenterElementsModel begun = await new BattleStarter(this).Begin(
            new() { stage_id = stage.result.stage_id },
            isPractice: false
        );
        BattlePresenterElementsModel battle = begun with
        {
            Story = Library.WayBack(Mode, model.Selected!.StoryId, episode.AdvId),
            ScenarioName = episode.ScenarioName,
            BeforeSubPresenterType = QuestSubPresenterType.Top,
        };
        await Task.WhenAll(FadeOut(), FooterController.Hide());
        await LeaveFor(Presenter.Battle, battle, comesBack: false);
    }
}
