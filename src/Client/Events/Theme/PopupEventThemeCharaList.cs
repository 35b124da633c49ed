namespace VEM.Events;

public sealed class PopupEventThemeCharaListView : PopupViewBase
{
    [FromTemplate]
    ThemeTagRowView themeTag = null!;

    [FromTemplate]
    ListView effectCharaList = null!;

    public override Task UpdateView(IModel model)
    {
        var theme = (PopupEventThemeCharaListModel)model;
        effectCharaList.Show(theme.SubListModel, fromTop: true);
        return Task.WhenAll(themeTag.Show(theme.ThemeDataList), base.UpdateView(model));
    }
}
