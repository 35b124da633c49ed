namespace VEM.Main;

/// <summary>Finds the screen that a link of the server opens.</summary>
public static class SceneTransition
{
    /// <param name="nextPresenterType">The screen to return if the link has no target.</param>
    /// <param name="type">A <see cref="MoveType"/>.</param>
    public static PresenterModel GetSceneTransition(
        Presenter nextPresenterType,
        int type,
        int moveValue1,
        int moveValue2,
        int moveValue3,
        int moveValue4
    )
    {
        return (MoveType)type switch
        {
            MoveType.Quest => To(Presenter.Quest, Stage(QuestSubPresenterType.MainStageList, QuestCategory.Main, QuestType.Main)),
            MoveType.Fines => To(Presenter.Quest, Stage(QuestSubPresenterType.FinisGate, QuestCategory.Finis, QuestType.Finis)),
            MoveType.Patrol => To(
                Presenter.Quest,
                Family(QuestSubPresenterType.SearchQuestTopList, QuestCategory.Search, QuestType.Patrol, 1)
            ),
            MoveType.Practice => To(
                Presenter.Quest,
                Family(QuestSubPresenterType.SearchQuestTopList, QuestCategory.Search, QuestType.Practice, 1)
            ),
            MoveType.Camp => To(Presenter.Quest, Family(QuestSubPresenterType.Camp, QuestCategory.Camp, QuestType.Camp, 0)),
            MoveType.Event => To(Presenter.Quest, Event(moveValue1, moveValue2, (QuestEventType)moveValue3, moveValue4)),
            MoveType.QuestTop => To(Presenter.Quest),
            MoveType.Gacha => To(Presenter.Gacha, new GachaPresenterElementModel(moveValue1)),
            MoveType.Home => To(Presenter.Home),
            MoveType.Preaparation => To(Presenter.Preaparation),
            MoveType.Story => To(Presenter.Story),
            MoveType.Shop => To(Presenter.Shop),
            MoveType.Purchase => To(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase, moveValue1)),
            MoveType.Exchange => To(Presenter.Shop, new ShopPresenterElementModel(ShopType.Exchange, moveValue1)),
            MoveType.CharaList => To(Presenter.Chara),
            MoveType.Equip => To(Presenter.Equip),
            MoveType.Friend => To(Presenter.Friend),
            // Links count the tabs from 1, the screen from 0.
            MoveType.Mission => To(Presenter.Mission, new MissionPresenterElementModel(moveValue1 - 1)),
            // Banners pass the type as the third value, other links as the second.
            MoveType.SeasonPass => To(
                Presenter.SeasonPass,
                new SeasonPassPresenterElementsModel(moveValue1, (SeasonPassType)Math.Max(moveValue2, moveValue3))
            ),
            _ => To(nextPresenterType),
        };

        static PresenterModel To(Presenter screen, IPresenterElementsModel? elements = null) => new(screen, elements);

        QuestMainPresenterElementsModel Stage(QuestSubPresenterType part, QuestCategory category, QuestType family) =>
            new()
            {
                QuestType = part,
                SelectDifficultyType = Math.Max(1, moveValue3),
                QuestId = moveValue1,
                StageId = moveValue2,
                QuestCategory = category,
                StageCondition = 1,
                RootQuestType = family,
                BeforeSubPresenterType = (QuestSubPresenterType)moveValue4,
            };

        QuestMainPresenterElementsModel Family(QuestSubPresenterType part, QuestCategory category, QuestType family, int costType) =>
            new()
            {
                CostType = costType,
                QuestType = part,
                QuestCategory = category,
                QuestSearchType = moveValue1,
                StageCondition = moveValue2,
                RootQuestType = family,
                BeforeSubPresenterType = (QuestSubPresenterType)moveValue4,
            };
    }

    static IPresenterElementsModel Event(int questId, int stageId, QuestEventType kind, int before)
    {
        if (kind == QuestEventType.DamageChallenge || kind.WayInto(questId) is not { } way)
        {
            return new QuestEventListPresenterElementsModel
            {
                QuestType = QuestSubPresenterType.EventList,
                QuestId = questId,
                StageId = stageId,
                QuestCategory = QuestCategory.Event,
                StageCondition = 1,
                RootQuestType = QuestType.Event,
                BeforeSubPresenterType = (QuestSubPresenterType)before,
                BackGroundType = BackGroundType.Home,
            };
        }
        return way with
        {
            StageId = stageId,
            // A link opens a world raid as an ordinary event, although world raids have a category of their own.
            QuestCategory = kind == QuestEventType.WorldRaidEvent ? QuestCategory.Event : way.QuestCategory,
            BeforeSubPresenterType = (QuestSubPresenterType)before,
        };
    }
}
