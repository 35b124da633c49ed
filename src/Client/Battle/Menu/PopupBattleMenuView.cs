namespace VEM.Battle;

/// <summary>The battle's menu, with the field effects of the stage if there are any.</summary>
[FromTemplate]
public sealed class PopupBattleMenuView : PopupDialogView
{
    FieldEffectListsView effectView = null!;

    public Vector2 SizeWithEffects { get; set; }

    public override async Task UpdateView(IModel model)
    {
        var effects = new PopupFieldEffectModel(((ZORBattleMenuPopupModel)model).Start.stage_field_effect_list);
        if (!effects.IsEmpty)
        {
            window.Place.Size = SizeWithEffects;
            effectView.Object.SetActive(true);
            effectView.UpdateView(effects);
            FitWindow(effectView.Lists);
        }
        await base.UpdateView(model);
    }
}
