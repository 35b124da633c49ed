namespace VEM.Quest;

// The daily skip, which skips a stage of every quest in one go: its settings, the sisters who help with it, the confirmation and the
// result.
public sealed partial class SearchQuestTopListPresenter
{
    const int PatrolCategory = 2;
    const int PracticeCategory = 7;

    /// <summary>
    /// Shows the settings until the player closes them or the skip runs. After a choice of sisters or a cancelled confirmation they open
    /// again, with fresh data and the same choice.
    /// </summary>
    async Task AttendDailySkip(DailySkipCheckListItemModel[] chosen)
    {
        while (true)
        {
            var setting = new PopupDailySkipSettingModel(await FetchDailySkip(), chosen);
            int answer = (await Ask<PopupDailySkipSettingPresenter>(setting)).BtnId;
            chosen = setting.GetSkipDataList();
            if (answer == PopupDailySkipSettingModel.SistersButton)
                await SelectSisters(setting.Data, chosen);
            else if (answer != DialogButton.Yes)
                return;
            else if (await ConfirmSkip(chosen))
                break;
        }
        await Skip(chosen);
    }

    async Task<bool> ConfirmSkip(DailySkipCheckListItemModel[] chosen)
    {
        // Look up the stamina in the list of quests: the data of the daily skip doesn't contain it.
        int stamina = Scene
            .SearchQuestRepository!.result.contents_list.SelectMany(kind => kind.quest_list)
            .SelectMany(quest => quest.stage_list)
            .Join(chosen, stage => stage.stage_id, row => row.StageId, (stage, row) => stage.cost_stamina * row.Count)
            .Sum();
        return (await Ask<PopupDailySkipCheckPresenter>(new PopupDailySkipCheckModel(chosen, stamina))).BtnId == DialogButton.Yes;
    }

    /// <summary>Continues the daily skip when the player returns from a sister's details or from the exchange.</summary>
    async Task ResumeDailySkip()
    {
        DailySkipCheckListItemModel[] chosen = [.. Scene.QuestSkipDataList?.Cast<DailySkipCheckListItemModel>() ?? []];
        (Scene.QuestTopStartPopup, Scene.QuestSkipDataList) = (QuestTopStartPopupType.None, null);
        await SelectSisters(await FetchDailySkip(), chosen);
        await AttendDailySkip(chosen);
    }

    async Task<QuestDailySkipDataEntity> FetchDailySkip()
    {
        var request = new QuestDailySkipDataRequest { quest_category = IsPatrol ? PatrolCategory : PracticeCategory };
        return (await Fetch(ApiName.DailySkipData, request)).result;
    }

    /// <summary>
    /// Lets the player choose sisters, and saves the choice. If the player goes on to a sister's details or to the exchange, the running
    /// action ends.
    /// </summary>
    async Task SelectSisters(QuestDailySkipDataEntity data, DailySkipCheckListItemModel[] chosen)
    {
        var popup = new PopupDailySkipSisterSelectModel(data.sister_unit_list);
        await Ask<PopupDailySkipSisterSelectPresenter>(popup);
        var request = new DailySkipSisterSaveRequest
        {
            sister_unit_id_list = [.. popup.ApplySisterList.Select(each => each.sister_unit_id)],
        };
        await Fetch(ApiName.DailySkipSisterSave, request);
        if (popup.Visited is { } visited)
        {
            await (
                visited.BtnType == DailySkipSisterSelectBtnType.Shop
                    ? GotoSisterShop(data.shop_id, chosen)
                    : GotoSisterEnhance(visited.Sister.sister_unit_id, chosen)
            );
            Abandon();
        }
    }

    Task GotoSisterShop(int shopId, DailySkipCheckListItemModel[] chosen) =>
        ChangeScene(
            new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Exchange, shopId)),
            new HistoryModel(Presenter.Quest, WayBack() with { StartPopupType = QuestTopStartPopupType.SisterSelect, ListItems = chosen })
        );

    async Task GotoSisterEnhance(int sisterId, DailySkipCheckListItemModel[] chosen)
    {
        await FadeOut();
        (Scene.QuestTopStartPopup, Scene.QuestSkipDataList) = (QuestTopStartPopupType.SisterSelect, chosen);
        Scene.SelectUnitType = UnitType.Sister;
        Scene.SelectCharaUnitIds = [sisterId];
        Scene.SelectCharaSisterIds = [];
        Scene.SetUnitIdValue(sisterId);
        Scene.BeforeSubPresenterType = QuestSubPresenterType.SearchQuestTopList;
        Scene.SetSubPresenterType(QuestSubPresenterType.SisterDetail);
    }

    async Task Skip(DailySkipCheckListItemModel[] chosen)
    {
        var request = new QuestDailySkipExecRequest
        {
            exec_list = [.. chosen.Select(row => new DailySkipExecRequestEntity { stage_id = row.StageId, exec_count = row.Count })],
        };
        await new StageSkip(this).Show((await Fetch(ApiName.DailySkipExec, request)).result);
        ShowPlates(await FetchList());
    }
}
