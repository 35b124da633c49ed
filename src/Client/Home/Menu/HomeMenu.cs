using VEM.Rules.Battle;

namespace VEM.Home;

// The menu and where it leads.
public sealed partial class HomePresenter
{
    /// <param name="immediately">Without its motion, for a screen that is still covered.</param>
    Task OpenHomeMenuPopup(bool immediately)
    {
        int[] ids = [.. Enum.GetValues<PopupHomeMenuModelButtons>().Cast<int>()];
        var menu = new PopupMenuModel(PopupLayer.First, ids, [Se.Cancel, Se.Cancel], autoHide: false);
        return Attend<PopupHomeMenuPresenter>(menu, pressed => OnClickHomeMenu((PopupHomeMenuModelButtons)pressed.BtnId), immediately);
    }

    /// <returns>Whether the menu stays open.</returns>
    async Task<bool> OnClickHomeMenu(PopupHomeMenuModelButtons button)
    {
        PlaySe(Se.Select);
        if (button == PopupHomeMenuModelButtons.SerialCode)
            return await OpenSerialcodePopup();
        if (OpenEntry(button) is not { } entry)
            return false;
        await entry;
        return true;
    }

    /// <returns>None for whatever closes the menu.</returns>
    Task? OpenEntry(PopupHomeMenuModelButtons button) =>
        button switch
        {
            PopupHomeMenuModelButtons.Profile => MenuChangeScene(Presenter.Profile),
            PopupHomeMenuModelButtons.Favorite => OpenFavoritePopup(),
            PopupHomeMenuModelButtons.Item => MenuChangeScene(Presenter.Warehouse),
            PopupHomeMenuModelButtons.Friend => MenuChangeScene(Presenter.Friend),
            PopupHomeMenuModelButtons.Picturebook => MenuChangeScene(Presenter.PictureBook),
            PopupHomeMenuModelButtons.Datalink => OpenDataLinkAttentionPopup(),
            PopupHomeMenuModelButtons.Music => OpenJukeboxPopup(),
            PopupHomeMenuModelButtons.Help => HelpPopup(),
            PopupHomeMenuModelButtons.Setting => OpenSettingsPopup(),
            PopupHomeMenuModelButtons.Support => GameManager.Instance.KavSDKManager.OpenInquiry(),
            PopupHomeMenuModelButtons.Title => GotoTitle(),
            PopupHomeMenuModelButtons.Agreement => Ask<PopupConsentPresenter>(PopupConsentModel.ToReadAgain()),
            PopupHomeMenuModelButtons.Trophy => MenuChangeScene(Presenter.Trophy),
            _ => null,
        };

    async Task HelpPopup()
    {
        const int rehearse = 1;
        var help = new PopupHelpModel(PopupLayer.First, [DialogButton.Close, rehearse], [Se.Cancel, Se.Decide], autoHide: true);
        if ((await Ask<PopupHelpPresenter>(help)).BtnId == rehearse)
            await Rehearse();
    }

    /// <summary>Lets the player take one of the tutorial's lessons once more.</summary>
    async Task Rehearse()
    {
        var choice = new PopupDialogModel(
            PopupLayer.First,
            ["アタックと\nEXスキル", "チャージ", "ランブルと\nユニゾン"],
            "バトルのけいこ",
            "どれをおさらいする？",
            [0, 1, 2, 3],
            autoHide: true,
            [Se.Cancel, Se.Decide, Se.Decide, Se.Decide]
        );
        int lesson = (await Ask<ZORBattleMenuScenarioPopupPresenter>(choice)).BtnId;
        if (lesson < 1)
            return;
        BattleData battle = GameManager.Instance.TutorialManager.GetBattleData(lesson);
        var order = new BattleStartRequestEntity
        {
            stage_id = battle.StageId,
            team_id = battle.TeamId,
            cost_type = 1,
        };
        var answer = await Fetch(ApiName.MockBattleStart, order);
        var elements = new BattlePresenterElementsModel(answer.result)
        {
            StageID = battle.StageId,
            TeamID = battle.TeamId,
            QuestCategory = QuestCategory.Main,
            IsMockBattle = true,
            LessonReplay = (TutorialBattle)lesson,
        };
        await FadeOut();
        await ChangeScene(new PresenterModel(Presenter.Battle, elements), history: null);
    }

    /// <summary>Leaves for another screen, whose way back opens the menu again.</summary>
    Task MenuChangeScene(Presenter next)
    {
        var back = new HistoryModel(Presenter.Home, new HomePresenterElementsModel(HomeOpenPopupType.Menu, TabId: 0));
        return ChangeScene(new PresenterModel(next, null), back, isSimple: false);
    }
}
