namespace VEM.Profile;

[FromTemplate]
public sealed class FriendTopView : SubViewBase, IView
{
    static readonly string[] emptyTextList = ["フォローしていません", "フォロワーはいません", "対象のユーザーが存在しません"];

    readonly TabModel tabs = TabModel.Of(["フォロー", "フォロワー", "おすすめ"], (int)FriendListTabType.Follow);

    TabView tabView = null!;
    ListView listView = null!;
    SceneObject NumRoot = null!;
    VEMTextLabel FollowTitle = null!;
    VEMTextLabel FollowNum = null!;
    SceneObject SeachRoot = null!;
    ButtonWrapper SeachBtn = null!;
    ButtonWrapper UpdateBtn = null!;
    VEMTextLabel emptyText = null!;

    public Observable<FriendListTabType> OnClickTab => tabView.OnClick.Select(id => (FriendListTabType)id);
    public Observable<CustomEventData> OnClickList => listView.OnClick;
    public Observable<Unit> OnClickSeach => SeachBtn.OnClick;
    public Observable<Unit> OnClickUpdate => UpdateBtn.OnClick;

    public override void Initialize()
    {
        listView.Initialize(ListModel.OfClickable([]));
    }

    public void UpdateList(FriendSubListModel list, bool fromTop)
    {
        FriendListTabType tab = list.TabType;
        tabs.SetSelectedTabValue((int)tab);
        tabView.Show(tabs);
        NumRoot.SetActive(tab != FriendListTabType.Recomend);
        SeachRoot.SetActive(tab == FriendListTabType.Recomend);
        bool isFollow = tab == FriendListTabType.Follow;
        FollowTitle.SetText(isFollow ? "フォロー数" : "フォロワー数");
        FollowNum.SetText(isFollow ? $"{list.FollowCount}/{list.MaxFollowCount}" : $"{list.FollowerCount}/{list.MaxFollowerCount}");
        emptyText.SetTextWithPlate(list.Players.Count == 0 ? emptyTextList[(int)tab] : null);
        listView.UpdateView(
            ListModel.OfClickable(list.Players.Select((player, place) => new FriendSubListItemModel(place, player))),
            fromTop
        );
    }
}
