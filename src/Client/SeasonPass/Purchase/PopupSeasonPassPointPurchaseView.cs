/*
 * Shows the offer and the player's current choice. Dress runs once, before anything else, and
 * draws the parts that stay the same; ShowChoice runs from there and again after each step, and
 * redraws the buttons, balances and reachable rewards from the model.
 */
namespace VEM.SeasonPass;

[FromTemplate]
public sealed class PopupSeasonPassPointPurchaseView : PopupViewBase
{
    CommonIconView iconView = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel rateHeadText = null!;
    SpriteView rateItemIcon = null!;
    VEMTextLabel rateText = null!;
    Cost points = null!;

    /// <summary>The rows for the free stones and for the paid ones.</summary>
    List<Cost> stones = [];

    StepCountView stepCountView = null!;
    ListView rewardListView = null!;
    SceneObject noReward = null!;

    public Observable<StepCountBtn> OnClickStep => stepCountView.OnClickBtn;

    /// <summary>Raised when a reward is clicked. The event's id is the reward's position in the preview.</summary>
    public Observable<CustomEventData> OnClickIcon => rewardListView.OnClick;

    public async Task Dress(PopupSeasonPassPointPurchaseModel model)
    {
        // The list starts empty and must be initialized before ShowChoice fills it.
        rewardListView.Initialize(ListModel.OfClickable([]), scrollType: ListView.eScrollType.HorizontalScroll);
        RewardDetail point = model.PointItem;
        nameText.SetText($"{point.Name}×{point.Count}");
        rateHeadText.SetText($"{point.Count}PT毎の単価");
        rateText.SetText($"{model.PointRate}");
        points.ShowItem(point.GetPath(), "所持ポイント");
        // Draws the numbers before waiting for the pictures. The icon below gets a copy with count
        // 0, so the model's pack size stays intact.
        ShowChoice(model);
        await Task.WhenAll(
            UpdateView(model),
            iconView.UpdateReward(point with { Count = 0 }, 0),
            rateItemIcon.UpdateRender(model.Stones[0].Cost.GetThumbPath())
        );
    }

    public void ShowChoice(PopupSeasonPassPointPurchaseModel model)
    {
        int units = model.PurchasePoint;
        stepCountView.UpdateView(units);
        stepCountView.SetButtonInteractable(StepCountBtn.MinBtn, units > 0);
        stepCountView.SetButtonInteractable(StepCountBtn.MinusBtn, units > 0);
        // With 250 points, a last row at 1000 and packs of 100, the limit is 8 packs if the player
        // can afford them.
        stepCountView.SetButtonInteractable(StepCountBtn.PlusBtn, units < model.MaxCount);
        stepCountView.SetButtonInteractable(StepCountBtn.MaxBtn, units < model.MaxCount);
        btns[DialogButton.Yes].UpdateInteractable(units > 0);
        points.ShowChange(model.BeforePoint, model.AfterPoint);
        // Zip pairs rows and balances by position and stops at the shorter list.
        foreach (var (row, balance) in stones.Zip(model.Stones))
            row.Show(balance);
        RewardDetail[] preview = model.Preview;
        noReward.SetActive(preview.Length == 0);
        // The position becomes the row's id, which a tap reports back.
        rewardListView.UpdateView(ListModel.OfClickable(preview.Select((reward, position) => new RewardListItemModel(reward, position))));
    }
}
