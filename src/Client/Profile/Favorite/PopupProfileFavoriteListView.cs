namespace VEM.Profile;

[FromTemplate]
public sealed class PopupProfileFavoriteListView : PopupViewBase
{
    TabView tabView = null!;
    TabView listTabView = null!;
    ListView listView = null!;
    CommonIconView previewIconView = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel nickNameText = null!;

    public Observable<int> OnClickFavoriteTab => tabView.OnClick;
    public Observable<int> OnClickListTab => listTabView.OnClick;
    public Observable<int> OnClickList => listView.OnClick.Select(touch => touch.Id);
    public Observable<int> OnHoldList => listView.OnHold_S.Select(touch => touch.Id);

    public void InitializeList() => listView.Initialize(new ListModel(CustomeEventType.Click, CustomeEventType.Hold_S));

    public Task Show(PopupProfileFavoriteListModel model, bool fromTop)
    {
        tabView.Show(model.FavoriteTabs);
        listTabView.Show(model.ListTabs);
        listView.UpdateView(ListModel.OfClickable(model.Rows), fromTop);
        nameText.SetText(model.Unit.Name);
        nickNameText.SetText(model.Unit.NickName);
        return previewIconView.UpdatePlayer(new ProfilePreviewIconModel(model.Unit, model.Frame));
    }
}
