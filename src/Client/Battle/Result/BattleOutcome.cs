namespace VEM.Battle;

/// <summary>What follows a fight, won or lost. It ends with the choice between going on and another battle.</summary>
abstract class BattleOutcome(BattleEnding ending) : ActionPresenter
{
    protected BattleEnding Ending => ending;

    protected RetryCost RematchCost =>
        RetryCost.Of(ending, prefersItem: GameManager.Instance.SaveManager.GetValue(SaveManager.Key.IsChallengeUseItem) == 1);

    /// <param name="retry">What another battle costs; null where there is no rematch.</param>
    /// <returns>Whether the player wants to fight again.</returns>
    protected async Task<bool> ResultEndView(ResultEnd end, RetryCost? retry)
    {
        var choice = new TaskCompletionSource<bool>();
        end.Show(retry);
        On(end.OnClickNext, () => choice.TrySetResult(false), MenuSe.Next);
        On(end.OnClickRematch, Rematch, MenuSe.Next);
        return await choice.Task.WaitAsync(Alive);

        async Task Rematch()
        {
            if (retry is not { LacksStamina: true })
            {
                choice.TrySetResult(true);
                return;
            }
            await PopupStaminaView(GoToShop);
            // The player presses again, having seen what it costs now.
            retry = retry with { Held = RepositoryClient.Envelope!.user_data.stamina };
            end.Show(retry);
        }
    }

    async Task GoToShop()
    {
        await LoadingController.Show(new LoadingModel(LoadingType.Full));
        await SceneController.OnEnd(
            new SceneModel(
                new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase)),
                ending.WayBack,
                isRelease: true
            )
        );
        Abandon();
    }
}
