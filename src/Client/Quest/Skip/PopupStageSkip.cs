namespace VEM.Quest;

public sealed class PopupStageSkipView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel stageNameText = null!;

    [FromTemplate]
    VEMTextLabel bodyText = null!;

    [FromTemplate]
    StepCountView stepper = null!;

    [FromTemplate]
    SceneObject staminaMark = null!;

    [FromTemplate]
    SceneObject challengeMark = null!;

    [FromTemplate]
    SpriteView itemIcon = null!;

    [FromTemplate]
    VEMTextLabel itemNameText = null!;

    [FromTemplate]
    VEMTextLabel beforeNum = null!;

    [FromTemplate]
    VEMTextLabel afterNum = null!;

    [FromTemplate]
    SKColor lackColor;

    public Observable<StepCountBtn> OnStep => stepper.OnClickBtn;

    ButtonWrapper YesButton => btns[0];

    public override Task UpdateView(IModel model)
    {
        var skip = (PopupStageSkipModel)model;
        SkipPrice price = skip.Price;
        stepper.Initialize();
        stageNameText.SetTextOrHide(skip.StageName);
        bodyText.SetText(price.Question);
        itemNameText.SetText(price.Name);
        beforeNum.SetText($"{price.Held}");
        staminaMark.SetActive(price.IsStamina);
        challengeMark.SetActive(price is { IsStamina: false, ItemPath: "" });
        if (price.ItemPath.Length > 0)
            itemIcon.UpdateRender(price.ItemPath).Forget();
        if (skip.AfterNum < 0)
            afterNum.SetColor(lackColor);
        return base.UpdateView(model);
    }

    public void UpdateCount(PopupStageSkipModel skip)
    {
        stepper.UpdateView(skip.UseNum.CurrentValue, skip.CanStep);
        afterNum.SetText($"{skip.AfterNum}");
        YesButton.UpdateInteractable(skip.UseNum.CurrentValue > 0);
    }
}
