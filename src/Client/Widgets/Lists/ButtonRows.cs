namespace VEM.Widgets;

public static class ButtonRows
{
    /// <summary>The touches of one part in a list of <see cref="ButtonRowView{TModel}"/>s: the model of the touched row.</summary>
    public static Observable<TModel> OnClickRow<TModel>(this ListView list, RowPart part)
        where TModel : class, IListItemModel =>
        list.OnClick.Where(touch => touch.Type == (int)part).Select(touch => (TModel)((CustomEventListContentData)touch).ListItem);
}
