using static VEM.Quest.QuestSubPresenterType;

namespace VEM.Quest;

/// <summary>
/// Fills the quest scene's model from the parameters with which the scene was opened, before its first sub-screen is shown.
/// </summary>
public sealed class QuestHandOver(QuestRootModel model)
{
    /// <returns>The background of the sub-screen.</returns>
    public QuestScenery Apply(QuestPresenterElementsModel? way)
    {
        if (way is null || way.Destination == Top)
            return QuestScenery.Usual;
        model.SetSubPresenterType(way.Destination == Detail ? Detail + way.TabId : way.Destination);
        model.ChallengeCostType = way.CostType;
        return way switch
        {
            QuestEventListPresenterElementsModel list => ToEventList(list),
            QuestEventPresenterElementsModel played => ToEvent(played),
            QuestMainPresenterElementsModel main => main.QuestType switch
            {
                SearchQuestTopList or SearchQuestTypeList or SearchQuestStageList => ToSearch(main),
                FinisGate => ToTowerGate(),
                Finis => ToTower(main),
                _ when main.IsForTeam => ToTeam(main),
                _ => ToStages(main),
            },
            _ => QuestScenery.Usual,
        };
    }

    QuestScenery ToStages(QuestMainPresenterElementsModel way)
    {
        TakeQuest(way);
        (model.QuestCategory, model.StageCondition) = (way.QuestCategory, way.StageCondition);
        model.ChapterId = QuestRootModel.ChapterOf(way.StageId);
        return QuestScenery.Usual;
    }

    QuestScenery ToSearch(QuestMainPresenterElementsModel way)
    {
        TakeQuest(way);
        (model.QuestTopStartPopup, model.QuestSkipDataList) = (way.StartPopupType, way.ListItems);
        return QuestScenery.Of(way.BackGroundType);
    }

    QuestScenery ToTowerGate()
    {
        model.RootQuestType = QuestType.Finis;
        return QuestScenery.Tower;
    }

    QuestScenery ToTower(QuestMainPresenterElementsModel way)
    {
        TakeStage(way);
        (model.QuestCategory, model.StageCondition) = (way.QuestCategory, way.StageCondition);
        model.SelectSearchType = way.SelectDifficultyType;
        model.FinisTowerType = (eFinisGateType)way.SelectDifficultyType;
        model.EventDataModel = ExtraTowerOf(way);
        return ToTowerGate();
    }

    QuestScenery ToTeam(QuestMainPresenterElementsModel way)
    {
        ToStages(way);
        TakeTeam(way);
        model.FinisTowerType = (eFinisGateType)way.SelectDifficultyType;
        model.EventDataModel = way.EventDataModel;
        bool isTower =
            way.RootQuestType == QuestType.Finis
            || ((way.QuestType is SelectUnit or SelectSister) && way.EventDataModel?.EventType == QuestEventType.ExtraFinis);
        return isTower ? QuestScenery.Tower : QuestScenery.Of(way.BackGroundType);
    }

    QuestScenery ToEvent(QuestEventPresenterElementsModel way)
    {
        TakeStage(way);
        TakeRental(way);
        (model.RootQuestType, model.QuestCategory) = (QuestType.Event, way.QuestCategory);
        model.SelectSearchType = model.SelectDifficultyType = way.SelectDifficultyType;
        (model.SelectListType, model.SelectRentalCharaIndex) = (way.SelectListType, way.SelectRentalCharaIndex);
        model.EventDataModel = ExtraTowerOf(way) ?? way.EventDataModel;
        model.EventDataModel?.Resume(way);
        model.StageCondition = model.EventDataModel?.CurrentTab ?? 0;
        if (model.EventDataModel?.EventType == QuestEventType.ExtraFinis)
            model.FinisTowerType = eFinisGateType.Extra;
        // Set the team only for the lists and the detail pages: the sortie screen of an event determines the team itself.
        if (way.IsForTeam && way.QuestType != TeamTop)
            TakeTeam(way);
        return QuestScenery.Of(model.EventDataModel);
    }

    QuestScenery ToEventList(QuestEventListPresenterElementsModel way)
    {
        TakeStage(way);
        TakeRental(way);
        model.RootQuestType = way.RootQuestType;
        model.QuestCategory = way.QuestCategory;
        model.StageCondition = way.StageCondition;
        (model.SelectDifficultyType, model.SelectSearchType) = (way.SelectDifficultyType, way.QuestSearchType);
        return QuestScenery.Usual;
    }

    void TakeStage(QuestPresenterElementsModel way) =>
        (model.QuestId, model.StageId, model.BeforeSubPresenterType) = (way.QuestId, way.StageId, way.BeforeSubPresenterType);

    void TakeQuest(QuestMainPresenterElementsModel way)
    {
        TakeStage(way);
        (model.RootQuestType, model.IsChallengeQuest) = (way.RootQuestType, way.IsChalengeQuest);
        (model.SelectDifficultyType, model.SelectSearchType) = (way.SelectDifficultyType, way.QuestSearchType);
    }

    void TakeRental(QuestPresenterElementsModel way) =>
        (model.SisterRentalLimitCount, model.IsUnlimitedSisterRental) = (way.SisterRentalCount, way.IsUnlimitedSisterRental);

    void TakeTeam(QuestPresenterElementsModel way)
    {
        model.UseChara.Value = false;
        if (way.QuestType != SelectSister || way is QuestEventPresenterElementsModel)
            model.SetUnitIdValue(way.CharaId);
        model.SelectCharaUnitIds = way.IdList;
        model.SelectTeamUnitIds.Value = way.AssigndList;
        model.WasEmpty = way.WasEmpty;
        model.RentalUnitData = way.Borrowed;
        model.TeamId.Value = way.SelectTeamId;
        model.SelectSisterId = way.SelectSisterId;
        if (way.QuestType == TeamTop)
            return;
        model.SelectTeamSisterIds.Value = way.AssigndSisterList;
        TakeRental(way);
        if (way.QuestType is SelectSister or SisterDetail)
        {
            (model.SelectListType, model.SelectUnitType) = (eSelectListType.Sister, UnitType.Sister);
            model.SelectSisterIndex = way.SisterSelectIndex;
        }
        else if (way.QuestType == SelectUnit && model.SelectListType != eSelectListType.Rental)
        {
            model.SelectListType = eSelectListType.Main;
        }
    }

    /// <summary>Returns the data of the extra tower's event, which needs nothing but its type; null for other quests.</summary>
    static EventDataModel? ExtraTowerOf(QuestPresenterElementsModel way) =>
        way.QuestCategory == QuestCategory.FinisEvent ? new EventDataModel { EventType = QuestEventType.ExtraFinis } : null;
}
