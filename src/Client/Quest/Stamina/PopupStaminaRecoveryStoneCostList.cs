namespace VEM.Quest;

/// <summary>A list of prices that rise with the number of purchases.</summary>
public sealed class PopupStaminaRecoveryStoneCostListModel(PopupLayer layer, bool autoHide)
    : PopupModel(layer, PopupButtons.Cross, autoHide)
{
    public ListModel ListModel { get; } = new(CustomeEventType.Click);

    /// <summary>The popup's texts. Where one is empty, the template's own text stays.</summary>
    public string TitleText { get; private set; } = "";
    public string BodyText { get; private set; } = "";
    public string ContentTitle { get; private set; } = "";
    public bool IsAttention { get; private set; }

    public void SetText(string title, string body, string contentTitle) =>
        (TitleText, BodyText, ContentTitle) = (title, body, contentTitle);

    public void SetIsAttention(bool value) => IsAttention = value;

    /// <summary>Makes one row for each price, with the range of purchases to which it applies.</summary>
    public void InjectData(IStaminaRecoveryStoneCostDataModel data)
    {
        var rows = new List<IListItemModel>();
        IGrouping<int, StaminaStoneCostDetailDataModel>[] groups = [.. data.DetailList.GroupBy(detail => detail.CostCount)];
        int start = 1;
        for (int i = 0; i < groups.Length; i++)
        {
            bool isLast = i == groups.Length - 1;
            int end = start + groups[i].Count() - 1;
            string count =
                isLast && data.RecoveryCountLimit == -1 ? $"{start}以降"
                : start == end ? $"{start}"
                : $"{start}～{end}";
            rows.Add(new PopupStaminaRecoveryStoneCostListItemModel($"{groups[i].Key}", count, !isLast));
            start = end + 1;
        }
        ListModel.SetListItems(rows);
    }
}

[FromTemplate]
public sealed class PopupStaminaRecoveryStoneCostListView : PopupViewBase
{
    ListView listView = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? titleText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? bodyText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? contentTitleText;

    SceneObject attentionText = null!;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var prices = (PopupStaminaRecoveryStoneCostListModel)model;
        listView.Initialize(prices.ListModel);
        titleText?.SetOwnText(prices.TitleText);
        bodyText?.SetOwnText(prices.BodyText);
        contentTitleText?.SetOwnText(prices.ContentTitle);
        attentionText.SetActive(prices.IsAttention);
    }
}

/// <summary>Shows the price of each further purchase.</summary>
public sealed class PopupStaminaRecoveryStoneCostListPresenter()
    : PopupPresenterBase<PopupStaminaRecoveryStoneCostListModel, PopupStaminaRecoveryStoneCostListView>(
        "Assets/Prefabs/Popup/Common/PopupStaminaRecoveryStoneCostListView.prefab"
    );
