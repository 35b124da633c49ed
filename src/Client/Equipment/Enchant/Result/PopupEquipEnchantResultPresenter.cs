namespace VEM.Equipment;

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
