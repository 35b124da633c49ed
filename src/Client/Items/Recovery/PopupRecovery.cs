namespace VEM.Items;

/// <summary>
/// The items that can refill stamina or tickets. The caller still uses this model after the popup has closed: to read which item was
/// chosen, or to show the popup again.
/// </summary>
public abstract class PopupRecoveryModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    public enum ButtonType
    {
        Close = 0,
        Cancel = 1,

        /// <summary>The player has chosen an item.</summary>
        MaterialSelect = 2,
    }

    /// <summary>The rows of the list. Each is an <see cref="IRecoveryWay"/>.</summary>
    public ListModel Materials { get; } = new(CustomeEventType.Click);
    public int SelectItemId { get; private set; }

    /// <summary>The title. If it is empty, the template's title stays. <see cref="BodyText"/> works in the same way.</summary>
    public string TitleText { get; protected set; } = "";
    public string BodyText { get; protected set; } = "";

    public void SetSelectItemId(int value) => SelectItemId = value;
}

[FromTemplate]
public sealed class PopupRecoveryView : PopupViewBase
{
    ListView listView = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? titleText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? bodyText;

    /// <summary>Raised when a row's button or icon is clicked.</summary>
    public Observable<CustomEventData> OnClickUseButton => listView.OnClick;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var ways = (PopupRecoveryModel)model;
        listView.Initialize(ways.Materials);
        titleText?.SetOwnText(ways.TitleText);
        bodyText?.SetOwnText(ways.BodyText);
    }
}

/// <summary>Lets the player choose an item that refills stamina or tickets. A tap on an icon shows the item's details.</summary>
public abstract class PopupRecoveryPresenter(string templatePath) : PopupPresenterBase<PopupRecoveryModel, PopupRecoveryView>(templatePath)
{
    protected override Task Setup(PopupRecoveryModel model, PopupRecoveryView view)
    {
        On(view.OnClickUseButton, touch => OnRow(model, touch), Se.Decide);
        return view.UpdateView(model);
    }

    async Task OnRow(PopupRecoveryModel model, CustomEventData touch)
    {
        if (touch.Type == (int)RowPart.Icon)
        {
            await OpenRewardDetail(((IRecoveryWay)model.Materials.GetItem(touch.Id)!).Item);
            return;
        }
        model.SetSelectItemId(touch.Id);
        Answer((int)PopupRecoveryModel.ButtonType.MaterialSelect);
    }
}
