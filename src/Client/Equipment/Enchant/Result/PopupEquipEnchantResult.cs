namespace VEM.Equipment;

/// <summary>Enchantments that were just drawn. The player can discard them, and draw others.</summary>
public sealed class PopupEquipEnchantResultModel(
    EquipEnchantDataModel data,
    EnchantTarget target,
    EquipEnchantExecResultEntity draw,
    Func<Task<EquipEnchantExecResultEntity>> enchantExecAction
) : PopupEquipEnchantDrawModel(data, draw)
{
    public override EnchantTarget Target => target;

    /// <summary>Whether the new enchantments are so good that the player is warned before discarding them.</summary>
    public bool IsOpenRecomfirmPopup => Draw.confirm_popup_flag.IsSet();

    /// <summary>If the player switches the question off, it isn't asked again until this date.</summary>
    public string ResetDate => Draw.reset_date;

    public async Task DrawAgain() => Draw = await enchantExecAction();
}

[FromTemplate]
public sealed class PopupEquipEnchantResultView : PopupViewBase
{
    readonly EarlyTapGuard drawn = new();

    EnchantRowsView beforeRows = null!;
    EnchantRowsView afterRows = null!;
    CostListView costs = null!;
    SceneObject attentionRoot = null!;
    ButtonWrapper continuousEnchantBtn = null!;

    /// <summary>
    /// Raised when the player wants to draw again. Clicks right after the animation are ignored, because they were meant to skip it.
    /// </summary>
    public Observable<Unit> OnClickContinuousEnchantBtn => continuousEnchantBtn.OnClick.Where(_ => drawn.HasPaused);

    /// <summary>Shows the old enchantments and the price. The new enchantments are still covered.</summary>
    public void Show(PopupEquipEnchantResultModel model)
    {
        EnchantTarget target = model.Target;
        beforeRows.Show(target.Among(model.Before), target);
        afterRows.Show(target.Among(model.Before), target);
        afterRows.Veil(target);
        costs.Show(model.Data.CostOf(target));
        continuousEnchantBtn.UpdateInteractable(model.Data.CanEnchant(target));
        attentionRoot.SetActive(target is { IsOneFrame: true, IsValueOnly: true });
    }

    public async Task Reveal(PopupEquipEnchantResultModel model, CancellationToken stop)
    {
        await afterRows.Reveal(model.Target.Among(model.After), model.Target, stop);
        drawn.Begin();
    }
}

/// <summary>
/// Reveals the new enchantments, and draws again as often as the player likes. The popup's buttons don't work while the enchantments are
/// revealed.
/// </summary>
public sealed class PopupEquipEnchantResultPresenter()
    : PopupPresenterBase<PopupEquipEnchantResultModel, PopupEquipEnchantResultView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantResult.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantResultModel model, PopupEquipEnchantResultView view)
    {
        view.Show(model);
        Run(() => view.Reveal(model, Gone));
        On(view.OnClickContinuousEnchantBtn, () => DrawAgain(model, view), Se.Select);
        return Task.CompletedTask;
    }

    async Task DrawAgain(PopupEquipEnchantResultModel result, PopupEquipEnchantResultView shown)
    {
        if (EnchantCheck.Due(result.IsOpenRecomfirmPopup, result.ResetDate) is { } check)
        {
            var question = new PopupEquipEnchantCheckBoxModel(check.Text);
            if ((await Ask<PopupEquipEnchantCheckBoxPresenter>(question)).BtnId != DialogButton.Yes)
                return;
            if (question.IsTicked)
                check.MuteUntil(result.ResetDate);
        }
        await result.DrawAgain();
        shown.Show(result);
        await shown.Reveal(result, Gone);
    }
}
