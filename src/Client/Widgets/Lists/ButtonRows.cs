namespace VEM.Widgets;

public static class ButtonRows
{
    /// <summary>What a list of <see cref="ButtonRowView{TModel}"/>s tells of one of their parts: the model of the row that was touched.</summary>
    public static Observable<TModel> OnClickRow<TModel>(this ListView list, RowPart part)
        where TModel : class, IListItemModel =>
        list.OnClick.Where(touch => touch.Type == (int)part).Select(touch => (TModel)((CustomEventListContentData)touch).ListItem);
}
