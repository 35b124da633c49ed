namespace VEM.Quest;

/// <summary>The view for the main quest's stages, and for the lists of patrols and practices.</summary>
[FromTemplate]
public sealed class QuestListView : SubViewBase
{
    public const string Template = "Assets/Prefabs/View/Quest/QuestListView.prefab";

    /// <summary>The horizontal position of a locked tab's lock icon, beside the tab's name.</summary>
    const float LockMarkX = 56;

    ListView list = null!;
    TabView tab = null!;
    ArrowButtonView arrows = null!;
    QuestChapterView chapterView = null!;
    QuestCountPanelView countPanel = null!;
    CaptionTicker campaigns = null!;

    // The next three arrays have two objects each: the first for the main quest, the second for patrols and practices.

    SceneObject[] grounds = [];
    SceneObject[] tabPlaces = [];
    SceneObject[] listPlaces = [];

    /// <summary>
    /// The picture above the list in patrols and practices, for the kind or the quest whose rows are listed. While it is shown, the list is
    /// in <see cref="belowHead"/>.
    /// </summary>
    SpriteView headPlate = null!;

    SceneObject belowHead = null!;

    /// <summary>The glow of the hard difficulty.</summary>
    SceneObject hardMood = null!;

    ListView.eItemType? rowKind;

    public ListView List => list;
    public QuestChapterView Chapter => chapterView;
    public QuestCountPanelView CountPanel => countPanel;

    /// <summary>Raised when a tab is tapped, even a locked one: the screen then says why it is locked.</summary>
    public Observable<int> OnClickTab => tab.OnClick;

    /// <summary>Raised by an arrow or a swipe: with 1 for the next page, with -1 for the previous one.</summary>
    public Observable<int> OnTurn => arrows.OnClick.Merge(chapterView.OnSwipe);

    public override void Initialize() => arrows.Initialize();

    /// <summary>Arranges the view for the main quest, or for patrols and practices.</summary>
    public void UseBg(QuestCategory category)
    {
        int arrangement = category == QuestCategory.Main ? 0 : 1;
        foreach ((int index, SceneObject ground) in grounds.Index())
            ground.SetActive(index == arrangement);
        tab.Object.SetParent(tabPlaces[arrangement]);
        list.Object.SetParent(listPlaces[arrangement]);
        countPanel.Hide();
    }

    /// <summary>Arranges the view for patrols and practices, which show no tabs.</summary>
    /// <param name="plate">The path of the picture above the rows; null for none.</param>
    public void ArrangeForSearch(string? plate)
    {
        UseBg(QuestCategory.Search);
        tab.Object.SetActive(false);
        campaigns.Show([]);
        headPlate.UpdateToBlank();
        if (plate is null)
            return;
        headPlate.UpdateRender(plate).Forget();
        list.Object.SetParent(belowHead);
    }

    /// <summary>Draws the tabs and the arrows.</summary>
    public void UpdateControls(QuestListModel model)
    {
        arrows.SetActiveArrow(model.UseDirectionButtons);
        tab.Object.SetActive(model.UseTabButtons);
        tab.Show(model.Tab);
        foreach (ITabItemModel each in model.Tab.GetTabsValue())
        {
            tab.LockTouchEnable(each.Id, true);
            tab.UpdateItemIsLocked(each.Id, each.IsLocked, LockMarkX);
        }
        hardMood.SetActive(model.Tab.GetSelectedTabValue() == QuestListModel.Hard);
    }

    /// <summary>Shows a list, whose rows slide in.</summary>
    /// <param name="number">The row to scroll to, counted from 1 at the end of the list.</param>
    public void InitializeList(QuestSubListModel rows, ListView.eItemType kind, int number)
    {
        if (kind == rowKind)
            list.UpdateView(rows);
        else
            list.Initialize(rows, kind, isReset: false);
        rowKind = kind;
        list.SetCenterItem(number, rows.ListItems.Count);
        foreach ((int place, QuestListItemView row) in list.GetItemViews().OfType<QuestListItemView>().Index())
            row.Enter(place);
    }

    /// <summary>Shows the names of the running campaigns that apply to a quest and its difficulty.</summary>
    public void SetCampaignText(IEnumerable<QuestCampaignEntity> running, int questId, int difficulty)
    {
        int classType = difficulty == QuestListModel.Hard ? difficulty : QuestListModel.Normal;
        campaigns.Show([
            .. running
                .Where(each => each.class_type <= 0 || each.class_type == classType)
                .Where(each => each.target_quest_id_list.Length == 0 || each.target_quest_id_list.Contains(questId))
                .DistinctBy(each => each.detail)
                .Select(each => each.name),
        ]);
    }
}
