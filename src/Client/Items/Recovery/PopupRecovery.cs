namespace VEM.Items;

/// <summary>The ways to refill something. It outlives its popup: the opener reads the choice, and may show it again.</summary>
public abstract class PopupRecoveryModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    public enum ButtonType
    {
        Close = 0,
        Cancel = 1,

        /// <summary>The player has chosen a way.</summary>
        MaterialSelect = 2,
    }

    /// <summary>Its rows are <see cref="IRecoveryWay"/>s.</summary>
    public ListModel Materials { get; } = new(CustomeEventType.Click);
    public int SelectItemId { get; private set; }

    /// <summary>Empty keeps the template's title; the same holds for the text.</summary>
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

    /// <summary>Touches of the rows' buttons and icons.</summary>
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

/// <summary>Lets the player choose what to refill something with. An icon tells more about its item.</summary>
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
