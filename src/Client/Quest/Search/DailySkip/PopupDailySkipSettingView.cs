namespace VEM.Quest;

[FromTemplate]
public sealed class PopupDailySkipSettingView : PopupViewBase
{
    readonly List<DailySkipQuestListItemView> cards = [];

    [FromTemplate]
    Template cardTemplate = null!;

    // The next three arrays have two objects each: the first for the quests that always run, the second for those of single attributes.
    SceneObject[] groups = [];

    VEMTextLabel[] groupTitles = [];
    SceneObject[] cardRoots = [];

    /// <summary>The number of runs, which is the same for all attributes.</summary>
    VEMTextLabel attributeCount = null!;

    CommonIconView[] sisterIcons = [];
    ButtonWrapper sisterBtn = null!;
    CaptionTicker campaigns = null!;
    VEMTextLabel challengeCountText = null!;
    VEMTextLabel bodyText = null!;

    public Observable<DailySkipQuestListItemModel> OnClickIcon => cards.Select(card => card.OnClickIcon).Merge();
    public Observable<Unit> OnClickSister => sisterIcons.Select(icon => icon.OnClick.AsUnitObservable()).Append(sisterBtn.OnClick).Merge();

    public override Task UpdateView(IModel model)
    {
        var setting = (PopupDailySkipSettingModel)model;
        ILookup<bool, DailySkipQuestListItemModel> isAttribute = setting.Rows.ToLookup(row => row.IsAttribute);
        ShowGroup(0, [.. isAttribute[false]]);
        ShowGroup(1, [.. isAttribute[true]]);
        attributeCount.SetText($"×{isAttribute[true].FirstOrDefault()?.ChallengeCount}");
        challengeCountText.SetText($"{setting.Data.max_skip_count}<size=20>回</size>");
        campaigns.Show(setting.Data.campaign_list);
        foreach (CommonIconView icon in sisterIcons)
            icon.Initialize(CustomeEventType.Click);
        sisterIcons.ShowSisters(setting.Data.sister_unit_list.Where(sister => sister.is_apply.IsSet()));
        UpdateChoice(setting);
        return base.UpdateView(model);
    }

    public void UpdateChoice(PopupDailySkipSettingModel setting)
    {
        cards.ForEach(card => card.UpdateSelectCursor());
        bodyText.SetText(setting.BodyText);
        btns[DialogButton.Yes].UpdateInteractable(setting.CanAccept);
    }

    /// <summary>Shows a group of cards. An empty group is hidden, and the window shrinks by its height.</summary>
    void ShowGroup(int group, DailySkipQuestListItemModel[] rows)
    {
        groups[group].SetActive(rows.Length > 0);
        if (rows.Length == 0)
            window.Place.Size -= new Vector2(0, groups[group].Place.Size.Y);
        groupTitles[group].SetText(rows.FirstOrDefault()?.Stage.quest_name ?? "");
        foreach (DailySkipQuestListItemModel row in rows)
        {
            cards.Add(cardTemplate.Instantiate<DailySkipQuestListItemView>(cardRoots[group]));
            cards[^1].UpdateView(row);
        }
    }
}
