namespace VEM.Widgets;

/// <summary>A list that shows a note if it is empty. It is used for enemies, rewards, rankings and items.</summary>
[FromTemplate]
public sealed class PopupStageListView : Component
{
    bool isInitializeList;

    ListView m_ListView = null!;

    /// <summary>The note that is shown if the list is empty.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? m_NoItem;

    public ListView List => m_ListView;

    /// <summary>Raised when a row is tapped, with the row's id.</summary>
    public Observable<CustomEventData> OnClickList => m_ListView.OnClick;

    /// <param name="fromTop">Whether the list scrolls to its beginning.</param>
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
