namespace VEM.Equipment;

/// <summary>A fresh draw, in whose place the player may draw another.</summary>
public sealed class PopupEquipEnchantResultModel(
    EquipEnchantDataModel data,
    EnchantTarget target,
    EquipEnchantExecResultEntity draw,
    Func<Task<EquipEnchantExecResultEntity>> enchantExecAction
) : PopupEquipEnchantDrawModel(data, draw)
{
    public override EnchantTarget Target => target;

    /// <summary>The draw is too good to be replaced without a warning.</summary>
    public bool IsOpenRecomfirmPopup => Draw.confirm_popup_flag > 0;

    /// <summary>Until when a muted check stays silent, in the server's words.</summary>
    public string ResetDate => Draw.reset_date;

    public async Task DrawAgain() => Draw = await enchantExecAction();
}

[FromTemplate]
public sealed class PopupEquipEnchantResultView : PopupViewBase
{
    readonly ReadingPause drawn = new();

    EnchantRowsView beforeRows = null!;
    EnchantRowsView afterRows = null!;
    CostListView costs = null!;
    SceneObject attentionRoot = null!;
    ButtonWrapper continuousEnchantBtn = null!;

    /// <summary>Clicks that were meant to hurry the reveal don't replace a draw that nobody has read.</summary>
    public Observable<Unit> OnClickContinuousEnchantBtn => continuousEnchantBtn.OnClick.Where(_ => drawn.IsOver());

    /// <summary>Shows all but what was drawn.</summary>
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

/// <summary>Reveals a draw, and draws again as often as the player likes. Its answers wait for each reveal to end.</summary>
public sealed class PopupEquipEnchantResultPresenter()
    : PopupPresenterBase<PopupEquipEnchantResultModel, PopupEquipEnchantResultView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantResult.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantResultModel model, PopupEquipEnchantResultView view)
    {
        view.Show(model);
        Run(() => view.Reveal(model, Alive));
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
        await shown.Reveal(result, Alive);
    }
}
