namespace VEM.Widgets;

/// <summary>The part of a <see cref="ButtonRowView{TModel}"/> that was touched. Touch events contain this value as their type.</summary>
public enum RowPart
{
    Button = 0,
    Icon = 1,
}

/// <summary>A row whose icon and button report touches separately, as <see cref="CustomEventListContentData"/>.</summary>
[FromTemplate]
public abstract class ButtonRowView<TModel> : ListItemViewBase<TModel>
    where TModel : class, IListItemModel
{
    protected CommonIconView iconView = null!;
    protected ButtonWrapper button = null!;

    public override Observable<CustomEventData> OnClick =>
        button.OnClick.Select(_ => Touch(RowPart.Button)).Merge(iconView.OnClick.Select(_ => Touch(RowPart.Icon)));

    public override void Initialize(CustomeEventType[] events)
    {
        iconView.Initialize(CustomeEventType.Click);
    }

    CustomEventData Touch(RowPart part) => new CustomEventListContentData(Model!.GetIdValue(), (int)part, Vector2.Zero, null, Model);
}
