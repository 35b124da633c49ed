namespace VEM.Widgets;

public static class ButtonRows
{
    /// <summary>
    /// Returns the touches of one part of the rows in a list of <see cref="ButtonRowView{TModel}"/>s. Each event is the model of the
    /// touched row.
    /// </summary>
    public static Observable<TModel> OnClickRow<TModel>(this ListView list, RowPart part)
        where TModel : class, IListItemModel =>
        list.OnClick.Where(touch => touch.Type == (int)part).Select(touch => (TModel)((CustomEventListContentData)touch).ListItem);
}
