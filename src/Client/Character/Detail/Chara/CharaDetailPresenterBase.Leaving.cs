namespace VEM.Character;

// The ways to other screens. Back from each of them leads to the same character on the same tab.
public abstract partial class CharaDetailPresenterBase<TPage>
{
    protected Task LeaveFor(Presenter screen, IPresenterElementsModel elements, bool isSimple = false) =>
        ChangeScene(new PresenterModel(screen, elements), CreateHeaderHistoryModel(), isSimple);

    /// <summary>Leaves for the stages of a patrol or a practice.</summary>
    protected Task GotoSearchQuest(int questId, SearchQuestType questType)
    {
        PlaySe(Se.Decide);
        return LeaveFor(
            Presenter.Quest,
            new QuestMainPresenterElementsModel
            {
                QuestType = QuestSubPresenterType.MainStageList,
                QuestCategory = QuestCategory.Search,
                QuestId = questId,
                QuestSearchType = (int)questType,
                RootQuestType = questType == SearchQuestType.Exp ? QuestType.Patrol : QuestType.Practice,
                BeforeSubPresenterType = (host as QuestRootModel)?.BeforeSubPresenterType ?? QuestSubPresenterType.None,
            }
        );
    }

    /// <summary>Leaves for the strengthening of what she wears there, and for the list of equipment where that is nothing.</summary>
    protected Task GotoEquipStrengthen(EquipPartType part)
    {
        EquipDataModel? piece = Unit.Worn(part);
        EquipSubPresenterType page = piece is null ? EquipSubPresenterType.EquipList : EquipSubPresenterType.EquipStrengthen;
        var smithy = new EquipPresenterElementsModel(
            page,
            EquipPartType: part,
            EquipData: piece,
            Chara: Unit,
            IsDirectStrengthen: piece is not null
        );
        return LeaveFor(Presenter.Equip, smithy, isSimple: true);
    }

    Task GotoGallery() =>
        LeaveFor(Presenter.PictureBook, new PictureBookPresenterElementsModel(PictureBookRootSubPresenterType.Profile, ShownId));
}
