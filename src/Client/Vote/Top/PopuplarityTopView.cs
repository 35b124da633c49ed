namespace VEM.Vote;

/// <summary>The ranking, and beside it the chosen character under a spotlight.</summary>
[FromTemplate]
public sealed partial class PopuplarityTopView : SubViewBase
{
    const float ScrollEnd = 0.01f;

    bool isCounted;

    ListView unitList = null!;
    CharacterView charaView = null!;
    CanvasGroup charaCanvas = null!;
    VEMTextLabel unitNameText = null!;
    VEMTextLabel unitNickNameText = null!;
    VoteRankView rankView = null!;
    ButtonWrapper voteBtn = null!;
    ButtonWrapper historyBtn = null!;
    ButtonWrapper rewardBtn = null!;
    SceneObject BtnRoot = null!;
    SceneObject NoneListTextObj = null!;
    ModeChangeButtonView modeChangeButtonView = null!;
    PopupEventEffectItemContentView cost = null!;
    VEMTextLabel costItemName = null!;
    VEMTextLabel ScrollLastText = null!;

    /// <summary>Raised when a character is tapped, with the index among all candidates.</summary>
    public Observable<int> OnClickList => unitList.OnClick.Select(touch => touch.Id);
    public Observable<ModeChangeType> OnClickFilterMode => modeChangeButtonView.OnClick;
    public Observable<Unit> OnClickVote => voteBtn.OnClick;
    public Observable<Unit> OnClickHistory => historyBtn.OnClick;
    public Observable<Unit> OnClickReward => rewardBtn.OnClick;

    public override void Initialize()
    {
        modeChangeButtonView.Initialize();
        show.Initialize();
        unitList.Initialize(ListModel.OfClickable([]));
        unitList.GetScrollRect().OnChange.Subscribe(_ => UpdateClosingNote());
    }

    public void UpdateList(PopuplarityTopModel model, bool fromTop = false)
    {
        ListModel list = ListModel.OfClickable(model.ShownRows);
        unitList.UpdateView(list, fromTop);
        modeChangeButtonView.ChangeButton(model.FilterMode);
        BtnRoot.SetActive(list.ListItems.Count > 0);
        NoneListTextObj.SetActive(list.ListItems.Count == 0);
        isCounted = model.IsCounted;
        ScrollLastText.SetText($"{model.ThresholdRank}位以降は五十音順です");
        UpdateClosingNote();
    }

    void UpdateClosingNote()
    {
        bool scrolls = unitList.GetContentSize(0).Y > unitList.Place.Size.Y;
        ScrollLastText.Object.SetActive(isCounted && scrolls && unitList.GetScrollRect().VerticalPosition <= ScrollEnd);
    }

    public void UpdateCost(EventCostItemData tickets)
    {
        cost.Show(tickets.IconPath, $"{tickets.HaveCount}/{tickets.MaxCount}");
        costItemName.SetText(tickets.ItemData.Name);
    }

    public void UpdateNamePlate(PopuplarityUnitModel? unit)
    {
        unitNameText.SetText(unit?.Name ?? "");
        unitNickNameText.SetText(unit?.NickName ?? "");
        rankView.UpdateRank(unit is { IsThresholdRank: false } ? unit.Rank : 0);
    }

    public async Task UpdateCharacterView(PopuplarityUnitModel? unit)
    {
        UpdateNamePlate(unit);
        charaCanvas.Alpha = 0;
        await charaView.UpdateChara(unit?.Picture.GetCharaPath(), PopuplarityRootModel.CharaFaceNomal, hasWeapon: true, transformed: true);
        charaCanvas.Alpha = 1;
    }
}
