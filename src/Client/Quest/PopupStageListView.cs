namespace VEM.Quest;

/// <summary>A list of <see cref="CommonListIconView"/>s: a stage's enemies or rewards, or a shelf of the warehouse.</summary>
[FromTemplate]
public sealed class PopupStageListView : Component
{
    bool isInitializeList;

    ListView m_ListView = null!;

    /// <summary>Shown in place of an empty list.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? m_NoItem;

    public ListView List => m_ListView;

    /// <summary>A touch carries its row's id.</summary>
    public Observable<CustomEventData> OnClickList => m_ListView.OnClick;

    /// <param name="fromTop">Whether the list goes to its beginning.</param>
    public void UpdateList(IListModel model, bool fromTop = true)
    {
        m_NoItem?.SetActive(model.ListItems.Count == 0);
        if (isInitializeList)
            m_ListView.UpdateView(model, isReset: fromTop);
        else
            m_ListView.Initialize(model);
        isInitializeList = true;
    }
}
