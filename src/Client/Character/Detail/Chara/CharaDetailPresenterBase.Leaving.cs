namespace VEM.Character;

// The links to other screens. Returning from any of them shows the same character on the same tab.
public abstract partial class CharaDetailPresenterBase<TPage>
{
    /// <summary>Opens the stages of a patrol or a practice.</summary>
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
            },
            isSimple: false
        );
    }

    /// <summary>
    /// Opens the screen that strengthens the equipment on this part of the character's body. If she wears none there, the list of equipment
    /// opens.
    /// </summary>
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
        return LeaveFor(Presenter.Equip, smithy);
    }

    Task GotoGallery() =>
        LeaveFor(
            Presenter.PictureBook,
            new PictureBookPresenterElementsModel(PictureBookRootSubPresenterType.Profile, ShownId),
            isSimple: false
        );
}
