namespace VEM.Title;

// The steps of the tutorial: scenarios, the opening movie, battles, and the first draw from the gacha.
public sealed partial class TutorialCheckPresenter
{
    const int questId = 1;
    const int difficulty = 1;

    /// <summary>Plays a scenario, and then continues with <paramref name="EndAction"/>.</summary>
    async Task PlayADV(string file, string label, int advId, Func<Task> EndAction)
    {
        await new ScenarioPlayback(this).Play(new FirstScenarioData(advId, file, label));
        await ShowLoading(isSimple: false);
        FadeManager.Instance.FadeIn();
        await EndAction();
    }

    async Task OpeningMoive()
    {
        ScreenMusic.Stop();
        using (var movie = new OpeningMoviePresenter())
        {
            if (await movie.Initialize(view.MovieRoot))
            {
                await HideLoading();
                await movie.MovieStart().WaitAsync(Gone);
            }
            await ShowLoading(isSimple: false);
        }
        await PopupController.HideAll();
        await Advance();
    }

    /// <summary>Starts one of the tutorial's battles.</summary>
    async Task StartBattle(int number, int waveCount, int boost)
    {
        PlaySe(Se.Decide);
        await Clock.Delay(500, Gone);
        BattleData battle = Tutorial.GetBattleData(number);
        var request = new BattleStartRequestEntity
        {
            quest_id = questId,
            stage_id = battle.StageId,
            team_id = battle.TeamId,
            wave_count = waveCount,
            boost_setting = boost,
        };
        BattlePresenterElementsModel begun = await new BattleStarter(this).Begin(request, isPractice: true);
        BattlePresenterElementsModel elements = begun with
        {
            Difficulty = difficulty,
            QuestCategory = QuestCategory.Main,
            SubPresenterType = QuestSubPresenterType.MainStageList,
            BeforeSubPresenterType = QuestSubPresenterType.None,
        };
        await ChangeScene(Presenter.Battle, elements);
    }

    /// <summary>Opens the screen where the player forms a team for one of the tutorial's battles. That screen starts the battle.</summary>
    Task PrepareBattle(int number) =>
        ChangeScene(
            Presenter.Quest,
            new QuestMainPresenterElementsModel
            {
                QuestType = QuestSubPresenterType.TeamTop,
                SelectDifficultyType = difficulty,
                QuestId = questId,
                StageId = Tutorial.GetBattleData(number).StageId,
                QuestCategory = QuestCategory.Main,
            }
        );

    /// <summary>
    /// Opens the first draw from the gacha, or its result if the player has already drawn but not accepted the characters.
    /// </summary>
    async Task Gacha()
    {
        var drawn = await Fetch<GachaExecutionRepository>(ApiName.TutorialGachaGet);
        bool isWaiting = drawn.result.emission_list.Length > 0;
        await ChangeScene(Presenter.Gacha, isWaiting ? new TutorialGachaResultElementsModel(drawn) : null);
    }
}
