/*
 * Asks the player to agree to a step of growth and shows its price. The model carries the texts
 * and the items, and the presenter pairs it with the view and the prefab. UpdateView copies the
 * model into the labels and the cost list, then hands over to the base class.
 */
namespace VEM.Character;

/// <summary>The question before a step of growth that costs rare materials.</summary>
/// <param name="warning">What the player should know before the step; empty for nothing.</param>
public sealed class PopupGrowthConfirmModel(string title, string body, IReadOnlyList<ItemModel> needItems, string warning = "")
    : PopupQuestionModel
{
    public string Title => title;
    public string Body => body;
    public string Warning => warning;
    public IReadOnlyList<ItemModel> NeedItems => needItems;
}

[FromTemplate]
public sealed class PopupGrowthConfirmView : PopupViewBase
{
    VEMTextLabel titleText = null!;
    VEMTextLabel bodyText = null!;
    VEMTextLabel warningText = null!;
    CostListView costs = null!;

    public override Task UpdateView(IModel model)
    {
        var question = (PopupGrowthConfirmModel)model;
        titleText.SetText(question.Title);
        bodyText.SetText(question.Body);
        // The warning is optional and empty by default, in which case its label is hidden.
        warningText.SetTextOrHide(question.Warning);
        costs.Show(question.NeedItems);
        return base.UpdateView(model);
    }
}

public sealed class PopupGrowthConfirmPresenter()
    : PopupPresenterBase<PopupGrowthConfirmModel, PopupGrowthConfirmView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupGrowthConfirm.prefab"
    );
